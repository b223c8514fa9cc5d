namespace Halvex.Helpers;

/// <summary>A server clock that compensates for network latency. It shows local time until it is first set.</summary>
public sealed class RemoteUtcDateTime() : RemoteDateTime(LocalTime.UtcNow)
{
    public void UpdateRemoteNow(DateTime remoteNow, TimeSpan pingPong) => UpdateRemoteNow(remoteNow, pingPong.TotalSeconds);

    public void UpdateRemoteNow(DateTime remoteNow, double pingPongSeconds) =>
        UpdateRemoteNow(remoteNow.AddMilliseconds(Math.Round(pingPongSeconds * 500, MidpointRounding.AwayFromZero)));
}
