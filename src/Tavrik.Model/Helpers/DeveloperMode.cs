namespace Tavrik;

/// <summary>The one switch for whatever only developers may do: it is on when the program was started with <c>--developer</c>.</summary>
public static class DeveloperMode
{
    static readonly ProcessValue<bool> _isOn = new();
    static readonly ProcessValue<bool> _tracesState = new();

    public static bool IsOn { get => _isOn.Value; set => _isOn.Value = value; }

    /// <summary>Whether tools/monitor gets every change of the state.</summary>
    public static bool TracesState { get => _tracesState.Value; set => _tracesState.Value = value; }
}
