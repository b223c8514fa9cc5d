namespace Halvex.EngineVuz;

/// <summary>
/// Carries the steps of the stage to the application, whatever the scene. It comes with the first view, and when it goes at the end
/// of the program the application quits.
/// </summary>
public sealed class EngineVuzSingleton : Component
{
    static readonly ProcessValue<EngineVuzSingleton> _instance = new();
    static readonly ProcessValue<bool> _hasQuit = new();

    /// <summary>Made when it is first asked for; none once the program ends.</summary>
    public static EngineVuzSingleton? Instance
    {
        get
        {
            if (_hasQuit.Value) return null;
            if (_instance.Value is { IsDestroyed: false } known && known.Theatre == Theatre.Current) return known;
            // After a reset the stage may still have its own: a second one would double each step.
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
