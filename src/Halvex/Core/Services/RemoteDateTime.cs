namespace Halvex;

/// <summary>
/// The server's clock. It is calculated from the last known time of the server and the local time that has passed since then.
/// </summary>
public class RemoteDateTime(DateTime remoteBegin, DateTime localBegin)
{
    public RemoteDateTime(DateTime remoteNow) : this(remoteNow, LocalTime.UtcNow) { }

    public DateTime RemoteBegin { get; private set; } = remoteBegin;
    public DateTime LocalBegin { get; private set; } = localBegin;
    public virtual DateTime RemoteNow => GetRemoteTime(LocalTime.UtcNow);

    public void UpdateRemoteNow(DateTime remoteNow)
    {
        RemoteBegin = remoteNow;
        LocalBegin = LocalTime.UtcNow;
    }

    public DateTime GetRemoteTime(DateTime localTime) => RemoteBegin + (localTime - LocalBegin);
    public DateTime GetLocalTime(DateTime remoteTime) => LocalBegin + (remoteTime - RemoteBegin);

    public DateTime GetRemoteFuture(int restSeconds) => GetRemoteFuture(TimeSpan.FromSeconds(restSeconds));
    public DateTime GetRemoteFuture(TimeSpan timeSpan) => RemoteNow + timeSpan;

    /// <summary>Returns the remaining time, which is negative if the time is over.</summary>
    public TimeSpan GetRestTimeSpan(DateTime remoteFinishTime) => remoteFinishTime - RemoteNow;

    public TimeSpan GetRestTimeSpan(DateTime remoteStartTime, int seconds) =>
        GetRestTimeSpan(remoteStartTime, TimeSpan.FromSeconds(seconds));
    public TimeSpan GetRestTimeSpan(DateTime remoteStartTime, TimeSpan span) => GetRestTimeSpan(remoteStartTime + span);
}
