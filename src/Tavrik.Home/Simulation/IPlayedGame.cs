namespace Tavrik.Simulation;

/// <summary>A game that an automatic player can play.</summary>
public interface IPlayedGame
{
    Theatre Theatre { get; }
    QuorlBoard Board { get; }
    bool IsOver { get; }

    /// <summary>Runs the game until a condition is met. Returns false if this takes too long.</summary>
    bool RunUntil(Func<bool> condition, double seconds = 60);
}
