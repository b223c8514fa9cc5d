/*
 * Time stands still here until a test pushes it, which makes timeouts testable without waiting.
 * Timers add themselves to a shared list when they are set, and Push takes out those that are due
 * and rings them. The list is also the lock, because timers can be set or disposed on other
 * threads.
 */
namespace Halvex.Tests.Net;

/// <summary>A clock that only moves when the test calls <see cref="Push"/>. The device's clock moves with it.</summary>
public sealed class ManualTime(RecordingDevice device) : TimeProvider
{
    readonly List<Timer> _timers = [];

    public override DateTimeOffset GetUtcNow() => device.Now;

    /// <summary>Whether there is a timer with exactly this duration.</summary>
    public bool Waits(double seconds)
    {
        lock (_timers) return _timers.Any(timer => timer.Span == TimeSpan.FromSeconds(seconds));
    }

    public void Push(double seconds)
    {
        device.Now += TimeSpan.FromSeconds(seconds);
        Timer[] due;
        lock (_timers)
        {
            // A timer that is due exactly now counts: one of 5 seconds rings on Push(5). It leaves
            // the list first, so it rings once unless it is set again.
            due = [.. _timers.Where(timer => timer.Due <= device.Now)];
            foreach (var timer in due) _timers.Remove(timer);
        }
        // Rings outside the lock, so a callback can wait for another thread that sets a timer. A
        // timer set by a callback waits for the next Push.
        foreach (var timer in due) timer.Ring();
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        timer.Change(dueTime, period);
        return timer;
    }

    sealed class Timer(ManualTime time, TimerCallback callback, object? state) : ITimer
    {
        public TimeSpan Span;
        public DateTime Due;

        public void Ring() => callback(state);

        /// <summary>
        /// Setting a timer replaces its earlier due time. The period is ignored, and an infinite
        /// due time only takes the timer off the list.
        /// </summary>
        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (time._timers)
            {
                time._timers.Remove(this);
                if (dueTime == Timeout.InfiniteTimeSpan) return true;
                Span = dueTime;
                Due = time.GetUtcNow().UtcDateTime + dueTime;
                time._timers.Add(this);
                return true;
            }
        }

        public void Dispose()
        {
            lock (time._timers) time._timers.Remove(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
