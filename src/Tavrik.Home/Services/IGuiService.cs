namespace Tavrik;

/// <summary>Opens and closes the windows of the present scene by their type. A scene without them does nothing.</summary>
public interface IGuiService
{
    T? PopUp<T>(bool forceCloseOthers = true, Valigns align = Valigns.Middle) where T : PopUpWindowComponent;
    void CloseWindow<T>() where T : PopUpWindowComponent;
    T? GetWindow<T>() where T : PopUpWindowComponent;
    bool IsWindowPopped(WindowLayers layer);
    bool IsWindowPopped<T>() where T : PopUpWindowComponent;
}

/// <summary>The main screen, as far as others move it.</summary>
public interface IMainScreen
{
    void PerformDisplay(GameData? data);

    /// <summary>Scrolls the current page to a position, easing in and out.</summary>
    void MovePageVertTo(float y, float duration, float delay, Action? callback);
}
