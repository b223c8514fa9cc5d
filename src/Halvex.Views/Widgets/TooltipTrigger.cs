using Halvex;

/// <summary>Shows the tooltip when the object's control is pressed or selected.</summary>
public sealed class TooltipTrigger : Component
{
    static readonly ResettableValue<Func<string, string?>> _findText = new();

    /// <summary>Returns the text for a key. The game sets this function.</summary>
    public static Func<string, string?>? FindText { get => _findText.Value; set => _findText.Value = value; }

    public string Text { get; set; } = "";

    /// <summary>The key of the text. Only used if <see cref="Text"/> is empty.</summary>
    public string BindKey { get; set; } = "";

    public bool TriggerEnabled { get; set; } = true;

    /// <summary>Whether the tooltip appears at the control. Otherwise, it appears at the pointer.</summary>
    public bool AnchorTo { get; set; } = true;

    public float XOffSet { get; set; }

    public void ShowToolTip() => StartHover(this);

    /// <summary>Shows the tooltip below a node.</summary>
    public void StartHover(INode target)
    {
        if (TriggerEnabled) ToolTipComponent.Instance?.ShowTooltip(GetText(), target, ToolTipComponent.UiSide.Bottom, XOffSet);
    }

    /// <summary>Shows the tooltip below a position in the window, in pixels.</summary>
    public void StartHover(Vector2 screen)
    {
        if (TriggerEnabled) ToolTipComponent.Instance?.ShowTooltip(GetText(), screen);
    }

    public void StopHover() => ToolTipComponent.Instance?.HideTooltip();

    public string GetText()
    {
        if (Text != "") return Text;
        if (BindKey == "")
        {
            Logs.LogWarning("BindKey not set.");
            return "[NoBindKey]";
        }
        if (FindText?.Invoke(BindKey) is { } text) return text;
        Logs.LogWarning("ClientTextInfo not found : " + BindKey);
        return $"[{BindKey}]";
    }

    protected override void OnStart()
    {
        if (Object.Get<Control>() is not { } control) return;
        control.Pressed += OnPress;
        control.Selected += ShowToolTip;
        control.Deselected += StopHover;
    }

    void OnPress()
    {
        if (AnchorTo) ShowToolTip();
        else StartHover(Theatre.Pointer.Screen + new Vector2(XOffSet, 0));
    }
}
