namespace Halvex;

/// <summary>The clocks of the current device.</summary>
public static class LocalTime
{
    /// <summary>The time since the start, in seconds.</summary>
    public static float Time => Environment.Device.Time;

    public static DateTime UtcNow => Environment.Device.UtcNow;
}
