namespace Halvex.EntitySystem;

/// <summary>The reason why a value is set.</summary>
public enum SetValueIntent { Normal, Started, Stopped, Upload, Download, Recover, Broadcast }

/// <summary>How a value is shared with remote users.</summary>
public enum ValueSyncModes
{
    None, Trigger, Event, ChangedEvent, Frame, ChangedFrame, TimeSpan, ChangedTimeSpan, Periodic, ChangedPeriodic
}

/// <summary>Whether a value is shown before the server has confirmed it.</summary>
public enum ValuePredictModes { Bypass, Predictable, NotPredictable }

/// <summary>The reason why a value is set, and whether the change involves another machine.</summary>
public sealed class ValueContext(SetValueIntent intent)
{
    public static readonly ValueContext Normal = new(SetValueIntent.Normal);
    public static readonly ValueContext Started = new(SetValueIntent.Started);
    public static readonly ValueContext Stopped = new(SetValueIntent.Stopped);
    public static readonly ValueContext Upload = new(SetValueIntent.Upload);
    public static readonly ValueContext Download = new(SetValueIntent.Download);
    public static readonly ValueContext Recover = new(SetValueIntent.Recover);

    public bool IsRemote { get; set; } = intent is SetValueIntent.Upload or SetValueIntent.Download;
    public SetValueIntent Intent { get; set; } = intent;
}
