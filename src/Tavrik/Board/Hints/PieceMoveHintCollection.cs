namespace Tavrik.Game;

public readonly record struct PieceMoveHint(int FromU, int FromV, int ToU, int ToV);

/// <summary>Moves of one cell that would make a match.</summary>
public sealed partial class PieceMoveHintCollection
{
    public List<PieceMoveHint> Hints { get; } = [];
    public void Calculate(QuorlBoard board, bool myArea, bool skipReplay) => Hints.Clear();
    public void Clear() => Hints.Clear();
    public bool ShowHints(QuorlBoard board) => false;
}
