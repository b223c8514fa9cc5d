namespace Tavrik.Game.PieceActions;

/// <summary>Keeps the board's placers busy until it is told to finish.</summary>
public sealed class EmptyPlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override bool WaitsOnItsOwn => true;

    public void Finish() => IsFinished = true;
}
