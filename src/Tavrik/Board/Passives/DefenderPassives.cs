/*
 * Holds a table of rules, each of which ties an ability to the getter for its value and to the
 * action that the value drives. Place, PlaceIfNothingCollected and SpoilDishes build rules that
 * follow a common pattern, and the other rules call From directly. The actions use the board's
 * placers and poppers, SharedPassives, or TakePieces, which takes pieces off the board itself. No
 * state is kept here: the actions work on the board that they are given.
 */
using static Tavrik.Game.PassiveRule;

namespace Tavrik.Game;

/// <summary>The automatic actions of the defender's pets and buffs at the start of each step.</summary>
static class DefenderPassives
{
    const PlayerSides Defender = PlayerSides.DefenderSide;
    const AreaModes Everywhere = AreaModes.All;

    /// <summary>
    /// The meaning of the value depends on the rule. Place and TakePieces read it as a number of
    /// pieces, but AddEnergyForHigherOne passes it on as energy and LockTargetEachStep as power.
    /// </summary>
    public static readonly PassiveRule[] NewStep =
    [
        From(DefendAbilities.AddEnergy, static their => their.Defend_AddEnergy,
            static (board, origin, balls) => SharedPassives.AddEnergyBalls(board, Defender, origin, balls)),
        From(DefendAbilities.AddEnergyForHigherOne, static their => their.Defend_AddEnergyForHigherOne,
            static (board, origin, energy) => SharedPassives.FeedHighest(board, Defender, origin, energy)),
        PlaceIfNothingCollected(DefendAbilities.NoComboPopAddStone, static their => their.Defend_NoComboPopAddStone,
            PlacerExtensions.CreatePlacerStone),
        Place(DefendAbilities.AddGarbageEachStep, static their => their.Defend_AddGarbageEachStep, PlacerExtensions.CreatePlacerGarbage),
        Place(DefendAbilities.AddBubbleEachStep, static their => their.Defend_AddBubbleEachStep, static (board, request) =>
        {
            (request.OpenAreaMode, request.FindOption) = (SkillOpenAreaMode.None, PieceFindOptions.FoodAll);
            // This replaces the FoodUp7 that Place has set, so bubbles aren't kept out of the
            // bottom row as other obstacles are.
            return board.CreatePlacerBubble(request);
        }),
        Place(DefendAbilities.AddStoneEachStep, static their => their.Defend_AddStoneEachStep, PlacerExtensions.CreatePlacerStone),
        Place(DefendAbilities.AddStoneHotEachStep, static their => their.Defend_AddStoneHotEachStep, PlacerExtensions.CreatePlacerStoneHot),
        Place(DefendAbilities.CreateMushroomEachStep, static their => their.Defend_CreateMushroomEachStep,
            PlacerExtensions.CreatePlacerMushroom),
        Place(DefendAbilities.AddEggClosedEachStep, static their => their.Defend_AddEggClosedEachStep,
            static (board, request) => board.CreatePlacerEgg(request, opened: false)),
        Place(DefendAbilities.CreateIceEachStep, static their => their.Defend_CreateIceEachStep, PlacerExtensions.CreatePlacerIce),
        Place(DefendAbilities.FreezeFoodEachStep, static their => their.Defend_FreezeFoodEachStep, PlacerExtensions.CreateFreezeFood),
        Place(DefendAbilities.AddLockEachStep, static their => their.Defend_AddLockEachStep, PlacerExtensions.CreatePlacerLock),
        From(DefendAbilities.LockTargetEachStep, static their => their.Defend_LockTargetEachStep, static (board, origin, power) =>
            board.CreatePlacerLockOnTarget(origin, Defender, Everywhere, SkillOpenAreaMode.One,
                PieceFindOptions.TargetNotLocked, power, 0)),
        From(DefendAbilities.PickUpDishEachStep, static their => their.Defend_PickupDishEachStep, static (board, _, count) =>
            TakePieces(board, static piece => piece.IsCompondDish, count, DefendAbilities.PickUpDishEachStep)),
        From(DefendAbilities.BlastEachStep, static their => their.Defend_BlastEachStep, static (board, origin, count) =>
            board.CreatePopper(origin, Defender, Everywhere, static piece => piece.IsCompondDish && piece.IsObstacle, count, 1,
                PopSiblingMode.None)),
        From(DefendAbilities.CreateDishEachStep, static their => their.Defend_CreateDishEachStep, static (board, origin, count) =>
        {
            // Dishes are created and started one by one. A null result is skipped, but it still
            // uses up one of the count.
            for (; count > 0; count--)
                board.CreatePlacerDish(origin, Defender, Everywhere, DishTypes.Line, null, Rules.PrimaryGarbageKey, 0)?.Start();
        }),
        SpoilDishes(DefendAbilities.DishFoodToStoneEachStep, static their => their.Defend_DishFoodToStoneEachStep,
            static () => Rules.GetStoneKey(1)),
        SpoilDishes(DefendAbilities.DishFoodToStoneHotEachStep, static their => their.Defend_DishFoodToStoneHotEachStep,
            static () => Rules.StoneHotPiece),
        SpoilDishes(DefendAbilities.DishFoodToGarbageEachStep, static their => their.Defend_DishFoodToGarbageEachStep,
            static () => Rules.PrimaryGarbageKey),
        SpoilDishes(DefendAbilities.DishFoodToEggClosedEachStep, static their => their.Defend_DishFoodToEggClosedEachStep,
            static () => Rules.EggClosedPiece),
        SpoilDishes(DefendAbilities.DishFoodToBubbleEachStep, static their => their.Defend_DishFoodToBubbleEachStep,
            static () => Rules.BubblePiece),
        PlaceIfNothingCollected(DefendAbilities.MakeLockIfNoMatch, static their => their.Defend_MakeLockIfNoMatch,
            PlacerExtensions.CreatePlacerLock),
        From(DefendAbilities.PickUpSameFoodEachStep, static their => their.Defend_PickupSameFoodEachStep, TakeSameFoods),
        From(DefendAbilities.FillEnergyFoodEachStep, static their => their.Defend_FillEnergyFoodEachStep,
            static (board, origin, count) => SharedPassives.FillEnergyFoods(board, Defender, origin, count)),
        From(DefendAbilities.UpgrageObstacleOrBoss, static their => their.Defend_UpgradeObstacleOrBoss, static (board, origin, count) =>
            board.CreatePopperUpgradeAnyObstacle(origin, Defender, Everywhere, count,
                ClientEffectConfig.Default?.UpgradeGarbageOrBossEachStep)),
    ];

