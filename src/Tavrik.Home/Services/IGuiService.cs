namespace Tavrik;

/// <summary>
/// Opens and closes the windows of the current scene by their type. If the scene doesn't have the window, nothing happens.
/// </summary>
public interface IGuiService
{
    T? PopUp<T>(bool forceCloseOthers = true, Valigns align = Valigns.Middle) where T : PopUpWindowComponent;
    void CloseWindow<T>() where T : PopUpWindowComponent;
    T? GetWindow<T>() where T : PopUpWindowComponent;
    bool IsWindowPopped(WindowLayers layer);
    bool IsWindowPopped<T>() where T : PopUpWindowComponent;
}
