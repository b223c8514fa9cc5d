namespace Halvex;

/// <summary>The device's clock, in seconds.</summary>
public static class LocalTime
{
    public static float Time => Environment.Device.Time;
}
