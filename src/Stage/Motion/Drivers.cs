namespace Stage;

/// <summary>Leads a value of up to four numbers from where it stands at the beginning to an end worked out from there.</summary>
sealed class ValueDriver<T>(T target, Func<T, Vector4> get, Action<T, Vector4> set, Func<Vector4, Vector4> end) : Driver
{
    Vector4 _from, _way;

    public override void Begin(SceneObject owner)
    {
        _from = get(target);
        _way = end(_from) - _from;
    }

    // The end is reached exactly, whatever rounding does on the way.
    public override void Show(SceneObject owner, float value, float time) => set(target, value == 1 ? _from + _way : _from + _way * value);
}

sealed class CallDriver : Driver;

/// <summary>Moves the object about its place, or about its turn, in swings that keep turning back.</summary>
sealed class ShakeDriver(float strength, float swings, float randomness, bool fades, bool turns) : Driver
{
    Vector2 _shown, _from, _to;
    int _swing = -1;
    float _angle;

    public override void Begin(SceneObject owner) => _angle = turns ? 0 : owner.Theatre.Random.NextSingle() * 360;

    public override void Show(SceneObject owner, float value, float time)
    {
        var progress = time * swings;
        if (time >= 1)
        {
            Put(owner, default);
            return;
        }
        // Another round of a loop begins.
        if (progress < _swing)
            _swing = -1;
        while (_swing < (int)progress)
        {
            _swing++;
            _from = _to;
            _angle += 180 + (owner.Theatre.Random.NextSingle() - 0.5f) * randomness;
            var reach = strength * (fades ? 1 - time : 1);
            var (sin, cos) = MathF.SinCos(_angle * (MathF.PI / 180));
            _to = new Vector2(cos, sin) * reach;
        }
        Put(owner, Vector2.Lerp(_from, _to, Ease.InOutQuad.At(progress - (int)progress)));
    }

    public override void End(SceneObject owner) => Put(owner, default);

    void Put(SceneObject owner, Vector2 next)
    {
        var change = next - _shown;
        _shown = next;
        owner.Sway(turns ? default : change, turns ? change.X : 0, 1);
    }
}

/// <summary>Swells and shrinks back.</summary>
sealed class PulseDriver(float strength) : Driver
{
    float _shown = 1;

    public override void Show(SceneObject owner, float value, float time) =>
        Put(owner, time >= 1 ? 1 : MathF.Max(0.01f, 1 + strength * MathF.Sin(time * MathF.PI)));

    public override void End(SceneObject owner) => Put(owner, 1);

    void Put(SceneObject owner, float next)
    {
        owner.Sway(default, 0, next / _shown);
        _shown = next;
    }
}

/// <summary>Asks a function in each step whether the object has landed.</summary>
sealed class FlightDriver(Func<SceneObject, float, bool> step) : Driver
{
    int _steps;

    public override bool IsFlight => true;
    public override bool HasEnd => false;

    public override bool Step(SceneObject owner) => step(owner, ++_steps * Theatre.StepTime);
}

/// <summary>Bends from its start to a goal that may itself be moving.</summary>
sealed class CurveDriver(INode? goalNode, Vector3 goal, float bend) : Driver
{
    Vector3 _from;
    Vector2 _control;

    public override void Begin(SceneObject owner)
    {
        _from = owner.WorldPosition;
        var (sin, cos) = MathF.SinCos(owner.Theatre.Random.NextSingle() * MathF.Tau);
        _control = new Vector2(_from.X, _from.Y) + new Vector2(cos, sin) * bend;
    }

    public override void Show(SceneObject owner, float value, float time)
    {
        // Last position of the goal, in case it is destroyed.
        if (goalNode.Exists())
            goal = goalNode.Object.WorldPosition;
        var start = new Vector2(_from.X, _from.Y);
        var end = new Vector2(goal.X, goal.Y);
        var place = Vector2.Lerp(Vector2.Lerp(start, _control, value), Vector2.Lerp(_control, end, value), value);
        owner.WorldPosition = new(place, _from.Z + (goal.Z - _from.Z) * value);
    }
}
