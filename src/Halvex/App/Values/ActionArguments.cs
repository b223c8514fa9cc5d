namespace Halvex.Vuz;

/// <summary>The values of an action. Only listeners for exactly the same types receive them.</summary>
public abstract class ActionArguments
{
    private protected ActionArguments() { }
}

/// <summary>The arguments of an action without values.</summary>
public sealed class ActionArgument : ActionArguments
{
    public static readonly ActionArgument Empty = new();

    ActionArgument() { }

    public override string ToString() => "()";
}

/// <summary>The arguments of an action with one value.</summary>
public sealed class ActionArgument<T1>(T1 arg1) : ActionArguments
{
    public T1 Arg1 { get; } = arg1;

    public override string ToString() => $"({Arg1})";
}

/// <summary>The arguments of an action with two values.</summary>
public sealed class ActionArgument<T1, T2>(T1 arg1, T2 arg2) : ActionArguments
{
    public T1 Arg1 { get; } = arg1;
    public T2 Arg2 { get; } = arg2;

    public override string ToString() => $"({Arg1}, {Arg2})";
}

/// <summary>The arguments of an action with three values.</summary>
public sealed class ActionArgument<T1, T2, T3>(T1 arg1, T2 arg2, T3 arg3) : ActionArguments
{
    public T1 Arg1 { get; } = arg1;
    public T2 Arg2 { get; } = arg2;
    public T3 Arg3 { get; } = arg3;

    public override string ToString() => $"({Arg1}, {Arg2}, {Arg3})";
}
