namespace Tavrik.Model;

/// <summary>
/// The time that the records go by. The server sets the ends of cool-downs, so it has to be the server's time as soon
/// as that is known.
/// </summary>
public static class ModelClock
{
    static readonly ProcessValue<RemoteDateTime> _server = new();

    /// <summary>The server's clock, set at each login; null before.</summary>
    public static RemoteDateTime? Server
    {
        get => _server.Value;
        set => _server.Value = value;
    }

    public static DateTime Now => Server?.RemoteNow ?? LocalTime.UtcNow;
}
