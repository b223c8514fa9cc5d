namespace Tavrik.Game.PieceActions;

/// <summary>Does nothing. The board counts it as running until the caller finishes it.</summary>
public sealed class EmptyPlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override bool WaitsOnItsOwn => true;

    public void Finish() => IsFinished = true;
}
