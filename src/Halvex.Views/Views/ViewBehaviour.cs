namespace Halvex.EngineVuz;

/// <summary>A view that refreshes what it shows when it starts.</summary>
public abstract class ViewBehaviour(bool provideMe = true) : VuzBehaviour(provideMe)
{
    Action? _startAction;

    public bool IsStarted { get; private set; }

    /// <summary>Does something as soon as the view has started: now, or then.</summary>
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

    /// <summary>Brings what is shown up to date.</summary>
    protected virtual void UpdateDisplay() { }
}
