namespace Stage;

/// <summary>What a motion changes. Stopping an object's motions means its <see cref="Placement"/> unless something else is named.</summary>
[Flags]
public enum Channel
{
    Place = 1,
    Turn = 2,
    Size = 4,
    Placement = Place | Turn | Size,

    /// <summary>Colour of the object's picture or text, and its fading.</summary>
    Color = 8,
    Material = 16,

    /// <summary>Plain numbers and flights without a channel of their own.</summary>
    Value = 32,

    /// <summary>Delayed and repeated calls.</summary>
    Call = 64,
    All = ~0,
}

/// <summary>How a motion goes on when it is repeated.</summary>
public enum Repeat
{
    /// <summary>From the start again.</summary>
    Restart,

    /// <summary>Every other round backwards.</summary>
    BackAndForth,

    /// <summary>Each round from where the last one ended.</summary>
    AddUp,
}

/// <summary>
/// Something that goes on for a while on an object: a tween, a flight, a delayed call. It dies with its object. Its completion runs
/// exactly once when it ends by itself, hidden or not, and never when it is stopped.
/// </summary>
public sealed class Motion
{
    readonly Driver _driver;
    Ease _ease = Stage.Ease.OutQuad;
    Repeat _repeat;
    float _delay;
    float _seconds;
    int _rounds = 1;
    Action? _started, _done, _lost;
    bool _hasBegun;
    bool _isFinishing;

    internal Motion(SceneObject owner, Channel channel, float seconds, Driver driver)
    {
        Owner = owner;
        Channel = channel;
        _seconds = MathF.Max(0, seconds);
        _driver = driver;
        owner.Theatre.Motions.Add(this);
    }

    public bool IsRunning { get; private set; } = true;

    internal SceneObject Owner { get; }
    internal Channel Channel { get; }
    internal long Id { get; set; }
    internal long CreatedAt { get; set; }

    /// <summary>When it ended, in steps: the order of completions.</summary>
    internal double Due { get; private set; }

    double BeginsAt => CreatedAt + _delay * 60.0;

    /// <summary>Waits first; where it starts from is read when the wait is over.</summary>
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

    /// <summary>Goes on for a number of rounds, or without end.</summary>
    public Motion Loop(int rounds = 0, Repeat repeat = Repeat.Restart)
    {
        _rounds = Math.Max(0, rounds);
        _repeat = repeat;
        return this;
    }

    /// <summary>Called when it begins, after the delay.</summary>
    public Motion OnBegin(Action action)
    {
        _started += action;
        return this;
    }

    /// <summary>Called once when it has ended by itself or was completed.</summary>
    public Motion Then(Action action)
    {
        _done += action;
        return this;
    }

    /// <summary>Called once when it is stopped or its object is destroyed, so that <see cref="Then"/> will never come.</summary>
    public Motion OnLost(Action action)
    {
        _lost += action;
        return this;
    }

    /// <summary>
    /// Ends it where it is, or at its end with its completion. A motion without end has nothing to complete: it just stops.
    /// </summary>
    public void Stop(bool complete = false)
    {
        if (!IsRunning)
            return;
        complete &= !Owner.IsDestroyed;
        if (complete && !_isFinishing)
        {
            Begin();
            if (!IsRunning)
                return;
            complete = _rounds > 0 && _driver.HasEnd;
            if (complete)
                Show(_rounds);
        }
        End(complete);
    }

    /// <summary>Moves on to the given step; true when it has come to its end.</summary>
    internal bool Advance(long step)
    {
        var elapsed = step - BeginsAt;
        if (elapsed < -Tolerance)
            return false;
        Begin();
        if (!IsRunning)
            return false;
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
        Show(elapsed / Math.Max(1, length));
        return false;
    }

    internal void Finish()
    {
        if (IsRunning)
            End(true);
    }

    // Steps are whole, but 0.3 s are 18.000000x of them.
    const double Tolerance = 0.001;

    void Begin()
    {
        if (_hasBegun)
            return;
        _hasBegun = true;
        _driver.Begin(Owner);
        if (_started is not null)
            Owner.Theatre.Guard(_started, Owner);
    }

    void Show(double progress)
    {
        var round = Math.Floor(progress);
        if (_rounds > 0 && round >= _rounds)
            round = _rounds - 1;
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
        if (last is not null)
            Owner.Theatre.Guard(last, Owner);
    }
}

/// <summary>What a motion does with its object in each step.</summary>
abstract class Driver
{
    /// <summary>A flight decides itself when it is over.</summary>
    public virtual bool IsFlight => false;

    /// <summary>Whether it can be shown at its end before its time.</summary>
    public virtual bool HasEnd => true;

    public virtual void Begin(SceneObject owner) { }

    public virtual void Show(SceneObject owner, float value, float time) { }

    public virtual bool Step(SceneObject owner) => true;

    public virtual void End(SceneObject owner) { }
}
