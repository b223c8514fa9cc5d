/*
 * Adapts typed callbacks to the untyped Invoke that a listener set calls for every value and
 * action at its path. DoAction wraps the values in an argument object, and the listener whose type
 * arguments match unwraps them for its callback. Anything else is dropped silently.
 */
namespace Halvex.Vuz.VirtualDom;

/// <summary>Receives actions without values.</summary>
sealed class VuzNodeActionListener(Action callback) : VuzNodeListener
{
    /// <summary>
    /// A null callback throws here, before the tree creates a listener set for the path.
    /// </summary>
    readonly Action _callBack = callback ?? throw new ArgumentNullException(nameof(callback));

    internal override Delegate Callback => _callBack;

    internal override void Invoke(object? received)
    {
        // ActionArgument isn't a base of the generic variants, so actions with values don't match.
        if (received is ActionArgument) _callBack();
    }
}

/// <summary>Receives actions with one value of exactly this type.</summary>
sealed class VuzNodeActionListener<T>(Action<T> callback) : VuzNodeListener
{
    readonly Action<T> _callBack = callback ?? throw new ArgumentNullException(nameof(callback));

    internal override Delegate Callback => _callBack;

    internal override void Invoke(object? received)
    {
        // DoAction(path, 5) sends ActionArgument<int>, which an Action<long> or Action<object>
        // listener ignores. A null value still arrives, because the wrapper is tested.
        if (received is ActionArgument<T> a) _callBack(a.Arg1);
    }
}

/// <summary>Receives actions with two values of exactly these types.</summary>
sealed class VuzNodeActionListener<T1, T2>(Action<T1, T2> callback) : VuzNodeListener
{
    readonly Action<T1, T2> _callBack = callback ?? throw new ArgumentNullException(nameof(callback));

    internal override Delegate Callback => _callBack;

    internal override void Invoke(object? received)
    {
        if (received is ActionArgument<T1, T2> a) _callBack(a.Arg1, a.Arg2);
    }
}

/// <summary>Receives actions with three values of exactly these types.</summary>
sealed class VuzNodeActionListener<T1, T2, T3>(Action<T1, T2, T3> callback) : VuzNodeListener
{
    readonly Action<T1, T2, T3> _callBack = callback ?? throw new ArgumentNullException(nameof(callback));

    internal override Delegate Callback => _callBack;

    internal override void Invoke(object? received)
    {
        // Type order counts too: (int, string, bool) doesn't match (string, int, bool).
        if (received is ActionArgument<T1, T2, T3> a) _callBack(a.Arg1, a.Arg2, a.Arg3);
    }
}
