namespace Tavrik.Game;

/// <summary>Pops a random square of nine cells.</summary>
/// <param name="upper">Whether the square has to be in the top four rows.</param>
public sealed class ASkill_Pop3x3(bool upper) : BaseSkill_ChosenCells
{
    const float FlightTime = 1;

    protected override bool TakesAll => true;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.PlaceNotFound;

    // The square never includes the last column or the last row.
    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        var u = Random.Range(1, Math.Max(board.BoardSizeU - 2, 2));
        var v = Random.Range(1, upper ? 3 : Math.Max(board.BoardSizeV - 2, 2));
        return Enumerable.Range(0, 9).Select(i => new Int2(u - 1 + i % 3, v - 1 + i / 3))
            .Where(cell => board.LayerMain.IsInBoardUV(cell.U, cell.V));
    }

    protected override void Act(QuorlBoard board, Int2[] cells) => FlyEffectTo(board, cells[cells.Length / 2], () =>
    {
        foreach (var cell in cells) board.PopPosition(cell.U, cell.V, PopIntent.Normal, PopSiblingMode.None);
        board.BoardView.PlaySound_Compo();
    }, FlightTime);
}
