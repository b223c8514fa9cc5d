namespace Tavrik.Game;

/// <summary>A move by one cell that completes a line of three.</summary>
/// <param name="Matchings">The other two pieces of the line.</param>
public sealed record PieceMoveHint(int FromU, int FromV, DirectionType MoveDirection, Int2[] Matchings, string MatchKey)
{
    public int ToU => FromU + MoveDirection switch { DirectionType.Dir_Left => -1, DirectionType.Dir_Right => 1, _ => 0 };
    public int ToV => FromV + MoveDirection switch { DirectionType.Dir_Up => -1, DirectionType.Dir_Down => 1, _ => 0 };

    public bool IsOnBoard(QuorlBoard board) =>
        board.LayerMain.GetPiece(FromU, FromV) != null && Matchings.All(cell => board.LayerMain.GetPiece(cell.U, cell.V) != null);
}
