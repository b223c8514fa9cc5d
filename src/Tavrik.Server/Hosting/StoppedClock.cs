namespace Tavrik.Server;

/// <summary>
/// The servers' clock while they handle requests. It stands still, so that times which a request sets or corrects can be
/// compared with each other. Like stored times, it only has whole milliseconds. Otherwise, a time would change when a
/// player is loaded again.
/// </summary>
sealed class StoppedClock(DateTime now) : RemoteDateTime(now.AddTicks(-(now.Ticks % TimeSpan.TicksPerMillisecond)))
{
    public override DateTime RemoteNow => RemoteBegin;
}
