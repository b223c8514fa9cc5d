/*
 * HandleDefenderPassive_NewStep reads the amounts from Ability, and an amount of 0 switches its
 * effect off. Repeat and PlaceUp7 start one action per unit, SpoilDishes hands the whole amount to
 * a single popper, and TakePieces removes pieces from the main layer itself. Several steps draw
 * from _rnd, so a different order changes which random numbers the later ones get.
 */
namespace Tavrik.Game;

// Passive abilities of the defender's pets, applied in this order at each new step.
partial class QuorlBoard
{
    const PlayerSides Defender = PlayerSides.DefenderSide;
    const AreaModes Everywhere = AreaModes.All;
    const SkillOpenAreaMode OneCell = SkillOpenAreaMode.One;

    void HandleDefenderPassive_NewStep()
    {
        var ability = Ability;
        // Depends on the counters of the step that has just ended, so this method has to run
        // before ResetStepCounters clears them. The value is used twice, for the stones and for
        // the locks further down.
        var hasNoMatch = StatsRound.TargetCollected < 1;
        if (ability.Defend_AddEnergy > 0 && !Config.DisableEnergyBall)
            DefenderPetList.AniFillEnergyBall(FindOriginPosition(DefendAbilities.AddEnergy, true), ability.Defend_AddEnergy, 0.6f);
        if (ability.Defend_AddEnergyForHigherOne > 0)
            FeedHungriest(DefenderPetList, FindOriginPosition(DefendAbilities.AddEnergyForHigherOne, true),
                ability.Defend_AddEnergyForHigherOne);
        if (hasNoMatch) PlaceUp7(ability.Defend_NoComboPopAddStone, DefendAbilities.NoComboPopAddStone, this.CreatePlacerStone);
        PlaceUp7(ability.Defend_AddGarbageEachStep, DefendAbilities.AddGarbageEachStep, this.CreatePlacerGarbage);
        // Bubbles don't fit PlaceUp7, because they need another open area mode and another find
        // option and take no power.
        Repeat(ability.Defend_AddBubbleEachStep, DefendAbilities.AddBubbleEachStep,
            origin => this.CreatePlacerBubble(origin, Defender, Everywhere, SkillOpenAreaMode.None, PieceFindOptions.FoodAll, 0));
        PlaceUp7(ability.Defend_AddStoneEachStep, DefendAbilities.AddStoneEachStep, this.CreatePlacerStone);
        PlaceUp7(ability.Defend_AddStoneHotEachStep, DefendAbilities.AddStoneHotEachStep, this.CreatePlacerStoneHot);
        PlaceUp7(ability.Defend_CreateMushroomEachStep, DefendAbilities.CreateMushroomEachStep, this.CreatePlacerMushroom);
        Repeat(ability.Defend_AddEggClosedEachStep, DefendAbilities.AddEggClosedEachStep,
            origin => this.CreatePlacerEgg(origin, Defender, Everywhere, OneCell, PieceFindOptions.FoodUp7, false, 0));
        PlaceUp7(ability.Defend_CreateIceEachStep, DefendAbilities.CreateIceEachStep, this.CreatePlacerIce);
        PlaceUp7(ability.Defend_FreezeFoodEachStep, DefendAbilities.FreezeFoodEachStep, this.CreateFreezeFood);
        PlaceUp7(ability.Defend_AddLockEachStep, DefendAbilities.AddLockEachStep, this.CreatePlacerLock);
        // The amount goes into one call as an argument, so a value of 3 doesn't start three
        // placers.
        if (ability.Defend_LockTargetEachStep > 0)
            this.CreatePlacerLockOnTarget(FindOriginPosition(DefendAbilities.LockTargetEachStep, true), Defender, Everywhere, OneCell,
                PieceFindOptions.TargetNotLocked, ability.Defend_LockTargetEachStep, 0);
        // Dishes that are operating are left out, so that none is taken away in the middle of its
        // action.
        if (ability.Defend_PickupDishEachStep > 0)
            TakePieces(static piece => piece.IsCompondDish
                && !piece.IsOperating, ability.Defend_PickupDishEachStep, DefendAbilities.PickUpDishEachStep);
        // Hits only pieces that are a dish and an obstacle at once; ordinary dishes don't match.
        if (ability.Defend_BlastEachStep > 0)
            this.CreatePopper(FindOriginPosition(DefendAbilities.BlastEachStep, true), Defender, Everywhere, static piece =>
                    piece.IsCompondDish && piece.IsObstacle, ability.Defend_BlastEachStep, 1, PopSiblingMode.None);
        // The placer may be null, and unlike the others here it is started explicitly.
        Repeat(ability.Defend_CreateDishEachStep, DefendAbilities.CreateDishEachStep,
            origin => this.CreatePlacerDish(origin, Defender, Everywhere, DishTypes.Line, null, Rules.PrimaryGarbageKey, 0)?.Start());
        SpoilDishes(ability.Defend_DishFoodToStoneEachStep, DefendAbilities.DishFoodToStoneEachStep, Rules.GetStoneKey(1));
        SpoilDishes(ability.Defend_DishFoodToStoneHotEachStep, DefendAbilities.DishFoodToStoneHotEachStep, Rules.StoneHotPiece);
        SpoilDishes(ability.Defend_DishFoodToGarbageEachStep, DefendAbilities.DishFoodToGarbageEachStep, Rules.PrimaryGarbageKey);
        SpoilDishes(ability.Defend_DishFoodToEggClosedEachStep, DefendAbilities.DishFoodToEggClosedEachStep, Rules.EggClosedPiece);
        SpoilDishes(ability.Defend_DishFoodToBubbleEachStep, DefendAbilities.DishFoodToBubbleEachStep, Rules.BubblePiece);
        if (hasNoMatch) PlaceUp7(ability.Defend_MakeLockIfNoMatch, DefendAbilities.MakeLockIfNoMatch, this.CreatePlacerLock);
        // The amount is tested first, so no random number is drawn when the ability is missing.
        // One kind of food is drawn for the whole step, and all pieces taken are of this kind. If
        // the level yields no food, nothing happens.
        if (ability.Defend_PickupSameFoodEachStep > 0
            && _playingLevel!.GetRandomPieceInfo(SpawnLibraryType.Default, _rnd, true, null, 10) is { } food)
            TakePieces(piece => piece.TypeId == food.Key && !piece.IsEnergyPiece
                && !piece.IsOperating, ability.Defend_PickupSameFoodEachStep, DefendAbilities.PickUpSameFoodEachStep);
        // The origin is passed as a function, so it is looked up when FillEnergyFoods asks for it
        // and not beforehand.
        if (ability.Defend_FillEnergyFoodEachStep > 0)
            FillEnergyFoods(DefenderPetList, ability.Defend_FillEnergyFoodEachStep,
                () => FindOriginPosition(DefendAbilities.FillEnergyFoodEachStep, true), Defender);
        if (ability.Defend_UpgradeObstacleOrBoss > 0)
            this.CreatePopperUpgradeAnyObstacle(FindOriginPosition(DefendAbilities.UpgrageObstacleOrBoss, true), Defender, Everywhere,
                ability.Defend_UpgradeObstacleOrBoss, ClientEffectConfig.Default?.UpgradeGarbageOrBossEachStep);
    }

