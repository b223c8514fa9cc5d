namespace Halvex.Vuz.VirtualDom;

/// <summary>A path of a tree whose values have the type <typeparamref name="T"/>.</summary>
public interface IVuzTreeInstance<out T>
{
    VuzTree Tree { get; }
    VuzPath Path { get; }
}

/// <summary>A value at a path.</summary>
public interface IVuzProperty<T> : IVuzTreeInstance<T>
{
    T Value { get; set; }

    /// <summary>Queues the write for the main thread. Can be called from any thread.</summary>
    void SetValueQueued(T value);
}
