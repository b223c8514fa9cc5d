namespace Halvex.Vuz;

/// <summary>A getter and a setter for a node whose value is stored outside the tree.</summary>
public abstract class ComputedData
{
    public abstract object? GetData();
    public abstract void SetData(object? value);
}

/// <summary>A typed getter and setter. Both are optional.</summary>
public sealed class ComputedData<T>(Func<T>? getter, Action<T>? setter) : ComputedData
{
    public override object? GetData() => getter == null ? null : getter();

    /// <summary>Passes the value to the setter. Values of other types are ignored.</summary>
    public override void SetData(object? value)
    {
        if (setter == null) return;
        if (value is T typed) setter(typed);
        else if (value == null && default(T) == null) setter(default!);
    }
}
