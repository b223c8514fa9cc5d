namespace Halvex.Vuz;

/// <summary>Lets a node of the tree show a value that lives elsewhere.</summary>
public abstract class ComputedData
{
    public abstract object? GetData();
    public abstract void SetData(object? value);
}

/// <summary>A getter and a setter; either may be left out.</summary>
public sealed class ComputedData<T>(Func<T>? getter, Action<T>? setter) : ComputedData
{
    public override object? GetData() => getter == null ? null : getter();

    /// <summary>Hands the value to the setter; one of another type is ignored.</summary>
    public override void SetData(object? value)
    {
        if (setter == null) return;
        if (value is T typed) setter(typed);
        else if (value == null && default(T) == null) setter(default!);
    }
}
