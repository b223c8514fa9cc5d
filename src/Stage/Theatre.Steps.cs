using Stage.Hosting;

namespace Stage;

partial class Theatre
{
    /// <summary>The length of a step in seconds.</summary>
    public const float StepTime = 1f / 60;

    // After a long pause, the game continues where it was. It doesn't run all the missed steps at once.
    const int MaxStepsPerFrame = 30;

    readonly List<Component> _starting = [];
    readonly List<Component> _updating = [];
    readonly List<IArranged> _disordered = [];
    readonly PriorityQueue<IArranged, int> _arranging = new();
    double _pending;
    bool _isSorted = true;
    bool _isStepping;

    /// <summary>Raised in each step after all updates and motions.</summary>
    public event Action? Stepped;

    /// <summary>The user's input, which is added by the host.</summary>
    public InputQueue Input { get; } = new();

    public Pointer Pointer { get; }
    public Keyboard Keyboard { get; } = new();

    /// <summary>The speed of the game, with 1 as the normal speed. Fast replays use 2 and 4.</summary>
    public float TimeFactor { get; set => field = Math.Clamp(value, 0.2f, MaxStepsPerFrame); } = 1;

    /// <summary>The number of steps since the start.</summary>
    public long StepCount { get; private set; }

    /// <summary>The seconds of game time since the start.</summary>
    public double Time => StepCount / 60.0;

    /// <summary>Runs all steps that are due. The host calls this once per frame.</summary>
    public void Advance(double elapsedSeconds)
    {
        _pending = Math.Min(_pending + elapsedSeconds * TimeFactor * 60, MaxStepsPerFrame);
        // Each frame should run a step, even though a frame of a 60 Hz display is sometimes slightly shorter than a step.
        for (; _pending >= 0.999; _pending--)
            Step();
        _pending = Math.Max(0, _pending);
    }

    /// <summary>Runs steps immediately, without waiting for their time.</summary>
    public void Step(int count = 1)
    {
        if (_isStepping) throw new InvalidOperationException("A step can't run within a step.");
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

    /// <summary>Runs all steps of a period of game time immediately.</summary>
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
        if (Stepped is { } stepped) Guard(stepped, Root);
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

    // If a component creates or activates others when it starts, they start in the same step.
    void RunStarts()
    {
        for (var next = 0; next < _starting.Count;)
        {
            _starting.Sort(next, _starting.Count - next, _byCreation);
            for (var end = _starting.Count; next < end; next++)
                _starting[next].RunStart();
        }
        _starting.Clear();
        if (!_isSorted) _updating.Sort(_byCreation);
        _isSorted = true;
    }

    void RunUpdates()
    {
        for (int i = 0, count = _updating.Count; i < count; i++)
        {
            var component = _updating[i];
            if (!component.IsRunning) continue;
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

    static readonly Comparer<Component> _byCreation = Comparer<Component>.Create(static (a, b) => a.Id.CompareTo(b.Id));

    internal void QueueArrange(IArranged node) => _disordered.Add(node);

    /// <summary>
    /// Calculates the sizes of changed texts, and the positions in changed rows, columns and grids. This happens in
    /// each step, but you can call it to read new positions earlier.
    /// </summary>
    public void Arrange()
    {
        // The innermost nodes come first, because the size of a row, column or grid depends on its children. This way, each
        // node is only arranged once. If its size changes, the row, column or grid around it is added to the list.
        while (true)
        {
            foreach (var changed in _disordered)
                _arranging.Enqueue(changed, -changed.Object.Depth);
            _disordered.Clear();
            if (!_arranging.TryDequeue(out var innermost, out _)) return;
            innermost.Arrange();
        }
    }
}
