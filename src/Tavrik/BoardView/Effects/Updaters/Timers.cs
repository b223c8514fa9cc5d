/*
 * Counts Theatre.StepTime in Update until a duration is reached, then destroys the object or calls
 * the action. A duration of zero or less ends in the first step.
 */
namespace Tavrik.FxUpdates;

/// <summary>Destroys its object after a delay.</summary>
public sealed class DestroyUpdater(float duration) : IFxUpdater
{
    float _elapsed;

    public void Start(SceneObject obj) { }

    public void Update(SceneObject obj)
    {
        _elapsed += Theatre.StepTime;
        if (_elapsed >= duration) obj.Destroy();
    }

    public void Stop(SceneObject obj) { }
}

/// <summary>Calls an action once after a delay.</summary>
public sealed class CallBackUpdater(Action? callBack, float duration) : IFxUpdater
{
    float _elapsed;
    bool _called;

    public void Start(SceneObject obj) { }

    public void Update(SceneObject obj)
    {
        // The updater can stay in its component's list afterwards, and without this flag the
        // action would run again in each step.
        if (_called) return;
        _elapsed += Theatre.StepTime;
        if (_elapsed < duration) return;
        _called = true;
        callBack?.Invoke();
    }

    public void Stop(SceneObject obj) { }
}
