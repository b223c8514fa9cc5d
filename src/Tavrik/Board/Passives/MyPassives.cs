/*
 * Holds two ordered tables of rules for the player's side, one for the start of a step and one for
 * its end. PassiveRule.RunAll walks a table, asks each rule for its strength and calls the action
 * only if that is above 0. The actions create placers and poppers or change the stick and the main
 * layer directly, partly through SharedPassives. Several draw from board.Random, so reordering,
 * adding or removing rules can change what a recorded game replays.
 */
using static Tavrik.Game.PassiveRule;

namespace Tavrik.Game;

/// <summary>The automatic actions of the player's pets, buffs and profession at the start and at the end of each step.</summary>
static class MyPassives
{
    const PlayerSides Mine = PlayerSides.MySide;
    const AreaModes Everywhere = AreaModes.All;

    /// <summary>
    /// Switch-like abilities are turned into 1 or 0 to pass the test for values above 0, and their
    /// actions ignore the number. Energy foods have two rules, so a pet ability of 2 and a
    /// profession ability of 3 make two separate calls, each with its own random favourite food.
    /// </summary>
    public static readonly PassiveRule[] NewStep =
    [
        From(AttackAbilities.AddEnergy, static my => my.Attack_AddEnergy,
            static (board, origin, balls) => SharedPassives.AddEnergyBalls(board, Mine, origin, balls)),
        From(AttackAbilities.AddEnergyForHigherOne, static my => my.Attack_AddEnergyForHigherOne,
            static (board, origin, energy) => SharedPassives.FeedHighest(board, Mine, origin, energy)),
        From(AttackAbilities.StickClearEachStep, static my => my.Attack_StickClearEachStep ? 1 : 0,
            static (board, _, _) => board.StickMain.ClearStick()),
        From(AttackAbilities.FillEmptyPlace, static my => my.Attack_FillEmptyPlace ? 1 : 0,
            static (board, _, _) => FillEmptyPlaces(board)),
        From(AttackAbilities.CreateDishEachStep, static my => my.Attack_CreateDishEachStep, static (board, origin, count) =>
        {
            // A dish that can't be created still uses up one of the count, so the loop ends even
            // on a full board.
            for (; count > 0; count--) board.CreatePlacerDish(origin, Mine, Everywhere, DishTypes.Line, null, null, 0)?.Start();
        }),
        From(AttackAbilities.FillEnergyFoodEachStep, static my => my.Attack_FillEnergyFoodEachStep,
            static (board, origin, count) => SharedPassives.FillEnergyFoods(board, Mine, origin, count)),
        From(AttackAbilities.CreateDonutEachStep, static my => my.Attack_CreateDonutEachStep,
            static (board, origin, count) => board.CreateDonutPlacers(count, board.Random, origin, Mine, 0.8f)),
        From(CharacterAbilities.FillEnergyFoodEachStep,
            static (board, origin, count) => SharedPassives.FillEnergyFoods(board, Mine, origin, count)),
        From(AttackAbilities.PopObstacleEachStep, static my => my.Attack_PopObstacleEachStep, PopObstacles),
        From(CharacterAbilities.ClearObstacleEachStep, PopObstacles),
        From(CharacterAbilities.FoodFloatingEachStep, FloatFoods),
    ];

    /// <summary>
    /// The stick rule calls the constructor directly because its action needs no origin position.
    /// </summary>
    public static readonly PassiveRule[] FinishStep =
    [
        From(AttackAbilities.PopFoodEachStep, static my => my.Attack_PopFoodEachStep, static (board, origin, count) =>
            board.CreatePopperFood(origin, Mine, Everywhere, count, 1, PopSiblingMode.Sibling, effectActorKey: Effects?.PopFoodEachStep)),
        From(AttackAbilities.PopTargetEachStep, static my => my.Attack_PopTargetEachStep, static (board, origin, power) =>
            board.CreatePopperTarget(origin, Mine, Everywhere, true, 1, power,
                skipDefend: true, effectActorKey: Effects?.PopTargetEachStep)),
        From(AttackAbilities.FloatFoodEachStep, static my => my.Attack_FloatFoodEachStep, FloatFoods),
        From(AttackAbilities.BlastEachStep, static my => my.Attack_BlastEachStep, static (board, origin, count) =>
            board.CreatePopper(origin, Mine, Everywhere, static piece => piece.IsCompondDish && !piece.IsObstacle, count, 1,
                PopSiblingMode.None, effectActorKey: Effects?.BlastEachStep)),
        new(static my => my.Attack_StickFoodAttackEachStep, static (board, count) =>
        {
            // The limit keeps the attack and the clearing in agreement: with a strength of 5 and 3
            // pieces on the stick, both get 3.
            count = Math.Min(count, board.StickMain.PieceCount);
            board.CreatePopperStickFoodAttack(Everywhere, count, 1, PopSiblingMode.ByPiece, "EffectActor.StickFootAttack");
            board.StickMain.ClearStickFromTop(count, false);
        }),
        From(AttackAbilities.MoveMatchPiece, static my => my.Attack_MoveMatchPiece,
            static (board, _, count) => board.MoveMatchPieces(count)),
    ];

    static ClientEffectConfig? Effects => ClientEffectConfig.Default;

    static void FillEmptyPlaces(QuorlBoard board)
    {
        // The array fixes the cells before the first piece is created, as each new piece changes
        // which cells are fillable.
        foreach (var cell in board.FindPositions(board.GetIsFillable).ToArray())
            board.LayerMain.CreateRandomPiece(cell.U, cell.V, false, true, SpawnLibraryType.Default)?.PieceView.ScaleEnterEffect(0.3f, 0);
    }

    /// <summary>
    /// Serves the profession at the start of a step and the pets or buffs at its end, so both can
    /// act in one step.
    /// </summary>
    static void FloatFoods(QuorlBoard board, OriginPositionTypes origin, int count) =>
        board.CreatePopperFoodFloat(origin, Mine, Everywhere, count, Effects?.FloatFoodEachStep);

    /// <summary>
    /// Accepts bosses, locked poppable cells, landscape and food as well as obstacles.
    /// </summary>
    static void PopObstacles(QuorlBoard board, OriginPositionTypes origin, int count)
    {
        var cells = board.FindPositions(count, board.Random, Everywhere,
            cell => board.GetIsBoss(cell.U, cell.V),
            cell => board.GetIsObstacle(cell.U, cell.V),
            cell => board.GetIsLockedPoppable(cell.U, cell.V),
            cell => board.GetIsLandscape(cell.U, cell.V),
            cell => board.GetIsFood(cell.U, cell.V)).ToArray();
        board.CreatePopper(origin, Mine, Everywhere, cells, count, 1, PopSiblingMode.None, effectActorKey: Effects?.PopObstacleEachStep);
    }
}
