namespace Tavrik;

/// <summary>The one switch for whatever only developers may do: it is on when the program was started with <c>--developer</c>.</summary>
public static class DeveloperMode
{
    static readonly ProcessValue<bool> _isOn = new();

    public static bool IsOn { get => _isOn.Value; set => _isOn.Value = value; }
}
