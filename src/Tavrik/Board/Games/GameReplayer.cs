namespace Tavrik.Game;

/// <summary>Plays a recorded game again.</summary>
public sealed partial class GameReplayer
{
    public ReplayInfo Record => throw new NotImplementedException();
    public bool IsBroken => throw new NotImplementedException();
}
