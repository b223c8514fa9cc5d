/*
 * Collects bosses and edge targets in two lists, shuffles each and joins them, so the order is
 * random within a group but bosses stay in front. An effect then flies to each chosen cell, and
 * the pop waits for its callback.
 */
namespace Tavrik.Game;

/// <summary>Pops bosses, then targets at the left and right edge.</summary>
public sealed class ASkill_PopSideTarget : BaseSkill_ChosenCells
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoTarget;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        // With a SizeU of 8, columns 0 and 7 count as the sides.
        var last = board.LayerMain.SizeU - 1;
        var atSides = board.FindPositions(cell => (cell.U == 0 || cell.U == last) && board.GetIsTarget(cell.U, cell.V), AreaMode).ToArray();
        atSides.Shuffle(Random);
        // Bosses qualify in any column, not just at the sides.
        var bosses = board.FindMainPieces(static piece => piece.IsBoss, AreaMode).Select(GetCell).ToArray();
        bosses.Shuffle(Random);
        return bosses.Concat(atSides);
    }

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells)
            FlyEffectTo(board, cell, () =>
            {
                board.PopPositionMultiple(cell.U, cell.V, SkillPower, PopIntent.Normal);
                board.BoardView.PlaySound_Compo();
            });
    }
}
