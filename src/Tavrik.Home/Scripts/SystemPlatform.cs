/*
 * Offers static functions that change, query and enable states, triggers and controllers. Those
 * that change the state call the state machine directly and write a message only if it returns
 * true. The others pass their arguments on to ControllerPlatform unchanged. The class keeps no
 * data of its own, so the functions can be called in any order.
 */
using Halvex.Controlling;

namespace Halvex.Extensions;

/// <summary>The functions of <see cref="ControllerPlatform"/> for tools. They write to the console instead of the game's log.</summary>
public static class SystemPlatform
{
    /// <summary>
    /// The machine is found through the state itself. If the state is null or belongs to no
    /// machine, the condition compares null with true, which is false, so nothing happens and
    /// nothing is written.
    /// </summary>
    public static void ChangeState(FunctionContext ctx, State? state)
    {
        if (state?.StateMachine?.ChangeState(ctx, state) == true) Log.Write("Changing to state : " + state.GetName());
    }

    /// <summary>
    /// The message is written as soon as the machine accepts the request, and names the requested
    /// state.
    /// </summary>
    public static void ChangeStateDelayed(FunctionContext ctx, State? state, float delay)
    {
        if (state?.StateMachine?.ChangeStateDelayed(ctx, state, delay) == true)
            Log.Write("Changing to state delayed : " + state.GetName());
    }

    public static void ChangeToNextState(FunctionContext ctx, StateMachine? stateMachine)
    {
        // The name is read after the call, so it is that of the machine's current state once the
        // change has been accepted.
        if (stateMachine?.ChangeToNextState(ctx) == true)
            Log.Write("Changing to next state : " + stateMachine.CurrentState?.GetName());
    }

    /// <summary>
    /// Unlike the version without delay, the message names no state, as the target isn't known
    /// here.
    /// </summary>
    public static void ChangeToNextStateDelayed(FunctionContext ctx, StateMachine? stateMachine, float delay)
    {
        if (stateMachine?.ChangeToNextStateDelayed(ctx, delay) == true) Log.Write("Changing to next state delayed.");
    }

    public static void ChangeToPrevisouState(FunctionContext ctx, StateMachine? stateMachine)
    {
        // As above, CurrentState is read only after the machine has returned true.
        if (stateMachine?.ChangeToPreviousState(ctx) == true)
            Log.Write("Changing to previous state : " + stateMachine.CurrentState?.GetName());
    }

    public static void ChangeToPrevisouStateDelayed(FunctionContext ctx, StateMachine? stateMachine, float delay)
    {
        if (stateMachine?.ChangeToPreviousStateDelayed(ctx, delay) == true) Log.Write("Changing to previous state delayed.");
    }

    /// <summary>
    /// From here on, ControllerPlatform decides how null, an unknown name or an index out of range
    /// is treated, as nothing is checked before the call.
    /// </summary>
    public static void ResetState(FunctionContext ctx, StateMachine? stateMachine) => ControllerPlatform.ResetState(ctx, stateMachine);
    public static int GetStateIndex(FunctionContext ctx, State? state) => ControllerPlatform.GetStateIndex(ctx, state);
    public static string? GetStateName(FunctionContext ctx, State? state) => ControllerPlatform.GetStateName(ctx, state);
    public static bool GetStateEntered(FunctionContext ctx, State? state) => ControllerPlatform.GetStateEntered(ctx, state);

    public static State? GetStateByIndex(FunctionContext ctx, StateMachine? stateMachine, int index) =>
        ControllerPlatform.GetStateByIndex(ctx, stateMachine, index);

    public static State? GetStateByName(FunctionContext ctx, StateMachine? stateMachine, string? name) =>
        ControllerPlatform.GetStateByName(ctx, stateMachine, name);

    public static void SetTriggerEnabled(FunctionContext ctx, Trigger trigger, bool enabled) =>
        ControllerPlatform.SetTriggerEnabled(ctx, trigger, enabled);

    public static bool GetTriggerEnabled(FunctionContext ctx, Trigger trigger) => ControllerPlatform.GetTriggerEnabled(ctx, trigger);

    public static void SetControllerEnabled(FunctionContext ctx, Controller controller, bool enabled) =>
        ControllerPlatform.SetControllerEnabled(ctx, controller, enabled);

    public static bool GetControllerEnabled(FunctionContext ctx, Controller controller) =>
        ControllerPlatform.GetControllerEnabled(ctx, controller);
}
