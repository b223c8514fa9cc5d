namespace Tavrik.Helpers;

/// <summary>The base class of components that exist only once, and in all scenes.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    static readonly ResettableValue<T> _instance = new();
    static readonly ResettableValue<bool> _hasQuit = new();

    /// <summary>The instance, which is created when it is first requested. Null when the program is ending.</summary>
    public static T? Instance => _hasQuit.Value ? null
        : _instance.Value ??= Theatre.Current.Find<T>()
            ?? new SceneObject("(singleton) " + typeof(T).FullName) { OutlivesScenes = true }.Add<T>();

    protected override void OnDestroy()
    {
        if (_instance.Value == this) _hasQuit.Value = true;
    }
}
