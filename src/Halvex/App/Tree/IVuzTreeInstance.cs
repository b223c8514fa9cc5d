namespace Halvex.Vuz.VirtualDom;

/// <summary>Names a path of a tree at which there are values of type T.</summary>
public interface IVuzTreeInstance<out T>
{
    VuzTree Tree { get; }
    VuzPath Path { get; }
}

/// <summary>A value at a path.</summary>
public interface IVuzProperty<T> : IVuzTreeInstance<T>
{
    T Value { get; set; }

    /// <summary>Writes the value in the next step; may be called from any thread.</summary>
    void SetValueQueued(T value);
}
