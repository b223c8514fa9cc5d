using System.Runtime.CompilerServices;

namespace Halvex.Vuz.VirtualDom;

partial class VuzTree
{
    /// <summary>
    /// Invokes an action without values. If a listener throws an exception, it is logged and the remaining listeners
    /// are still called.
    /// </summary>
    public void DoAction(VuzPath path) => DoAction(path, ActionArgument.Empty);

    // Has priority over the generic overloads, which would wrap the arguments a second time.
    [OverloadResolutionPriority(1)]
    public void DoAction(VuzPath path, ActionArguments arguments)
    {
        ArgumentNullException.ThrowIfNull(path);
        ArgumentNullException.ThrowIfNull(arguments);
        PathDoAction?.Invoke(this, new(path, arguments));
        GetListener(path)?.DispatchAction(arguments);
    }

    /// <summary>Invokes an action with values. It only reaches listeners for exactly the same types.</summary>
    public void DoAction<T>(VuzPath path, T arg) => DoAction(path, new ActionArgument<T>(arg));

    public void DoAction<T1, T2>(VuzPath path, T1 arg1, T2 arg2) => DoAction(path, new ActionArgument<T1, T2>(arg1, arg2));

    public void DoAction<T1, T2, T3>(VuzPath path, T1 arg1, T2 arg2, T3 arg3) =>
        DoAction(path, new ActionArgument<T1, T2, T3>(arg1, arg2, arg3));

    /// <summary>Queues the action for the main thread. Can be called from any thread.</summary>
    public void DoActionQueued(VuzPath path) => QueuedAction.Do(() => DoAction(path));
}
