namespace Tavrik;

public enum WindowLayers
{
    Normal, Dialog, TopDialog,
}

/// <summary>Knows which windows are open.</summary>
public sealed partial class WindowManagerComponent : VuzBehaviour
{
    public bool IsAnyWindowPopped => throw new NotImplementedException();
    public int GetWindowCount(WindowLayers layer) => throw new NotImplementedException();
}
