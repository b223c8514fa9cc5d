using Stage.Hosting;

namespace Stage;

partial class Theatre
{
    /// <summary>Length of a step in seconds.</summary>
    public const float StepTime = 1f / 60;

    // After a long pause the game goes on where it stood instead of racing to catch up.
    const int MostStepsPerFrame = 30;

    readonly List<Component> _starting = [];
    readonly List<Component> _updating = [];
    readonly List<IArranged> _disordered = [];
    double _pending;
    bool _isSorted = true;
    bool _isStepping;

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
        _pending = Math.Min(_pending + elapsedSeconds * TimeFactor * 60, MostStepsPerFrame);
        // A frame of a 60 Hz display is a hair shorter or longer than a step.
        for (; _pending >= 0.999; _pending--)
            Step();
        _pending = Math.Max(0, _pending);
    }

    /// <summary>Runs steps at once, as fast as the machine can.</summary>
    public void Step(int count = 1)
    {
        if (_isStepping)
            throw new InvalidOperationException("A step can't run within a step.");
        _current = this;
        _isStepping = true;
        try
        {
            for (; count > 0; count--)
                RunStep();
        }
        finally
        {
            _isStepping = false;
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
        _updating.RemoveAll(static c => c.IsDestroyed);
        Arrange();
        Sounds.Step();
        SavePreferences();
    }

    internal void QueueStart(Component component) => _starting.Add(component);

    internal void AddUpdating(Component component)
    {
        _isSorted &= _updating.Count == 0 || _updating[^1].Id < component.Id;
        _updating.Add(component);
    }

    // Starting one may switch on or create others: they start in this step too.
    void RunStarts()
    {
        for (var next = 0; next < _starting.Count;)
        {
            _starting.Sort(next, _starting.Count - next, ByCreation);
            for (var end = _starting.Count; next < end; next++)
                _starting[next].RunStart();
        }
        _starting.Clear();
        if (!_isSorted)
            _updating.Sort(ByCreation);
        _isSorted = true;
    }

    void RunUpdates()
    {
        for (int i = 0, count = _updating.Count; i < count; i++)
        {
            var component = _updating[i];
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

    internal void QueueArrange(IArranged node) => _disordered.Add(node);

    /// <summary>
    /// Measures changed texts and brings changed rows, columns and grids into order. Each step does it; call it to read places at once.
    /// </summary>
    public void Arrange()
    {
        // Inner ones are queued last and arranged first, since the outer ones ask for their size.
        while (_disordered.Count > 0)
        {
            var node = _disordered[^1];
            _disordered.RemoveAt(_disordered.Count - 1);
            node.Arrange();
        }
    }
}
