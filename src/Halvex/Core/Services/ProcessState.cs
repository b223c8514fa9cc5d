namespace Halvex;

/// <summary>
/// Resets all process-wide state, for tests: store, factories, resolvers and device start empty,
/// registered types stay. Code with process-wide state of its own registers its reset here.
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

/// <summary>A value kept for the whole process until the reset, such as a cache in a static field.</summary>
public sealed class ProcessValue<T>
{
    public ProcessValue() => ProcessState.OnReset(() => Value = default);

    public T? Value { get; set; }
}
