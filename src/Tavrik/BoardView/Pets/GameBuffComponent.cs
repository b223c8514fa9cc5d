namespace Tavrik.Game;

/// <summary>The view of a buff.</summary>
public sealed class GameBuffComponent : VuzBehaviour
{
    public GameBuffComponent() => BuffMain = new(this);

    public QuorlBuff BuffMain { get; }

    public void HighlightEffect(BoardComponent boardView) => this.ScaleTo(1.7f, 0.2f).Loop(2, Repeat.BackAndForth);
}
