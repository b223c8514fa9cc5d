namespace Halvex.EngineVuz;

/// <summary>
/// Forwards the steps of the stage to the application in all scenes. It is created with the first view. When it is
/// destroyed at the end of the program, the application quits.
/// </summary>
public sealed class EngineVuzSingleton : Component
{
    static readonly ResettableValue<EngineVuzSingleton> _instance = new();
    static readonly ResettableValue<bool> _hasQuit = new();

    /// <summary>The instance, which is created when it is first requested. Null when the program is ending.</summary>
    public static EngineVuzSingleton? Instance
    {
        get
        {
            if (_hasQuit.Value) return null;
            if (_instance.Value is { IsDestroyed: false } known && known.Theatre == Theatre.Current) return known;
            // After a reset, the stage may still contain an instance. A second one would run each step of the application twice.
            return _instance.Value = Theatre.Current.Find<EngineVuzSingleton>()
                ?? new SceneObject("[EngineVuz]") { OutlivesScenes = true }.Add<EngineVuzSingleton>();
        }
    }

    /// <summary>Does nothing: reading the instance creates it.</summary>
    public void Initialize() { }

    protected override void OnCreate() => Theatre.Stepped += EngineVuzApplication.UpdateAction.Invoke;

    protected override void OnDestroy()
    {
        Theatre.Stepped -= EngineVuzApplication.UpdateAction.Invoke;
        // An instance from before a reset is ignored.
        if (_instance.Value != this) return;
        EngineVuzApplication.Quit();
        _hasQuit.Value = true;
    }
}
