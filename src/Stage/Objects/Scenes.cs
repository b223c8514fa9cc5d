namespace Stage;

/// <summary>
/// The scenes by name. When the scene changes, the old one is destroyed completely before the new one is built, both in
/// the same step.
/// </summary>
public sealed class Scenes(Theatre theatre)
{
    readonly Dictionary<string, Action> _builders = new(StringComparer.Ordinal);
    string? _next;

    public string? Current { get; private set; }
    public IReadOnlyCollection<string> Names => _builders.Keys;

    /// <summary>Called with the exception when a scene can't be built. It can show something else instead.</summary>
    public Action<Exception> OnFailure { get; set; } = e => theatre.Report(e, theatre.Root);

    /// <summary>Adds a scene with the function that creates its objects.</summary>
    public void Add(string name, Action build) => _builders[name] = build;

    /// <summary>Changes the scene. A click changes it in the same step, everything else in the next.</summary>
    public void Load(string name)
    {
        if (!_builders.ContainsKey(name)) throw new ArgumentException($"There is no scene \"{name}\".", nameof(name));
        _next = name;
    }

    internal void Step()
    {
        if (_next is not { } name) return;
        _next = null;
        Clear();
        Current = name;
        try
        {
            _builders[name]();
        }
        catch (Exception e)
        {
            Clear();
            OnFailure(e);
        }
    }

    void Clear()
    {
        foreach (var old in theatre.Root.Children)
            if (!old.OutlivesScenes) old.Destroy();
    }
}
