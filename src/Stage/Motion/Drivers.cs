namespace Stage;

/// <summary>Changes a value of up to four numbers. It starts from the current value, and the end is calculated from that.</summary>
sealed class ValueDriver<T>(T target, Func<T, Vector4> get, Action<T, Vector4> set, Func<Vector4, Vector4> end) : Driver
{
    Vector4 _from, _way;

    public override void Begin(SceneObject owner)
    {
        _from = get(target);
        _way = end(_from) - _from;
    }

    public override void Show(SceneObject owner, float value, float time) => set(target, value == 1 ? _from + _way : _from + _way * value);
}

sealed class CallDriver : Driver;

/// <summary>Shakes the position or the rotation of an object. Each swing goes roughly in the opposite direction of the last.</summary>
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
        // The next round of a loop has begun.
        if (progress < _swing) _swing = -1;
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

/// <summary>Enlarges an object and shrinks it back.</summary>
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

/// <summary>Calls a function in each step, which returns whether the object has arrived.</summary>
sealed class FlightDriver(Func<SceneObject, float, bool> step) : Driver
{
    int _steps;

    public override bool IsFlight => true;
    public override bool HasEnd => false;

    public override bool Step(SceneObject owner) => step(owner, ++_steps * Theatre.StepTime);
}

/// <summary>Moves an object along a curve to a goal, which can be moving itself.</summary>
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
        // Remembers the last position of the goal, in case it is destroyed.
        if (goalNode.Exists()) goal = goalNode.Object.WorldPosition;
        var start = new Vector2(_from.X, _from.Y);
        var end = new Vector2(goal.X, goal.Y);
        var place = Vector2.Lerp(Vector2.Lerp(start, _control, value), Vector2.Lerp(_control, end, value), value);
        owner.WorldPosition = new(place, _from.Z + (goal.Z - _from.Z) * value);
    }
}
