namespace TavrikScripts.Functions;

/// <summary>
/// What scripts can do with the interface. A function fires a path that a view answers, or finds the view; what the player does then
/// comes back as an event. Each topic has a file.
/// </summary>
public static partial class GuiFunction
{
    /// <summary>What a function can't do without.</summary>
    static T View<T>() where T : class =>
        VuzMapper.Global.Get<T>() ?? throw new InvalidOperationException($"{typeof(T).Name} isn't on the stage.");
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
