using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// The base class of all popup windows. They open in front of the dimmed page. A window is created hidden and only builds
/// its content when it first opens, so a scene can have many of them. The README in this folder explains how to write one.
/// </summary>
public abstract partial class PopUpWindowComponent(WindowLayers layer) : VuzBehaviour
{
    // The graphics that catch presses, except while the window is a tip and lets them through.
    readonly List<Graphic> _barriers = [];

    Image _mask = null!;
    Control _maskButton = null!;
    SceneObject _body = null!;
    bool _isBuilt, _isClosing;
    double _openTime;

    /// <summary>Raised when the window has closed.</summary>
    public event Action? WindowClosed;

    public WindowLayers Layer { get; } = layer;

    /// <summary>The position of the window's centre relative to that of the page. Y points up.</summary>
    public Vector2 WindowPopup { get; set; }

    /// <summary>How dark the page behind the window becomes, from 0 to 1.</summary>
    protected virtual float Dimming => 0.62f;

    /// <summary>Whether the page stays bright and accepts presses while the window is open.</summary>
    public bool DisableMask { get; set; }
    public bool MaskTransparent { get; set; }

    /// <summary>
    /// Whether a press beside the window closes it, as the close button does. It is set for all windows with
    /// <see cref="WindowLook.Closes"/>. Clear it if the player could lose something that they have typed.
    /// </summary>
    public bool AeraClickClose { get; set; }

    /// <summary>Whether the window closes a little later, so that the last press doesn't reach anything behind it.</summary>
    public bool DelayClose { get; init; }
    public bool SoundOpen { get; init; } = true;
    public bool SoundClose { get; init; } = true;

    /// <summary>Whether the sender of the record waits for an answer. Other windows don't close this one then.</summary>
    public virtual bool AwaitsAnswer => false;

    /// <summary>The button that Escape presses, usually the close button or "no". If it is null, Escape has no effect.</summary>
    protected internal Control? EscapeButton { get; set; }

    WindowManagerComponent Manager => Object.FindAbove<WindowManagerComponent>()
        ?? throw new InvalidOperationException($"{GetType().Name} stands below no window manager.");

    public bool IsPoppedUp() => Object.FindAbove<WindowManagerComponent>()?.IsWindowPopped(this) == true;

    /// <summary>Opens the window. Returns false if it is already open.</summary>
    public bool PopUp(bool forceClearOthers = false, Valigns valign = Valigns.Middle)
    {
        Prepare(valign);
        if (IsPoppedUp()) return false;
        if (forceClearOthers) Manager.ClearPopUpWindows(Layer);
        Show(isMasked: !DisableMask);
        CatchPresses();
        Manager.AddPopUpWindow(this);
        if (SoundOpen) Rexes.PlaySound.Invoke(Sounds.UI_PanelOpen);
        return true;
    }

    /// <summary>
    /// Shows the window as a tip. It doesn't count as an open window, and without a mask, presses go through it to the board.
    /// </summary>
    public void PopUpTips(Valigns valign, bool mask = false)
    {
        Prepare(valign);
        Show(isMasked: mask && !DisableMask);
        if (mask) CatchPresses();
        else LetPressesThrough();
        Rexes.PlaySound.Invoke(Sounds.UI_PanelOpen);
    }

    public void Close() => Close(DelayClose);

    public void Close(bool delayed)
    {
        if (delayed) QueuedAction.Do(() => QueuedAction.Do(InternalClose));
        else InternalClose();
    }

    /// <summary>From now on, a press anywhere closes the window, even one on its content.</summary>
    public void EnableClickAeraClose()
    {
        if (DisableMask) return;
        EnsureBuilt();
        MaskTransparent = AeraClickClose = _maskButton.Interactable = true;
        _mask.StopMotions(MotionKinds.All);
        _mask.Color = Color.Transparent;
        _mask.Object.ToFront();
    }

    /// <summary>
    /// Shows the player's current data in the open window. The window manager calls this after a lost connection, because
    /// the new login replaces all data.
    /// </summary>
    protected internal virtual void Refresh() { }

    /// <summary>Creates the content, usually with <see cref="Window"/>.</summary>
    protected abstract SceneObject BuildWindow();

    /// <summary>Creates the content if it doesn't exist yet. Call this to fill the window before it opens.</summary>
    protected void EnsureBuilt()
    {
        if (_isBuilt) return;
        _isBuilt = true;
        _mask = PageCover();
        _maskButton = _mask.Object.Add<Control>();
        _maskButton.IsCover = true;
        _maskButton.Clicked += PressBeside;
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

    /// <summary>
    /// Keeps the upper edge where it is until the window opens again, even if the height changes. Call this before the player's
    /// press changes the content. Otherwise, the close button would move away from the pointer.
    /// </summary>
    protected void HoldUpperEdge() => _body.PinY = Pin.At(0.5f, 1, _body.Y + _body.Height / 2);

    void PressBeside()
    {
        // The second press of a double click would close the window that the first one has opened.
        if (Theatre.Time - _openTime < OpenWindowDuration) return;
        if (EscapeButton != null) EscapeButton.Click();
        else Close();
    }

    void InternalClose()
    {
        if (Object.IsDestroyed || !Active || _isClosing) return;
        _isClosing = true;
        if (ToolTipComponent.Instance is { } tip) tip.ForceHide = false;
        Manager.RemovePopUpWindow(this);
        AnimateClosing();
        if (SoundClose) Rexes.PlaySound.Invoke(Sounds.UI_CloseBox);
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
        _openTime = Theatre.Time;
        Active = true;
        Object.ToFront();
        _mask.Active = isMasked;
        _maskButton.Interactable = AeraClickClose;
        AnimateOpening();
    }

    void LetPressesThrough()
    {
        foreach (var graphic in _body.FindAll<Graphic>(alsoInactive: true).Where(static graphic => graphic.CatchesPointer))
        {
            graphic.CatchesPointer = false;
            _barriers.Add(graphic);
        }
    }

    void CatchPresses()
    {
        foreach (var graphic in _barriers) graphic.CatchesPointer = true;
        _barriers.Clear();
    }
}
