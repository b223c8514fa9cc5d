namespace Halvex.Controlling;

public interface IController
{
    void Start(FunctionContext ctx);
    void Stop(FunctionContext ctx);
    void Enter(FunctionContext ctx);
    void Exit(FunctionContext ctx);
    void Update(FunctionContext ctx);
    void DoAction(FunctionContext ctx);
}

/// <summary>The base class of script controllers, which react to everything that happens in the game.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public abstract class Controller : ResourceObject, IController
{
    /// <summary>Whether the controller is enabled. It also receives events while it is disabled, so it has to check this itself.</summary>
    public bool IsEnabled
    {
        get;
        set
        {
            field = value;
            OnEnabledChanged();
        }
    } = true;

    public virtual void Start(FunctionContext ctx) { }
    public virtual void Stop(FunctionContext ctx) { }
    public virtual void Enter(FunctionContext ctx) { }
    public virtual void Exit(FunctionContext ctx) { }

    /// <summary>Called in each step.</summary>
    public virtual void Update(FunctionContext ctx) { }

    /// <summary>Called for every event. The context's event key says what has happened.</summary>
    public virtual void DoAction(FunctionContext ctx) { }

    public virtual Controller? GetController(string name) => null;
    public virtual Trigger? GetTrigger(string name) => null;
    public virtual StateMachine? GetStateMachine(string name) => null;
    public virtual State? GetState(string name) => null;

    public void SetTriggerEnabled(string name, bool enabled)
    {
        if (GetTrigger(name) is { } trigger) trigger.IsEnabled = enabled;
    }

    public bool GetTriggerEnabled(string name) => GetTrigger(name)?.IsEnabled == true;

    protected virtual void OnEnabledChanged() { }
}
