/*
 * Polls three signals from Rexes on each update, keeps them in properties and rewrites the label
 * from these. It needs no subscription, and a change becomes visible with the next update.
 */
namespace Tavrik;

/// <summary>Shows why the player can't press anything at the moment.</summary>
public sealed class VuzDebugComponent : Component
{
    Label _text = null!;

    public bool InputEnabled { get; private set; }
    public bool InputEnabledCustom { get; private set; }
    public bool SignalWeak { get; private set; }

    protected override void Build() => Frame(380, 32, null, _text = Label("", 22).Center());

    protected override void OnUpdate()
    {
        (InputEnabled, InputEnabledCustom, SignalWeak) =
            (Rexes.GuiInputEnabled.Value, Rexes.GuiInputEnabledCustom.Value, Rexes.IsGameSignalWeak.Value);
        _text.Text = $"Input: {InputEnabled}, {InputEnabledCustom}. Weak signal: {SignalWeak}";
    }
}
