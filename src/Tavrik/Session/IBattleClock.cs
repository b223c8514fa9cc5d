namespace Tavrik.Game;

/// <summary>The server's clock for a battle: it decides how long the battle may last.</summary>
public interface IBattleClock
{
    /// <summary>The time until the server ends the battle.</summary>
    TimeSpan RestTime { get; }

    /// <summary>
    /// Asks the server for more time. The callback runs on the main thread and receives whether the server has refused,
    /// which ends the battle. A failed connection doesn't count as a refusal.
    /// </summary>
    void Prolong(BattleBriefInfo brief, Action<bool> onAnswer);
}
