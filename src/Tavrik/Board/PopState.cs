namespace Tavrik.Game;

public enum PopResult
{
    None, DefendArea, QueueRainbow, ReduceHp, Unwrap, Pop,
}

/// <summary>How a pop differs from a plain one.</summary>
[Flags]
public enum PopOptions
{
    None,

    /// <summary>It feeds no pets.</summary>
    NoEnergy = 1,

    /// <summary>A rainbow waits for its blast instead of popping.</summary>
    QueueRainbow = 2,

    /// <summary>A stacked piece goes as a whole; otherwise the next thinner one stays.</summary>
    WholeStack = 4,

    /// <summary>The defence doesn't protect its targets.</summary>
    SkipDefend = 8,
}

/// <summary>The result of a pop.</summary>
public readonly partial record struct PopState(bool Success, PopResult Result, QuorlPiece? Piece)
{
    public bool PieceHit => Success || Result is PopResult.QueueRainbow or PopResult.ReduceHp or PopResult.Unwrap or PopResult.Pop;
    public static PopState GetSuccess(PopResult result, QuorlPiece? piece) => new(true, result, piece);
    public static PopState GetFailed(PopResult result = PopResult.None) => new(false, result, null);
}
