namespace Tavrik.Server;

/// <summary>
/// The servers' clock while they handle requests. It stands still, so that times which a request sets or corrects can be
/// compared with each other.
/// </summary>
sealed class StoppedClock(DateTime now) : RemoteDateTime(now)
{
    public override DateTime RemoteNow => RemoteBegin;
}
