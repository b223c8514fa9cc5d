namespace Halvex;

/// <summary>
/// The one way back to a fresh process, for tests: store, factories, resolvers and device start from nothing,
/// registered types stay. Whoever keeps process-wide state of its own adds its reset here.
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
        // What came later builds on what was there before.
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
