namespace Tavrik.Game;

/// <summary>One buff as it is seen.</summary>
public sealed partial class GameBuffComponent : VuzBehaviour
{
    public QuorlBuff BuffMain => throw new NotImplementedException();
    public void HighlightEffect(BoardComponent boardView) => throw new NotImplementedException();
}
