namespace Tavrik;

/// <summary>Enables everything that only developers can do. It is on if the program was started with <c>--developer</c>.</summary>
public static class DeveloperMode
{
    static readonly ResettableValue<bool> _isOn = new();
    static readonly ResettableValue<bool> _sendsStateToMonitor = new();

    public static bool IsOn { get => _isOn.Value; set => _isOn.Value = value; }

    /// <summary>Whether tools/monitor receives every change of the state.</summary>
    public static bool SendsStateToMonitor { get => _sendsStateToMonitor.Value; set => _sendsStateToMonitor.Value = value; }
}
