namespace Halvex;

/// <summary>
/// Resets the state of the whole process for tests: the data store, its factories and the device. Registered types are
/// kept. Classes with static state of their own have to register a reset with <see cref="OnReset"/>.
/// </summary>
public static class ProcessState
{
    static readonly List<Action> _resets = [];

    public static void OnReset(Action reset)
    {
        lock (_resets) _resets.Add(reset);
    }

    public static void Reset()
    {
        Action[] resets;
        lock (_resets) resets = [.. _resets];
        // In reverse order, since later state can depend on earlier state.
        foreach (var reset in resets.Reverse()) reset();
        DataStorage.Reset();
        Environment.Reset();
    }
}

/// <summary>A static value that a reset clears, for example a cache.</summary>
public sealed class ResettableValue<T>
{
    public ResettableValue() => ProcessState.OnReset(() => Value = default);

    public T? Value { get; set; }
}
