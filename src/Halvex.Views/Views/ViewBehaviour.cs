namespace Halvex.EngineVuz;

/// <summary>A view that updates its display when it starts.</summary>
public abstract class ViewBehaviour(bool provideMe = true) : VuzBehaviour(provideMe)
{
    Action? _startAction;

    public bool IsStarted { get; private set; }

    /// <summary>Runs an action when the view has started, or immediately if it already has.</summary>
    public void AddStartedAction(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        if (IsStarted) action();
        else _startAction += action;
    }

    protected override void OnStart()
    {
        base.OnStart();
        IsStarted = true;
        UpdateDisplayOnStart();
        var deferred = _startAction;
        _startAction = null;
        deferred?.Invoke();
    }

    protected override void OnDestroy()
    {
        IsStarted = false;
        base.OnDestroy();
    }

    protected virtual void UpdateDisplayOnStart() => UpdateDisplay();

    protected virtual void UpdateDisplay() { }
}
