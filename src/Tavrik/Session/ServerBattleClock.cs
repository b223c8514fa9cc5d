using Tavrik.Helpers;

namespace Tavrik;

/// <summary>The clock of the game server, which decides how long a battle may last.</summary>
sealed class ServerBattleClock : IBattleClock
{
    public TimeSpan RestTime => TavrikClientGlobal.DataCache.PlayingRestTime;

    public void Prolong(BattleBriefInfo brief, Action<bool> onAnswer) =>
        TavrikClientGlobal.Sender.SendProlongBattleTime(new() { Brief = brief })
            .OnResult(_ =>
            {
                Logs.LogDebug("Request prolonging game time successful.");
                onAnswer(false);
            })
            .OnError(error =>
            {
                Logs.LogWarning("Request prolonging game time failed " + StatusCodeHelper.GetText(error.StatusCode));
                // The server only refuses with these codes. Any other code means that the connection has failed.
                onAnswer(Enum.TryParse<TavrikStatusCode>(error.StatusCode, out _));
            });
}
