namespace Halvex.Controlling;

/// <summary>A state of a state machine. Its triggers, controllers and inner state machines only react while the state is active.</summary>
public class State : ResourceObject
{
    readonly string _name;
    readonly Action<FunctionContext>? _enter, _exit, _update;
    readonly List<StateMachine> _stateMachines = [];
    readonly List<Controller> _controllers = [];
    TriggerCollection? _triggers;

    public State(string name, Action<FunctionContext>? enter, Action<FunctionContext>? exit, Action<FunctionContext>? update)
        : this(name, null, enter, exit, update) { }

    public State(string name, string? key, Action<FunctionContext>? enter, Action<FunctionContext>? exit, Action<FunctionContext>? update)
    {
        ObjectType.ThrowIfEmpty(name, nameof(name));
        (_name, Key, _enter, _exit, _update) = (name, key, enter, exit, update);
    }

    public StateMachine? StateMachine { get; private set; }

    /// <summary>The state's position in its state machine.</summary>
    public int Index { get; private set; }

    public bool IsEntered { get; private set; }

    /// <summary>The number of seconds until the next state begins, or 0 if the state doesn't change automatically.</summary>
    public float AutoChangeToNextState { get; set; }

    public override string GetName() => _name;

    public void AddTrigger(Trigger trigger)
    {
        ArgumentNullException.ThrowIfNull(trigger);
        (_triggers ??= new()).AddTrigger(trigger);
    }

    public void AddController(Controller controller)
    {
        ArgumentNullException.ThrowIfNull(controller);
        _controllers.Add(controller);
    }

    public void AddStateMachine(StateMachine stateMachine)
    {
        ArgumentNullException.ThrowIfNull(stateMachine);
        _stateMachines.Add(stateMachine);
    }

    public Trigger? GetTrigger(string? name) => _triggers?.GetTrigger(name);

    public void Enter(FunctionContext ctx)
    {
        if (IsEntered) return;
        IsEntered = true;
        MarkAccess("State entered : " + _name);
        if (AutoChangeToNextState > 0)
            StateMachine?.ChangeStateDelayed(ctx, StateMachine.GetStateByIndex(Index + 1), AutoChangeToNextState);
        _enter?.Invoke(ctx);
        WhileEntered(_stateMachines, machine => machine.Enter(ctx));
        WhileEntered(_controllers, controller => controller.Enter(ctx));
    }

    public void Exit(FunctionContext ctx)
    {
        if (!IsEntered) return;
        IsEntered = false;
        _exit?.Invoke(ctx);
        foreach (var machine in _stateMachines) machine.Exit(ctx);
        foreach (var controller in _controllers) controller.Exit(ctx);
    }

    public void Update(FunctionContext ctx)
    {
        if (!IsEntered) return;
        _update?.Invoke(ctx);
        WhileEntered(_stateMachines, machine => machine.Update(ctx));
        WhileEntered(_controllers, controller => controller.Update(ctx));
    }

    public void DoAction(FunctionContext ctx)
    {
        if (!IsEntered) return;
        _triggers?.DoAction(ctx);
        WhileEntered(_stateMachines, machine => machine.DoAction(ctx));
        WhileEntered(_controllers, controller => controller.DoAction(ctx));
    }

    // Each part can change the state. After that, the remaining parts must not be called.
    void WhileEntered<T>(List<T> parts, Action<T> act)
    {
        foreach (var part in parts)
            if (IsEntered) act(part);
    }

    internal void Join(StateMachine machine, int index)
    {
        if (StateMachine != null) throw new ArgumentException($"{_name} belongs to a machine already.");
        (StateMachine, Index) = (machine, index);
    }
}
