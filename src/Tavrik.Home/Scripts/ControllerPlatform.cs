/*
 * Offers scripts a set of static functions that pass their calls on to states, state machines,
 * triggers and controllers. The functions that change a state write a log entry only if the state
 * machine reports success. The context is handed on where a state changes or is reset; the plain
 * queries and switches don't use it. ControllerPlatformFormatter makes the class known to the
 * script system once per process.
 */
using Halvex.Controlling;

namespace Halvex.Extensions;

/// <summary>
/// Functions with which scripts control states, triggers and controllers. If a state or a state machine is null, they do nothing.
/// </summary>
public static class ControllerPlatform
{
    public static void ChangeState(FunctionContext ctx, State? state)
    {
        // Comparing with true covers three cases at once: no state, a state without a machine, and
        // a change that the machine refuses. None of them is logged.
        if (state?.StateMachine?.ChangeState(ctx, state) == true) LogState("change to state", state);
    }

    public static void ChangeStateDelayed(FunctionContext ctx, State? state, float delay)
    {
        // Logged when the change is requested, not when the delay is over.
        if (state?.StateMachine?.ChangeStateDelayed(ctx, state, delay) == true) LogState("change to state delayed", state);
    }

    public static void ChangeToNextState(FunctionContext ctx, StateMachine? stateMachine)
    {
        // CurrentState is read after the change, so the log names the state that was entered.
        if (stateMachine?.ChangeToNextState(ctx) == true) LogState("change to next state", stateMachine.CurrentState);
    }

    public static void ChangeToNextStateDelayed(FunctionContext ctx, StateMachine? stateMachine, float delay)
    {
        // The current state may still be the old one during the delay, so the log takes the
        // target.
        if (stateMachine?.ChangeToNextStateDelayed(ctx, delay) == true)
            LogState("change to next state delayed", stateMachine.TargetState);
    }

    // The next two names can't be corrected, because scripts use them.
    public static void ChangeToPrevisouState(FunctionContext ctx, StateMachine? stateMachine)
    {
        if (stateMachine?.ChangeToPreviousState(ctx) == true) LogState("change to previous state", stateMachine.CurrentState);
    }

    public static void ChangeToPrevisouStateDelayed(FunctionContext ctx, StateMachine? stateMachine, float delay)
    {
        if (stateMachine?.ChangeToPreviousStateDelayed(ctx, delay) == true)
            LogState("change to previous state delayed", stateMachine.TargetState);
    }

    public static void ResetState(FunctionContext ctx, StateMachine? stateMachine) => stateMachine?.ResetState(ctx);

    /// <summary>
    /// A missing state gives -1, which can't be mistaken for the first index.
    /// </summary>
    public static int GetStateIndex(FunctionContext ctx, State? state) => state?.Index ?? -1;
    public static string? GetStateName(FunctionContext ctx, State? state) => state?.GetName();
    public static bool GetStateEntered(FunctionContext ctx, State? state) => state?.IsEntered == true;

    public static State? GetStateByIndex(FunctionContext ctx, StateMachine? stateMachine, int index) =>
        stateMachine?.GetStateByIndex(index);

    public static State? GetStateByName(FunctionContext ctx, StateMachine? stateMachine, string? name) =>
        stateMachine?.GetStateByName(name);

    /// <summary>
    /// Unlike the functions for states, this one and the three after it need an existing object:
    /// null throws an exception.
    /// </summary>
    public static void SetTriggerEnabled(FunctionContext ctx, Trigger trigger, bool enabled) => trigger.IsEnabled = enabled;
    public static bool GetTriggerEnabled(FunctionContext ctx, Trigger trigger) => trigger.IsEnabled;
    public static void SetControllerEnabled(FunctionContext ctx, Controller controller, bool enabled) => controller.IsEnabled = enabled;
    public static bool GetControllerEnabled(FunctionContext ctx, Controller controller) => controller.IsEnabled;

    static void LogState(string what, State? state) => Logs.LogDebug($" {what} : {state?.GetName()}");
}

/// <summary>Registers <see cref="ControllerPlatform"/>, so that scripts find it by its name.</summary>
public sealed class ControllerPlatformFormatter : IInitialize
{
    static bool _init;

    /// <summary>
    /// Creating an instance is enough to register the class, and the flag lets further instances
    /// pass without registering it twice.
    /// </summary>
    public ControllerPlatformFormatter() => Initialize();

    public static void Initialize()
    {
        if (_init) return;
        _init = true;
        // Registered under the full name with its namespace, so renaming or moving the class
        // changes the name that scripts have to use.
        ObjectType.RegisterFamily(new("bb93301e-fc10-43f3-96ff-9f72910fda65", typeof(ControllerPlatform).FullName));
        ObjectType.RegisterClassType(typeof(ControllerPlatform));
    }
}
