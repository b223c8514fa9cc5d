namespace Tavrik.Game;

/// <summary>The server's clock for a battle: it decides how long the battle may last.</summary>
public interface IBattleClock
{
    /// <summary>Time left of what the server has granted.</summary>
    TimeSpan RestTime { get; }

    /// <summary>
    /// Asks for more. The answer comes on the main thread; a refusal by the server's rules ends the battle, a failed connection doesn't.
    /// </summary>
    void Prolong(BattleBriefInfo brief, Action<bool> onAnswer);
}
