using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// Contains the popup windows of a scene, with a page for each layer, and knows which of them are open. The board and
/// the screens ask it whether the player can act.
/// </summary>
public sealed class WindowManagerComponent : VuzBehaviour
{
    const int UsualOrder = 80;

    /// <summary>
    /// The drawing order of the fingers in lessons. They are in front of the windows that a lesson explains, but
    /// behind <see cref="WindowLayers.TopDialog"/>.
    /// </summary>
    internal const int FingerOrder = UsualOrder + (int)WindowLayers.TopDialog * OrderStep - 1;

    // Leaves room between the layers.
    const int OrderStep = 2;

    static readonly WindowLayers[] _layers = Enum.GetValues<WindowLayers>();

    readonly List<PopUpWindowComponent>[] _open = [.. _layers.Select(static _ => new List<PopUpWindowComponent>())];
    SceneObject[] _pages = [];

    public event Action<PopUpWindowComponent>? PopUpAdded;
    public event Action<PopUpWindowComponent>? PopUpRemoved;

    /// <summary>
    /// Raised when the player presses Escape while no window is open, unless one of the <see cref="EscapeHandlers"/> returns true.
    /// </summary>
    public event Action? BackPressed;

    /// <summary>
    /// Functions that Escape calls if no window is open. Each ends something on the page, such as an open menu, and
    /// returns whether there was anything to end.
    /// </summary>
    public List<Func<bool>> EscapeHandlers { get; } = [];

    public bool IsAnyWindowPopped
    {
        get
        {
            foreach (var windows in _open)
                if (windows.Count > 0) return true;
            return false;
        }
    }

    /// <summary>Adds windows to the scene, each to the page of its layer.</summary>
    public WindowManagerComponent Add(params ReadOnlySpan<PopUpWindowComponent> windows)
    {
        foreach (var window in windows) _pages[(int)window.Layer].With(window);
        return this;
    }

    public int GetWindowCount(WindowLayers layer) => _open[(int)layer].Count;
    public bool IsWindowPopped(WindowLayers layer) => GetWindowCount(layer) >= 1;
    public bool IsWindowPopped(PopUpWindowComponent window) => _open[(int)window.Layer].Contains(window);
    public IReadOnlyList<PopUpWindowComponent> GetPopUps(WindowLayers layer) => _open[(int)layer];

    public T? GetWindowComponent<T>() where T : PopUpWindowComponent => Object.FindBelow<T>(alsoInactive: true);
    public bool IsWindowPopped<T>() where T : PopUpWindowComponent => GetWindowComponent<T>()?.IsPoppedUp() == true;
    public void CloseWindow<T>() where T : PopUpWindowComponent => GetWindowComponent<T>()?.Close();

    public T? PopUpWindow<T>(bool forceCloseOthers = false, Valigns align = Valigns.Middle) where T : PopUpWindowComponent
    {
        var window = GetWindowComponent<T>();
        window?.PopUp(forceCloseOthers, align);
        return window;
    }

    /// <summary>Closes the windows of a layer, except those that wait for an answer.</summary>
    public void ClearPopUpWindows(WindowLayers layer)
    {
        foreach (var window in _open[(int)layer].ToArray())
        {
            if (window.AwaitsAnswer) continue;
            window.Close();
            // A window that closes a little later doesn't count as open any more either.
            _open[(int)layer].Remove(window);
        }
    }

    public void ClearPopUpWindows()
    {
        foreach (var layer in _layers) ClearPopUpWindows(layer);
    }

    internal void AddPopUpWindow(PopUpWindowComponent window)
    {
        if (IsWindowPopped(window)) return;
        _open[(int)window.Layer].Add(window);
        PopUpAdded?.Invoke(window);
    }

    internal void RemovePopUpWindow(PopUpWindowComponent window)
    {
        if (_open[(int)window.Layer].Remove(window)) PopUpRemoved?.Invoke(window);
    }

    /// <summary>The drawing order of the lowest layer. The others follow in front of it.</summary>
    public int Order
    {
        set
        {
            foreach (var (layer, page) in _layers.Zip(_pages)) page.Get<Page>()!.Order = value + (int)layer * OrderStep;
        }
    }

    protected override void Build()
    {
        _pages = [.. _layers.Select(static layer => Page($"{layer}", UsualOrder + (int)layer * OrderStep))];
        foreach (var page in _pages) Object.With(page);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.ClosePopupWindows.AddActionListener(ClearPopUpWindows);
        Listeners += Rexes.GameLoggedInAgain.AddActionListener(() =>
        {
            foreach (var window in _open.SelectMany(static windows => windows).ToArray()) window.Refresh();
        });
        Listeners += Rexes.IsAnyWindowPopped.SetComputed(() => IsAnyWindowPopped);
    }

    protected override void OnUpdate()
    {
        if (!Theatre.Keyboard.WasPressed(Key.Escape)) return;
        var top = _open.LastOrDefault(static windows => windows.Count > 0);
        if (top != null) top[^1].EscapeButton?.Click();
        else if (!EscapeHandlers.Exists(static handler => handler())) BackPressed?.Invoke();
    }
}
