namespace Tavrik;

/// <summary>The game server grants each battle its time.</summary>
sealed class ServerBattleClock : IBattleClock
{
    public TimeSpan RestTime => TavrikClientGlobal.DataCache.PlayingRestTime;

    public void Prolong(BattleBriefInfo brief, Action<bool> onAnswer) =>
        TavrikClientGlobal.Sender.SendProlongBattleTime(new() { Brief = brief })
            .OnResult(_ => onAnswer(false))
            // Other codes tell of the connection only.
            .OnError(error => onAnswer(Enum.TryParse<TavrikStatusCode>(error.StatusCode, out _)));
}
