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
