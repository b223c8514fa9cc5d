/*
 * Ranks the goal cells first and then looks for at most as many dishes, so the dish at index i
 * belongs to the goal at index i. FindPositions stores the goals in _goals, which Act and
 * NotFoundStatusCode read later; both therefore depend on the latest search.
 */
namespace Tavrik.Game;

/// <summary>
/// Moves dishes to the cells where they hit the most, and triggers them there. Bosses come first, then cells beside
/// targets, then dirty floor.
/// </summary>
public sealed class ASkill_DishBesideTarget : BaseSkill_ChosenCells
{
    // The new cells of the dishes, in the same order as the dishes.
    Int2[] _goals = [];

    protected override bool RequirePower => false;
    /// <summary>
    /// Without goals the search asks for zero dishes, so the empty result has to be blamed on the
    /// missing targets, not on missing dishes.
    /// </summary>
    protected override SkillStatusCode NotFoundStatusCode =>
        _goals.Length == 0 ? SkillStatusCode.NoTargetOnAttackArea : SkillStatusCode.NoDish;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        _goals = FindGoals(board);
        return board.FindMainPieces(_goals.Length, Random, AreaMode,
            static piece => piece is { CompondDishType: DishTypes.Cross, IsObstacle: false },
            static piece => piece is { IsCompondDish: true, CompondDishType: not DishTypes.Cross, IsObstacle: false }).Select(GetCell);
    }

    Int2[] FindGoals(QuorlBoard board)
    {
        var besideTargets = board.FindPositions(cell => IsFree(cell) && IsBesideTarget(cell), AreaMode).ToArray();
        // Excluding cells beside targets keeps a cell out of both lists, so that two dishes don't
        // get the same goal.
        var dirty = board.FindPositions(cell => IsFree(cell) && !IsBesideTarget(cell) && IsDirty(cell), AreaMode).ToArray();
        // Shuffling comes before the sorting below. OrderByDescending is stable, so cells with
        // equal counts keep their shuffled order: a cell with three targets beats those with two,
        // and chance decides among the latter.
        besideTargets.Shuffle(Random);
        dirty.Shuffle(Random);
        var bosses = board.FindMainPieces(static piece => piece.IsBoss, AreaMode).Select(GetCell).ToArray();
        bosses.Shuffle(Random);
        return [.. bosses,
            .. besideTargets.OrderByDescending(cell => board.GetSiblingTargetCount(cell.U, cell.V)),
            .. dirty.OrderByDescending(cell => board.GetSiblingLandscapeCount(cell.U, cell.V))];

        bool IsFree(Int2 cell) => board.GetIsEmptyOrSimpleFood(cell.U, cell.V);
        bool IsBesideTarget(Int2 cell) => board.GetIsTargetDown(cell.U, cell.V) || board.GetIsBesideTargetPoppable(cell.U, cell.V);
        bool IsDirty(Int2 cell) => board.GetIsLandscapeDown(cell.U, cell.V) || board.GetIsNearLandscape(cell.U, cell.V);
    }

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        for (var i = 0; i < cells.Length; i++)
        {
            // With five goals and two dishes, only the two best goals are used.
            var (from, goal) = (cells[i], _goals[i]);
            var dish = board.LayerMain.PickPiece(from.U, from.V)!;
            // The dish has already been lifted, so its old cell is free for a food that was at the
            // goal.
            if (board.LayerMain.PickPiece(goal.U, goal.V) is { } other) MoveTo(board, other, from);
            // Queued in the callback of the move, so that the blast starts from the goal and not
            // from the old cell.
            MoveTo(board, dish, goal, () => board.QueueDish(dish.TypeId, goal.U, goal.V, dish.CompondDishType, BlastOptions.Skill, 1));
        }
    }
}
