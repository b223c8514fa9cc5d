namespace TavrikScripts.Functions;

/// <summary>
/// The functions with which scripts control the interface. Each function calls a view, or invokes a signal that a view
/// handles. The player's reaction is reported to scripts as an event. Each topic has its own file.
/// </summary>
public static partial class GuiFunction
{
    /// <summary>Returns a view of the current scene. If there is none, the functions for it do nothing.</summary>
    static T? View<T>() where T : class => VuzMapper.Global.Get<T>();

    /// <summary>Finds an object by its id or, if no visible object has this id, by its name.</summary>
    static SceneObject? Find(string? name) => string.IsNullOrEmpty(name) ? null
        : VuzComponent.GetObjectsById(TrimPrefix(name, IdPrefix))
            .FirstOrDefault(static found => found.ActiveInTree) ?? Theatre.Current.Find(name);
}

/// <summary>Registers <see cref="GuiFunction"/>, so that scripts find it by its name.</summary>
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
