/*
 * Keeps the process-wide device in a static property and forwards each lookup to it at the time of
 * the call, so installing a device redirects later lookups at once.
 */
using System.Security;

namespace Halvex;

/// <summary>Provides the current device. The host can replace the default device once.</summary>
public static class Environment
{
    internal static Device Device { get; private set; } = DefaultDevice.Default;

    public static string Location => Device.Location;

    public static void InitializeDevice(Device device)
    {
        ArgumentNullException.ThrowIfNull(device);
        // Installing the current device again does nothing, so a repeated call doesn't throw.
        if (ReferenceEquals(device, Device)) return;
        if (Device is not DefaultDevice) throw new SecurityException("The environment already has its device.");
        Device = device;
    }

    public static string? GetConfig(string key) => Device.GetEnvironmentConfig(key);
    public static object? GetService(Type type) => Device.GetService(type);
    public static T? GetService<T>() where T : class => Device.GetService(typeof(T)) as T;

    internal static void Reset() => Device = DefaultDevice.Default;
}
