namespace Tavrik;

public enum WindowLayers
{
    Assist, Normal, Dialog, TopDialog,
}

/// <summary>Knows which windows are open in its scene.</summary>
public sealed class WindowManagerComponent : VuzBehaviour
{
    readonly List<PlainPanel>[] _popUpWindows = [[], [], [], []];

    public bool IsAnyWindowPopped
    {
        get
        {
            foreach (var windows in _popUpWindows)
                if (windows.Count > 0) return true;
            return false;
        }
    }

    public int GetWindowCount(WindowLayers layer) => _popUpWindows[(int)layer].Count;
    public bool IsWindowPopped(WindowLayers layer) => GetWindowCount(layer) >= 1;

    public void AddPopUpWindow(PlainPanel window)
    {
        var windows = _popUpWindows[(int)window.Layer];
        if (!windows.Contains(window)) windows.Add(window);
    }

    public void RemovePopUpWindow(PlainPanel window) => _popUpWindows[(int)window.Layer].Remove(window);

    public void ClearPopUpWindows()
    {
        foreach (var windows in _popUpWindows)
            foreach (var window in windows.ToArray()) window.Close();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listeners += Rexes.ClosePopupWindows.AddActionListener(ClearPopUpWindows);
    }
}
