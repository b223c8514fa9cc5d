namespace Tavrik.Game;

public enum PopResult
{
    None, DefendArea, QueueRainbow, ReduceHp, Unwrap, Pop,
}

/// <summary>Options that change how a piece pops.</summary>
[Flags]
public enum PopOptions
{
    None,

    /// <summary>The pop gives the pets no energy.</summary>
    NoEnergy = 1,

    /// <summary>A rainbow is queued to blast instead of popping.</summary>
    QueueRainbow = 2,

    /// <summary>A stacked piece pops with all its layers. Otherwise, the next thinner one takes its place.</summary>
    WholeStack = 4,

    /// <summary>Targets also pop in the defender's area, even if the rules protect them there.</summary>
    SkipDefend = 8,
}

/// <summary>The result of a pop.</summary>
/// <param name="Success">
/// Whether the piece has popped, or is a rainbow that will blast. Otherwise, it may still have lost a hit point or its ice:
/// see <see cref="PieceHit"/>.
/// </param>
public readonly partial record struct PopState(bool Success, PopResult Result, QuorlPiece? Piece)
{
    public bool PieceHit => Success || Result is PopResult.QueueRainbow or PopResult.ReduceHp or PopResult.Unwrap or PopResult.Pop;
    public static PopState GetSuccess(PopResult result, QuorlPiece? piece) => new(true, result, piece);
    public static PopState GetFailed(PopResult result = PopResult.None) => new(false, result, null);
}
