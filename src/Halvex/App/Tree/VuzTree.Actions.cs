using System.Runtime.CompilerServices;

namespace Halvex.Vuz.VirtualDom;

partial class VuzTree
{
    /// <summary>Tells the listeners of the path that take no values. One that throws is logged, the others run.</summary>
    public void DoAction(VuzPath path) => DoAction(path, ActionArgument.Empty);

    // Preferred, or arguments that are packed already would be packed once more.
    [OverloadResolutionPriority(1)]
    public void DoAction(VuzPath path, ActionArguments arguments)
    {
        ArgumentNullException.ThrowIfNull(path);
        ArgumentNullException.ThrowIfNull(arguments);
        PathDoAction?.Invoke(this, new(path, arguments));
        GetListener(path)?.DispatchAction(arguments);
    }

    /// <summary>Tells the listeners of the path that take exactly these types.</summary>
    public void DoAction<T>(VuzPath path, T arg) => DoAction(path, new ActionArgument<T>(arg));

    public void DoAction<T1, T2>(VuzPath path, T1 arg1, T2 arg2) => DoAction(path, new ActionArgument<T1, T2>(arg1, arg2));

    public void DoAction<T1, T2, T3>(VuzPath path, T1 arg1, T2 arg2, T3 arg3) =>
        DoAction(path, new ActionArgument<T1, T2, T3>(arg1, arg2, arg3));

    /// <summary>Does the action in the next step; may be called from any thread.</summary>
    public void DoActionQueued(VuzPath path) => QueuedAction.Do(() => DoAction(path));
}
