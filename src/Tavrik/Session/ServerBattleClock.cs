namespace Tavrik;

/// <summary>The clock of the game server, which decides how long a battle may last.</summary>
sealed class ServerBattleClock : IBattleClock
{
    public TimeSpan RestTime => TavrikClientGlobal.DataCache.PlayingRestTime;

    public void Prolong(BattleBriefInfo brief, Action<bool> onAnswer) =>
        TavrikClientGlobal.Sender.SendProlongBattleTime(new() { Brief = brief })
            .OnResult(_ => onAnswer(false))
            // The server only refuses with these codes. Any other code means that the connection has failed.
            .OnError(error => onAnswer(Enum.TryParse<TavrikStatusCode>(error.StatusCode, out _)));
}