    /// <summary>
    /// The property reads the configuration on each use. A field would keep the one that was
    /// current when this class was initialised.
    /// </summary>
    static GameConfigInfo Rules => GameConfigInfo.Default;

    /// <summary>Creates a rule that places obstacles on foods, but not in the bottom row.</summary>
    static PassiveRule Place(DefendAbilities ability, Func<GamePlayAbility, int> getValue,
        Func<QuorlBoard, PieceActionRequest, PieceAction> create) => From(ability, getValue, (board, origin, count) =>
    {
        // A value of 3 creates three separate actions, and zero or less creates none. Each gets a
        // new request because a creator may change it, as the one for bubbles does.
        for (; count > 0; count--)
            create(board, new() { OriginPosition = origin, Side = Defender, FindOption = PieceFindOptions.FoodUp7 });
    });

    /// <summary>Like <see cref="Place"/>, but the rule only acts after a step in which the player has collected no target.</summary>
    static PassiveRule PlaceIfNothingCollected(DefendAbilities ability, Func<GamePlayAbility, int> getValue,
        Func<QuorlBoard, PieceActionRequest, PieceAction> create)
    {
        // Both rules built here go by the collected targets, whatever their abilities are called:
        // a step with matches but without a collected target still triggers them.
        var place = Place(ability, getValue, create);
        // The copy keeps the ability and the getter and replaces only the action. The new action
        // calls the one of the first rule, so it doesn't call itself.
        return place with
        {
            Act = (board, count) =>
            {
                // The check belongs inside the action, because the statistics have to be read when
                // the rule acts and not when the table is built.
                if (board.StatsRound.TargetCollected < 1) place.Act(board, count);
            },
        };
    }

    /// <summary>
    /// The content comes from a function because the table is built only once, while the
    /// configuration should be read when the rule acts. Unlike in Place, the whole count goes to a
    /// single action.
    /// </summary>
    static PassiveRule SpoilDishes(DefendAbilities ability, Func<GamePlayAbility, int> getValue, Func<string?> getContent) =>
        From(ability, getValue, (board, origin, count) =>
            board.CreatePopperDishContentChange(origin, Defender, Everywhere, static piece => piece.IsFood, count, getContent(),
                Sounds.Game_Garbage));

    static void TakeSameFoods(QuorlBoard board, OriginPositionTypes origin, int count)
    {
        // One kind is drawn for the whole call, so all pieces that are taken are the same food. If
        // the draw gives null, none are taken. Energy pieces of that kind stay on the board.
        if (board.PlayingLevel!.GetRandomPieceInfo(SpawnLibraryType.Default, board.Random, true, null, 10) is { } food)
            TakePieces(board, piece => piece.TypeId == food.Key && !piece.IsEnergyPiece, count, DefendAbilities.PickUpSameFoodEachStep);
    }

    /// <summary>Lets random pieces fly from the board to the pet that has the ability.</summary>
    static void TakePieces(QuorlBoard board, Predicate<QuorlPiece> condition, int count, DefendAbilities ability)
    {
        // The array is a copy, so the loop below can remove pieces and search the layer again.
        // Inside DoPiecesAction, a nested search that uses the shared list would throw. Pieces
        // that are busy with another operation are left out.
        var pieces = board.LayerMain.FindPiecesToArray(piece => !piece.IsOperating && condition(piece));
        // The search order is fixed and the random numbers come from the board, so the same seed
        // and the same board give the same choice. All candidates are shuffled, even if only a few
        // are taken.
        pieces.Shuffle(board.Random);
        var pet = board.DefenderPetList.FindGamePet(ability);
        // If there are fewer candidates than the count, Take returns all of them. A count of zero
        // or less takes none.
        foreach (var piece in pieces.Take(count))
        {
            // Only foods are refilled. All other pieces have to pop, because they can count for the level's goal.
            if (!piece.IsFood)
            {
                board.PopWholeStack(piece);
                continue;
            }
            piece.Pickup(board);
            piece.PieceView.SetRenderOrderFlying();
            // Without a pet there is no place to fly to, so the piece drops off the board instead.
            // With one, Destroy is handed over as a callback and isn't called here, since the
            // flight still needs the piece's view.
            if (pet == null) piece.PieceView.GravityPop(board, true);
            else EffectHelper.CurveMoveToOriginPosition(
                board, piece.PieceView.Object, pet.PositionType, pet.Side, 0.5f, 1, 3, piece.Destroy);
        }
    }
}
