namespace Tavrik.Helpers;

/// <summary>Finds and arranges scene objects.</summary>
public static class GameObjectHelper
{
    public static T GetOrAddComponent<T>(this SceneObject target) where T : Component, new() => target.GetOrAdd<T>();
    public static T GetOrAddComponent<T>(this Component target) where T : Component, new() => target as T ?? target.Object.GetOrAdd<T>();

    /// <summary>Returns the object with a name: the given one, or an active one below it. Logs an error if there are several or none.</summary>
    public static SceneObject? GetGameObject(this SceneObject target, string name)
    {
        if (target.Name == name) return target;
        var found = new List<SceneObject>();
        Search(target);
        foreach (var _ in found.Skip(1)) Logs.LogError("obj[]");
        if (found.Count == 0) Logs.LogError("not find name:" + name);
        return found.FirstOrDefault();

        void Search(SceneObject part)
        {
            if (!part.ActiveInTree) return;
            if (part.Name == name) found.Add(part);
            foreach (var child in part.Children) Search(child);
        }
    }

    /// <summary>Switches an object on while its height in the world is in a range, and off outside of it.</summary>
    public static void ScrollSetActive(this SceneObject target, float minY, float maxY, Action? onVisible = null, Action? onInvisible = null)
    {
        var isVisible = IsBetween(target, minY, maxY);
        if (target.Active == isVisible) return;
        target.Active = isVisible;
        (isVisible ? onVisible : onInvisible)?.Invoke();
    }

    /// <summary>
    /// Puts an object under a parent while its height in the world is in a range. Outside of the range, the object has no
    /// parent and keeps its position in the world.
    /// </summary>
    public static void ScrollSetParent(this SceneObject target, SceneObject parent, float minY, float maxY)
    {
        if (IsBetween(target, minY, maxY)) target.Parent = parent;
        else if (target.Parent == parent) target.SetParent(null, keepWorldPlace: true);
    }

    public static void SendToBack(this SceneObject target) => target.ToBack();
    public static void BringToFront(this SceneObject target) => target.ToFront();

    static bool IsBetween(SceneObject target, float minY, float maxY) => target.WorldPosition.Y > minY && target.WorldPosition.Y < maxY;
}
