namespace Tavrik.Game;

public enum PopResult
{
    None, DefendArea, QueueRainbow, ReduceHp, Unwrap, Pop,
}

/// <summary>The result of a pop.</summary>
public readonly partial record struct PopState(bool Success, PopResult Result, QuorlPiece? Piece)
{
    public bool PieceHit => Success || Result is PopResult.QueueRainbow or PopResult.ReduceHp or PopResult.Unwrap or PopResult.Pop;
    public static PopState GetSuccess(PopResult result, QuorlPiece? piece) => new(true, result, piece);
    public static PopState GetFailed(PopResult result = PopResult.None) => new(false, result, null);
}
