using Stage.Hosting;

namespace Stage;

partial class Theatre
{
    /// <summary>Length of a step in seconds.</summary>
    public const float StepTime = 1f / 60;

    // After a long pause the game goes on where it stood instead of racing to catch up.
    const int MostStepsPerFrame = 30;

    readonly List<Component> starting = [];
    readonly List<Component> updating = [];
    readonly List<IArranged> disordered = [];
    double pending;
    bool isSorted = true;
    bool isStepping;

    /// <summary>Fires in each step after everything has moved.</summary>
    public event Action? Stepped;

    /// <summary>The host posts here what the user does.</summary>
    public InputQueue Input { get; } = new();

    public Pointer Pointer { get; }
    public Keyboard Keyboard { get; } = new();

    /// <summary>Steps of game time in a step of real time: 2 and 4 are the fast replays.</summary>
    public float TimeFactor { get; set => field = Math.Clamp(value, 0.2f, 4); } = 1;

    /// <summary>Steps since the start.</summary>
    public long StepCount { get; private set; }

    /// <summary>Seconds of game time since the start.</summary>
    public double Time => StepCount / 60.0;

    /// <summary>The host calls this once a frame: runs the steps that are due.</summary>
    public void Advance(double elapsedSeconds)
    {
        pending = Math.Min(pending + elapsedSeconds * TimeFactor * 60, MostStepsPerFrame);
        // A frame of a 60 Hz display is a hair shorter or longer than a step.
        for (; pending >= 0.999; pending--)
            Step();
        pending = Math.Max(0, pending);
    }

    /// <summary>Runs steps at once, as fast as the machine can.</summary>
    public void Step(int count = 1)
    {
        if (isStepping)
            throw new InvalidOperationException("A step can't run within a step.");
        current = this;
        isStepping = true;
        try
        {
            for (; count > 0; count--)
                RunStep();
        }
        finally
        {
            isStepping = false;
        }
    }

    /// <summary>Runs the steps of a stretch of game time.</summary>
    public void Run(double seconds) => Step((int)Math.Round(seconds * 60));

    void RunStep()
    {
        StepCount++;
        Arrange();
        Pointer.Step();
        Scenes.Step();
        RunStarts();
        RunUpdates();
        Motions.Step();
        if (Stepped is { } stepped)
            Guard(stepped, Root);
        updating.RemoveAll(static c => c.IsDestroyed);
        Arrange();
        Sounds.Step();
        SavePreferences();
    }

    internal void QueueStart(Component component) => starting.Add(component);

    internal void AddUpdating(Component component)
    {
        isSorted &= updating.Count == 0 || updating[^1].Id < component.Id;
        updating.Add(component);
    }

    // Starting one may switch on or create others: they start in this step too.
    void RunStarts()
    {
        for (var next = 0; next < starting.Count;)
        {
            starting.Sort(next, starting.Count - next, ByCreation);
            for (var end = starting.Count; next < end; next++)
                starting[next].RunStart();
        }
        starting.Clear();
        if (!isSorted)
            updating.Sort(ByCreation);
        isSorted = true;
    }

    void RunUpdates()
    {
        for (int i = 0, count = updating.Count; i < count; i++)
        {
            var component = updating[i];
            if (!component.IsRunning)
                continue;
            try
            {
                component.RunUpdate();
            }
            catch (Exception e)
            {
                Report(e, component);
            }
        }
    }

    static readonly Comparer<Component> ByCreation = Comparer<Component>.Create(static (a, b) => a.Id.CompareTo(b.Id));

    internal void QueueArrange(IArranged node) => disordered.Add(node);

    /// <summary>Measures changed texts and brings changed rows, columns and grids into order. Each step does it; call it to read places at once.</summary>
    public void Arrange()
    {
        // Inner ones are queued last and arranged first, since the outer ones ask for their size.
        while (disordered.Count > 0)
        {
            var node = disordered[^1];
            disordered.RemoveAt(disordered.Count - 1);
            node.Arrange();
        }
    }
}
