/*
 * Chooses existing dishes first and fills the shortfall up to SkillValue with free cells, where
 * new dishes are made. Aim and Act both take the chosen cells and tell the two cases apart with
 * IsDish. Act then sends an effect to each cell, and SetOff queues the blast in the effect's
 * callback.
 */
namespace Tavrik.Game;

/// <summary>Triggers dishes. If there are too few, creates new ones, preferably beside targets or near the top.</summary>
/// <param name="newDishOnePower">Whether new dishes blast like ordinary ones, without the card's power.</param>
public sealed class ASkill_Blast(BlastOptions blastOption, bool newDishOnePower) : BaseSkill_ChosenCells
{
    protected override bool RequirePower => false;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoDish;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        // Cross dishes are preferred to other types. ToArray makes the random search run once,
        // although its result is both counted and returned.
        var dishes = board.FindMainPieces(SkillValue, Random, AreaMode,
            static piece => piece is { CompondDishType: DishTypes.Cross, IsBossOrAnyObstacle: false },
            static piece => piece is { IsCompondDish: true, CompondDishType: not DishTypes.Cross, IsBossOrAnyObstacle: false })
            .Select(GetCell).ToArray();
        // With a SkillValue of 5 and three dishes found, two more cells are requested. Cells
        // beside targets come first, then rows 0 to 3, then the rows from 4 down.
        return dishes.Concat(board.FindPositions(SkillValue - dishes.Length, Random, AreaMode,
            cell => IsFree(cell) && board.GetIsBesideTarget(cell.U, cell.V),
            cell => IsFree(cell) && cell.V < 4,
            cell => IsFree(cell) && cell.V > 3));

        bool IsFree(Int2 cell) => board.GetIsEmptyOrSimpleFood(cell.U, cell.V);
    }

    protected override void Aim(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells) AimAsDish(board, cell, IsDish(board, cell) ? DishTypes.None : ChooseDishType(DishTypes.Line));
    }

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells)
        {
            // DishTypes.None stands for a dish that is already there, because SetOff then uses the
            // piece's own type.
            var newDish = IsDish(board, cell) ? DishTypes.None : ChooseDishType(DishTypes.Line);
            FlyEffectTo(board, cell, () => SetOff(board, cell, newDish));
        }
    }

    static bool IsDish(QuorlBoard board, Int2 cell) => board.LayerMain.GetPiece(cell.U, cell.V) is { IsCompondDish: true };

    void SetOff(QuorlBoard board, Int2 cell, DishTypes newDish)
    {
        var (u, v) = cell;
        // Read again here because the board can change while the effects fly. A dish that is in
        // the cell by now blasts with its own type, whatever newDish says; an empty cell leaves
        // piece null, hence the null checks below.
        var piece = board.LayerMain.GetPiece(u, v);
        if (piece is { IsCompondDish: true }) board.QueueDish(piece.TypeId, u, v, piece.CompondDishType, blastOption, SkillPower);
        else if (board.QueueEnergyPiece(u, v, null)) return;
        else if (newDishOnePower) board.QueueDish(piece?.TypeId, u, v, newDish, BlastOptions.Skill, 1);
        else board.QueueDish(piece?.TypeId, u, v, newDish, blastOption, SkillPower);
    }
}
