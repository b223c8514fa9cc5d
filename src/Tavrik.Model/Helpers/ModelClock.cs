namespace Tavrik.Model;

/// <summary>
/// The time for all records. As soon as the server's time is known, it is used, because the server sets the end of each cooldown.
/// </summary>
public static class ModelClock
{
    static readonly ResettableValue<RemoteDateTime> _server = new();

    /// <summary>The server's clock. It is set at each login, and null before the first one.</summary>
    public static RemoteDateTime? ServerClock
    {
        get => _server.Value;
        set => _server.Value = value;
    }

    public static DateTime Now => ServerClock?.RemoteNow ?? LocalTime.UtcNow;
}
