namespace Tavrik.Model;

/// <summary>
/// The time that the records go by. The server sets the ends of cool-downs, so it has to be the server's time as soon
/// as that is known.
/// </summary>
public static class ModelClock
{
    static readonly ProcessValue<Func<DateTime>> _source = new();

    public static DateTime Now => _source.Value?.Invoke() ?? DateTime.UtcNow;

    /// <summary>Sets where the time comes from; none stands for the device's clock.</summary>
    public static void SetSource(Func<DateTime>? source) => _source.Value = source;
}
