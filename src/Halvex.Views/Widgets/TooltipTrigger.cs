using Halvex;

/// <summary>Opens the tooltip when the control of its object is pressed or selected.</summary>
public sealed class TooltipTrigger : Component
{
    static readonly ProcessValue<Func<string, string?>> _findText = new();

    /// <summary>Finds the text of a key; the game sets it.</summary>
    public static Func<string, string?>? FindText { get => _findText.Value; set => _findText.Value = value; }

    public string Text { get; set; } = "";

    /// <summary>Key of the text, when there is none of its own.</summary>
    public string BindKey { get; set; } = "";

    public bool TriggerEnabled { get; set; } = true;

    /// <summary>Shows it at the control; otherwise at the pointer.</summary>
    public bool AnchorTo { get; set; } = true;

    public float XOffSet { get; set; }

    public void ShowToolTip() => StartHover(this);

    /// <summary>Shows it below something.</summary>
    public void StartHover(INode target)
    {
        if (TriggerEnabled) ToolTipComponent.Instance?.ShowTooltip(GetText(), target, ToolTipComponent.UiSide.Bottom, XOffSet);
    }

    /// <summary>Shows it below a point of the window.</summary>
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
