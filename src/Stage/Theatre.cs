using Stage.Hosting;

namespace Stage;

/// <summary>
/// A running stage with its objects and its clock. A host or a test advances it and asks what to draw. Each theatre
/// belongs to a single thread, so that tests can run in parallel.
/// </summary>
public sealed partial class Theatre
{
    [ThreadStatic] static Theatre? _current;

    long _lastId;

    public Theatre(HostServices? services = null)
    {
        _current = this;
        Services = services ?? new();
        Motions = new(this);
        Root = new("Root", this);
        Root.RefreshActive();
        Scenes = new(this);
        Pointer = new(this);
        Sounds = new(Services);
    }

    /// <summary>The theatre that was last created or used on this thread.</summary>
    public static Theatre Current =>
        _current ?? throw new InvalidOperationException("There is no theatre on this thread yet: create one first.");

    public HostServices Services { get; }
    public PictureIndex Pictures => Services.Pictures;
    public Sounds Sounds { get; }
    public Camera Camera { get; } = new();
    public Scenes Scenes { get; }

    /// <summary>Random numbers for the look of the game. Everything that happens on the board has its own, seeded random numbers.</summary>
    public Random Random { get; } = new();

    /// <summary>Called for every exception in a callback. The step still continues with everything after it.</summary>
    public Action<Exception, string> OnError { get; set; } = Log.Error;

    /// <summary>The parent of all objects at the top of the tree.</summary>
    internal SceneObject Root { get; }
    internal Motions Motions { get; }

    /// <summary>Returns the first active object with a name, in the order of the tree.</summary>
    public SceneObject? Find(string name) => FindNamed(Root, name);

    /// <summary>Returns the first active component of a type, in the order of the tree.</summary>
    public T? Find<T>() where T : class => Root.FindBelow<T>();

    public List<T> FindAll<T>(bool alsoInactive = false) where T : class => Root.FindAll<T>(alsoInactive);

    internal long NextId() => ++_lastId;

    /// <summary>Runs a callback. If it fails, the exception is reported and everything else continues.</summary>
    internal void Guard(Action action, INode where)
    {
        foreach (var part in Delegate.EnumerateInvocationList(action))
        {
            try
            {
                part();
            }
            catch (Exception e)
            {
                Report(e, where);
            }
        }
    }

    internal void Report(Exception exception, INode where) =>
        OnError(exception, where is Component component
            ? $"{component.GetType().Name} of \"{component.Object.Name}\"" : $"\"{where.Object.Name}\"");

    static SceneObject? FindNamed(SceneObject above, string name)
    {
        foreach (var child in above.RawChildren)
        {
            if (!child.ActiveInTree) continue;
            if (child.Name == name) return child;
            if (FindNamed(child, name) is { } found) return found;
        }
        return null;
    }
}
