namespace Halvex.Helpers;

/// <summary>The server's clock with a correction for the network's latency. It shows the local time until it is updated.</summary>
public sealed class RemoteUtcDateTime() : RemoteDateTime(LocalTime.UtcNow)
{
    public void UpdateRemoteNow(DateTime remoteNow, TimeSpan pingPong) => UpdateRemoteNow(remoteNow, pingPong.TotalSeconds);

    public void UpdateRemoteNow(DateTime remoteNow, double pingPongSeconds) =>
        UpdateRemoteNow(remoteNow.AddMilliseconds(Math.Round(pingPongSeconds * 500, MidpointRounding.AwayFromZero)));
}
