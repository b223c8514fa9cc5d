namespace Tavrik.Game.PieceActions;

/// <summary>Keeps the board's placers busy until it is finished by the caller.</summary>
public sealed class EmptyPlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override bool WaitsOnItsOwn => true;

    public void Finish() => IsFinished = true;
}
