namespace Tavrik.Game;

/// <summary>Writes down what the player does, so that the game can be played again.</summary>
public sealed partial class GameRecorder
{
    public ReplayInfo Info => throw new NotImplementedException();
}
