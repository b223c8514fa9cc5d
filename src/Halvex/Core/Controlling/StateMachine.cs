namespace Halvex.Controlling;

/// <summary>A list of states, of which one can be active. Changes can be delayed, and each new change replaces a delayed one.</summary>
public class StateMachine : ResourceObject
{
    readonly List<State> _list = [];
    float _stateChangingStartTime, _stateChangingDelay;

    public StateMachine() { }
    public StateMachine(string? key) => Key = key;

    public State? CurrentState { get; private set; }

    /// <summary>The next state if a delayed change is pending, otherwise null.</summary>
    public State? TargetState { get; private set; }

    /// <summary>Whether the first state becomes active when the state machine starts.</summary>
    public bool AutoChangeToFirstState { get; set; }

    public void AddState(State state)
    {
        ArgumentNullException.ThrowIfNull(state);
        if (GetStateByName(state.GetName()) != null) throw new InvalidOperationException("Name exists : " + state.GetName());
        state.Join(this, _list.Count);
        _list.Add(state);
    }

    public State? GetStateByIndex(int index) => index >= 0 && index < _list.Count ? _list[index] : null;
    public State? GetStateByName(string? name) => _list.Find(state => state.GetName() == name);

    /// <summary>
    /// Returns the first trigger with this name. Only searches the triggers of the states, not those of inner state machines.
    /// </summary>
    public Trigger? FindTrigger(string? name) => _list.Select(state => state.GetTrigger(name)).FirstOrDefault(trigger => trigger != null);

    public void Enter(FunctionContext ctx)
    {
        MarkAccess();
        if (AutoChangeToFirstState) ChangeState(ctx, GetStateByIndex(0));
    }

    public void Exit(FunctionContext ctx)
    {
        CurrentState?.Exit(ctx);
        CurrentState = TargetState = null;
    }

    public void ResetState(FunctionContext ctx)
    {
        Exit(ctx);
        if (AutoChangeToFirstState) ChangeState(ctx, GetStateByIndex(0));
    }

    public void Update(FunctionContext ctx)
    {
        CurrentState?.Update(ctx);
        if (TargetState != null && LocalTime.Time - _stateChangingStartTime >= _stateChangingDelay) ChangeState(ctx, TargetState);
    }

    public void DoAction(FunctionContext ctx) => CurrentState?.DoAction(ctx);

    // These methods return whether the state has changed or is going to change.

    public bool ChangeState(FunctionContext ctx, State? state)
    {
        if (state == null || state.StateMachine != this || state == CurrentState) return false;
        CurrentState?.Exit(ctx);
        CurrentState = state;
        TargetState = null;
        state.Enter(ctx);
        return true;
    }

    /// <summary>Changes the state after a delay. Null cancels a pending change.</summary>
    public bool ChangeStateDelayed(FunctionContext ctx, State? state, float delaySeconds)
    {
        if (state != null && (state.StateMachine != this || state == CurrentState)) return false;
        (TargetState, _stateChangingStartTime, _stateChangingDelay) = (state, LocalTime.Time, delaySeconds);
        return true;
    }

    public bool ChangeToNextState(FunctionContext ctx) => ChangeState(ctx, Neighbour(1));
    public bool ChangeToPreviousState(FunctionContext ctx) => ChangeState(ctx, Neighbour(-1));

    public bool ChangeToNextStateDelayed(FunctionContext ctx, float delaySeconds) =>
        Neighbour(1) is { } next && ChangeStateDelayed(ctx, next, delaySeconds);

    public bool ChangeToPreviousStateDelayed(FunctionContext ctx, float delaySeconds) =>
        Neighbour(-1) is { } previous && ChangeStateDelayed(ctx, previous, delaySeconds);

    State? Neighbour(int way) => CurrentState == null ? null : GetStateByIndex(CurrentState.Index + way);
}
