namespace Stage;

/// <summary>
/// What a motion changes. <see cref="Tweens.StopMotions"/> only stops changes of the <see cref="Placement"/>, unless other
/// kinds are given.
/// </summary>
[Flags]
public enum MotionKinds
{
    Place = 1,
    Rotation = 2,
    Size = 4,
    Placement = Place | Rotation | Size,

    /// <summary>The colour of the object's graphic, and the transparency of the object.</summary>
    Color = 8,
    Material = 16,

    /// <summary>Numbers and flights that are controlled by a function.</summary>
    Value = 32,

    /// <summary>Delayed and repeated calls.</summary>
    Call = 64,
    All = ~0,
}

/// <summary>How the rounds of a motion follow each other.</summary>
public enum Repeat
{
    /// <summary>Each round begins at the start.</summary>
    Restart,

    /// <summary>Every second round runs backwards.</summary>
    BackAndForth,

    /// <summary>Each round begins where the last one has ended.</summary>
    AddUp,
}

/// <summary>
/// Something that happens to an object over time, such as a tween, a flight or a delayed call. It stops when the object
/// is destroyed. At its end, it calls the actions of <see cref="Then"/> exactly once, even if the object is inactive.
/// If it is stopped before, it doesn't call them.
/// </summary>
public sealed class Motion
{
    readonly Driver _driver;
    readonly float _seconds;
    Ease _ease = Stage.Ease.OutQuad;
    Repeat _repeat;
    float _delay;
    int _rounds = 1;
    Action? _started, _done, _lost;
    bool _hasBegun;
    bool _isFinishing;

    internal Motion(SceneObject owner, MotionKinds kind, float seconds, Driver driver)
    {
        Owner = owner;
        Kind = kind;
        _seconds = MathF.Max(0, seconds);
        _driver = driver;
        owner.Theatre.Motions.Add(this);
    }

    public bool IsRunning { get; private set; } = true;

    internal SceneObject Owner { get; }
    internal MotionKinds Kind { get; }
    internal long Id { get; set; }
    internal long CreatedAt { get; set; }

    /// <summary>The time at which the motion has ended, in steps. Completed motions call their actions in this order.</summary>
    internal double Due { get; private set; }

    double BeginsAt => CreatedAt + _delay * 60.0;

    /// <summary>Waits before the motion begins. The start value is read after the delay.</summary>
    public Motion Delay(float seconds)
    {
        _delay = seconds;
        return this;
    }

    public Motion Ease(Ease ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>Repeats the motion for a number of rounds, or endlessly if the number is 0.</summary>
    public Motion Loop(int rounds = 0, Repeat repeat = Repeat.Restart)
    {
        _rounds = Math.Max(0, rounds);
        _repeat = repeat;
        return this;
    }

    /// <summary>Adds an action that is called when the motion begins, after the delay.</summary>
    public Motion OnBegin(Action action)
    {
        _started += action;
        return this;
    }

    /// <summary>Adds an action that is called once when the motion has reached its end or was completed.</summary>
    public Motion Then(Action action)
    {
        _done += action;
        return this;
    }

    /// <summary>
    /// Adds an action that is called once if the motion is stopped or its object destroyed. <see cref="Then"/> isn't
    /// called in this case.
    /// </summary>
    public Motion OnStopped(Action action)
    {
        _lost += action;
        return this;
    }

    /// <summary>
    /// Stops the motion where it is, or completes it: the object jumps to the end and <see cref="Then"/> is called. An
    /// endless motion can't be completed, so it only stops.
    /// </summary>
    public void Stop(bool complete = false)
    {
        if (!IsRunning) return;
        complete &= !Owner.IsDestroyed;
        if (complete && !_isFinishing)
        {
            Begin();
            if (!IsRunning) return;
            complete = _rounds > 0 && _driver.HasEnd;
            if (complete) Show(_rounds);
        }
        End(complete);
    }

    /// <summary>Advances the motion to the given step. Returns whether it has reached its end.</summary>
    internal bool Advance(long step)
    {
        var elapsed = step - BeginsAt;
        if (elapsed < -Tolerance) return false;
        Begin();
        if (!IsRunning) return false;
        if (_driver.IsFlight)
        {
            Due = step;
            return _isFinishing = _driver.Step(Owner);
        }
        var length = _seconds * 60.0;
        if (_rounds > 0 && elapsed >= length * _rounds - Tolerance)
        {
            Due = BeginsAt + length * _rounds;
            Show(_rounds);
            return _isFinishing = true;
        }
        // Slightly before its start, the motion would show the end of the round before.
        Show(Math.Max(0, elapsed) / Math.Max(1, length));
        return false;
    }

    internal void Finish()
    {
        if (IsRunning) End(true);
    }

    // Steps are whole numbers, but 0.3 s are slightly more than 18 steps because of rounding.
    const double Tolerance = 0.001;

    void Begin()
    {
        if (_hasBegun) return;
        _hasBegun = true;
        _driver.Begin(Owner);
        if (_started != null) Owner.Theatre.Guard(_started, Owner);
    }

    void Show(double progress)
    {
        var round = Math.Floor(progress);
        if (_rounds > 0 && round >= _rounds) round = _rounds - 1;
        var t = (float)(progress - round);
        var value = _repeat switch
        {
            Repeat.BackAndForth when round % 2 == 1 => _ease.At(1 - t),
            Repeat.AddUp => (float)round + _ease.At(t),
            _ => _ease.At(t),
        };
        _driver.Show(Owner, value, t);
    }

    void End(bool complete)
    {
        IsRunning = false;
        Owner.Theatre.Motions.Ended(this);
        _driver.End(Owner);
        var last = complete ? _done : _lost;
        _started = _done = _lost = null;
        if (last != null) Owner.Theatre.Guard(last, Owner);
    }
}

/// <summary>Decides what a motion does with its object in each step.</summary>
abstract class Driver
{
    /// <summary>Whether the motion has no fixed time. It then decides in each step whether it has ended.</summary>
    public virtual bool IsFlight => false;

    /// <summary>Whether the end can be shown early, when the motion is completed.</summary>
    public virtual bool HasEnd => true;

    public virtual void Begin(SceneObject owner) { }

    public virtual void Show(SceneObject owner, float value, float time) { }

    public virtual bool Step(SceneObject owner) => true;

    public virtual void End(SceneObject owner) { }
}