    /// <summary>
    /// Has the parameters of the CreatePlacer methods, so that PlaceUp7 can take them by name. A
    /// placer with a different parameter list needs Repeat and a lambda instead.
    /// </summary>
    delegate PieceAction PlacerFactory(OriginPositionTypes posType, PlayerSides side, AreaModes areaMode,
        SkillOpenAreaMode openAreaMode, PieceFindOptions option, int power, float delay);

    /// <summary>
    /// The count is the number of placers, each with power 1: a count of 3 gives three placers of
    /// power 1, not one of power 3.
    /// </summary>
    void PlaceUp7(int count, DefendAbilities ability, PlacerFactory create) =>
        Repeat(count, ability, origin => create(origin, Defender, Everywhere, OneCell, PieceFindOptions.FoodUp7, 1, 0));

    void Repeat(int count, DefendAbilities ability, Action<OriginPositionTypes> act)
    {
        // The origin is looked up anew for each unit. A count of 0 or less does nothing.
        for (; count > 0; count--) act(FindOriginPosition(ability, true));
    }

    void SpoilDishes(int count, DefendAbilities ability, string? content)
    {
        // One popper changes up to the whole count, so the origin is looked up only once, in
        // contrast to Repeat.
        if (count > 0)
            this.CreatePopperDishContentChange(FindOriginPosition(ability, true), Defender, Everywhere,
                static piece => piece.IsFood, count, content, "Game_Garbage");
    }

    /// <summary>Pieces fly off the board to the pet that takes them.</summary>
    void TakePieces(Predicate<QuorlPiece> condition, int count, DefendAbilities ability)
    {
        // Works on an array, because picking up pieces changes the layer that was searched.
        var pieces = _layerMain.FindPiecesToArray(condition);
        pieces.Shuffle(_rnd);
        FindOriginPosition(ability, true);
        // After the shuffle, the first ones are a random choice: with 5 matching pieces and a
        // count of 2, any two may go. If there are fewer than the count, all of them go.
        foreach (var piece in pieces.Take(count))
        {
            var pet = DefenderPetList.FindGamePet(ability);
            piece.Pickup(this);
            piece.PieceView.SetRenderOrderFlying();
            // Without a pet to fly to, the piece just drops off the board. Otherwise Destroy is
            // handed over as the callback of the flight, since the view is needed until then.
            if (pet == null) piece.PieceView.GravityPop(this, true);
            else EffectHelper.CurveMoveToOriginPosition(this, piece.PieceView.Object,
                pet.PositionType, pet.Side, 0.5f, 1, 3, piece.Destroy);
        }
    }
}
