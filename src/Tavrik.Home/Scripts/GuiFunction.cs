using Tavrik;

namespace TavrikScripts.Functions;

/// <summary>
/// What scripts can do with the interface. A function fires a path that a view answers, or finds the view; what the player does then
/// comes back as an event. Each topic has a file.
/// </summary>
public static partial class GuiFunction
{
    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    /// <summary>A view of the present scene. Without it a function does nothing, and finds nothing.</summary>
    static T? View<T>() where T : class => VuzMapper.Global.Get<T>();

    /// <summary>What a script points at or presses: a view by its id, anything else by its object's name.</summary>
    static SceneObject? Find(string? name) => string.IsNullOrEmpty(name) ? null
        : VuzComponent.GetObjectsById(TrimPrefix(name, IdPrefix))
            .FirstOrDefault(static found => found.ActiveInTree) ?? Theatre.Current.Find(name);
}

/// <summary>Makes <see cref="GuiFunction"/> known by name.</summary>
public sealed class GuiFunctionFormatter : IInitialize
{
    static bool _init;

    public GuiFunctionFormatter() => Initialize();

    public static void Initialize()
    {
        if (_init) return;
        _init = true;
        ObjectType.RegisterFamily(new("0b24ac58-1ee0-4ece-a2e3-4da4844d293a", typeof(GuiFunction).FullName));
        ObjectType.RegisterClassType(typeof(GuiFunction));
    }
}
