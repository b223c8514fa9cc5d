namespace Stage;

/// <summary>The scenes by name. Changing them destroys the old one completely before the new one is built, within one step.</summary>
public sealed class Scenes(Theatre theatre)
{
    readonly Dictionary<string, Action> _builders = new(StringComparer.Ordinal);
    string? _next;

    public string? Current { get; private set; }
    public IReadOnlyCollection<string> Names => _builders.Keys;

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
        foreach (var old in theatre.Root.Children)
            if (!old.OutlivesScenes)
                old.Destroy();
        Current = name;
        theatre.Guard(_builders[name], theatre.Root);
    }
}
