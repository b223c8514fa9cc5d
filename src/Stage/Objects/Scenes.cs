namespace Stage;

/// <summary>The scenes by name. Changing them destroys the old one completely before the new one is built, within one step.</summary>
public sealed class Scenes(Theatre theatre)
{
    readonly Dictionary<string, Action> _builders = new(StringComparer.Ordinal);
    string? _next;

    public string? Current { get; private set; }
    public IReadOnlyCollection<string> Names => _builders.Keys;

    /// <summary>Hears why a scene couldn't be built, and may put something in its place.</summary>
    public Action<Exception> OnFailure { get; set; } = e => theatre.Report(e, theatre.Root);

    /// <summary>Makes a scene known: a function that puts its objects on the stage.</summary>
    public void Add(string name, Action build) => _builders[name] = build;

    /// <summary>Changes to a scene in this step when it comes from a click, otherwise in the next.</summary>
    public void Load(string name)
    {
        if (!_builders.ContainsKey(name))
            throw new ArgumentException($"There is no scene \"{name}\".", nameof(name));
        _next = name;
    }

    internal void Step()
    {
        if (_next is not { } name)
            return;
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
            if (!old.OutlivesScenes)
                old.Destroy();
    }
}
