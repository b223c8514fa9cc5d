namespace Halvex;

/// <summary>The device's clocks.</summary>
public static class LocalTime
{
    /// <summary>In seconds.</summary>
    public static float Time => Environment.Device.Time;

    public static DateTime UtcNow => Environment.Device.UtcNow;
}
