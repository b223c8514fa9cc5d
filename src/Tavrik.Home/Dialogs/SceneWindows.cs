/*
 * Finds the concrete pop-up window classes by reflection once, then Make creates one of each under
 * a new manager, leaving out DebugWindowComponent unless developer mode is on.
 */
namespace Tavrik;

/// <summary>Creates all windows for a scene. New classes are found automatically.</summary>
static class SceneWindows
{
    /// <summary>
    /// The two types must come from different assemblies, or windows would be listed twice.
    /// </summary>
    static readonly Type[] _types = [.. new[] { typeof(PopUpWindowComponent), typeof(SceneWindows) }
        .SelectMany(static type => type.Assembly.GetTypes())
        .Where(static type => type.IsSubclassOf(typeof(PopUpWindowComponent)) && !type.IsAbstract)];

    public static WindowManagerComponent Make()
    {
        var windows = Make<WindowManagerComponent>();
        windows.Object.With(Make<FingerTipsComponent>());
        foreach (var type in _types)
            if (DeveloperMode.IsOn || type != typeof(DebugWindowComponent))
                windows.Add(new SceneObject(type.Name).Add((PopUpWindowComponent)Activator.CreateInstance(type)!));
        return windows;
    }
}
