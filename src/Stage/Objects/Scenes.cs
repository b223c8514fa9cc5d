namespace Stage;

/// <summary>The scenes by name. Changing them destroys the old one completely before the new one is built, within one step.</summary>
public sealed class Scenes(Theatre theatre)
{
    readonly Dictionary<string, Action> builders = new(StringComparer.Ordinal);
    string? next;

    public string? Current { get; private set; }
    public IReadOnlyCollection<string> Names => builders.Keys;

    /// <summary>Makes a scene known: a function that puts its objects on the stage.</summary>
    public void Add(string name, Action build) => builders[name] = build;

    /// <summary>Changes to a scene in this step when it comes from a click, otherwise in the next.</summary>
    public void Load(string name)
    {
        if (!builders.ContainsKey(name))
            throw new ArgumentException($"There is no scene \"{name}\".", nameof(name));
        next = name;
    }

    internal void Step()
    {
        if (next is not { } name)
            return;
        next = null;
        foreach (var old in theatre.Root.Children)
            if (!old.OutlivesScenes)
                old.Destroy();
        Current = name;
        theatre.Guard(builders[name], theatre.Root);
    }
}
