using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// The base of every popup window: it opens over the dimmed page and closes again. A window is hidden from the start and builds its
/// inside when it first opens, so that a scene can hold thirty of them. The README beside this file shows how to write one.
/// </summary>
public abstract partial class PopUpWindowComponent(WindowLayers layer) : VuzBehaviour
{
    Image _mask = null!;
    Control _maskButton = null!;
    SceneObject _body = null!;
    bool _isBuilt, _isClosing;

    /// <summary>At the end of every close.</summary>
    public event Action? WindowClosed;

    public WindowLayers Layer { get; } = layer;

    /// <summary>Where the window's middle stands, right of and above the page's.</summary>
    public Vector2 WindowPopup { get; set; }

    /// <summary>How dark the page behind the window gets.</summary>
    protected virtual float Dimming => 0.62f;

    /// <summary>Neither dims the page nor keeps presses from it.</summary>
    public bool DisableMask { get; set; }
    public bool MaskTransparent { get; init; }

    /// <summary>A press beside the window closes it.</summary>
    public bool AeraClickClose { get; set; }

    /// <summary>Closes a step later, for windows whose last press mustn't reach what lies below.</summary>
    public bool DelayClose { get; init; }
    public bool SoundOpen { get; init; } = true;
    public bool SoundClose { get; init; } = true;

    /// <summary>Somebody waits for what the player answers here: only the answer closes it.</summary>
    public virtual bool AwaitsAnswer => false;

    /// <summary>What Escape presses: the close button or the "no"; without one the window stays.</summary>
    protected internal Control? EscapeButton { get; set; }

    WindowManagerComponent Manager => Object.FindAbove<WindowManagerComponent>()
        ?? throw new InvalidOperationException($"{GetType().Name} stands below no window manager.");

    public bool IsPoppedUp() => Object.FindAbove<WindowManagerComponent>()?.IsWindowPopped(this) == true;

    /// <summary>Opens the window; false when it is open already.</summary>
    public bool PopUp(bool forceClearOthers = false, Valigns valign = Valigns.Middle)
    {
        Prepare(valign);
        if (IsPoppedUp()) return false;
        if (forceClearOthers) Manager.ClearPopUpWindows(Layer);
        Show(isMasked: !DisableMask);
        LetPressesThrough(false);
        Manager.AddPopUpWindow(this);
        if (SoundOpen) Rexes.PlaySound.Invoke("UI_PanelOpen");
        return true;
    }

    /// <summary>Shows the window as a tip: it counts as no open window, and presses go through it to the board.</summary>
    public void PopUpTips(Valigns valign)
    {
        Prepare(valign);
        Show(isMasked: false);
        LetPressesThrough(true);
        Rexes.PlaySound.Invoke("UI_PanelOpen");
    }

    public void Close() => Close(DelayClose);

    public void Close(bool delayed)
    {
        if (delayed) QueuedAction.Do(() => QueuedAction.Do(InternalClose));
        else InternalClose();
    }

    /// <summary>What the window shows; mostly a <see cref="Window"/> with its content.</summary>
    protected abstract SceneObject BuildWindow();

    /// <summary>Builds the inside, so that it can be filled before it opens.</summary>
    protected void EnsureBuilt()
    {
        if (_isBuilt) return;
        _isBuilt = true;
        _mask = Shield();
        _maskButton = _mask.Object.Add<Control>();
        _maskButton.Clicked += Close;
        _body = BuildWindow().Center();
        Object.With(_mask, _body);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.Size = new(PageWidth, PageHeight);
        Active = false;
    }

    protected override void OnDestroy()
    {
        Object.FindAbove<WindowManagerComponent>()?.RemovePopUpWindow(this);
        base.OnDestroy();
    }

    void InternalClose()
    {
        if (Object.IsDestroyed || !Active || _isClosing) return;
        _isClosing = true;
        if (ToolTipComponent.Instance is { } tip) tip.ForceHide = false;
        Manager.RemovePopUpWindow(this);
        AnimateClosing();
        if (SoundClose) Rexes.PlaySound.Invoke("UI_CloseBox");
        WindowClosed?.Invoke();
    }

    void Prepare(Valigns valign)
    {
        EnsureBuilt();
        ToolTipComponent.Instance?.HideTooltip();
        var up = valign switch { Valigns.Top => 200, Valigns.Bottom => -210, _ => 0 };
        _body.Center(WindowPopup.X, -WindowPopup.Y - up);
    }

    void Show(bool isMasked)
    {
        _isClosing = false;
        Active = true;
        Object.ToFront();
        _mask.Active = isMasked;
        _maskButton.Interactable = AeraClickClose;
        AnimateOpening();
    }

    void LetPressesThrough(bool isTip)
    {
        foreach (var graphic in _body.FindAll<Graphic>(alsoInactive: true))
            if (isTip && graphic.CatchesPointer && _barriers.Add(graphic)) graphic.CatchesPointer = false;
        if (isTip) return;
        foreach (var graphic in _barriers) graphic.CatchesPointer = true;
        _barriers.Clear();
    }

    // What usually keeps presses, while the window is a tip.
    readonly HashSet<Graphic> _barriers = [];
}
