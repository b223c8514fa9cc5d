/*
 * Moves an object along a bent path to a fixed point or to another object, while its scale changes
 * to a goal scale. Start picks a control point and arms the flight, then each Update adds
 * Theatre.StepTime and pulls the object towards a target that slides from the control point to the
 * goal. The step in which time runs out puts the object on the goal and calls back. The base class
 * does the calculation, and the subclasses decide through GetPosition and SetPosition whether it
 * happens in local or world coordinates, for the object and a followed goal alike.
 */
namespace Tavrik.FxUpdates;

/// <summary>
/// A curved flight, which starts towards a random point near the start. It calls <c>landed</c> once when it has reached
/// its goal, or <c>lost</c> once if it is removed before.
/// </summary>
public abstract class CurvedFlight(Vector3 goal, SceneObject? goalObject, Vector3 goalOffset, float goalScale,
    float duration, float curvePower, Action? landed, Action? lost)
    : IFxUpdater
{
    /// <summary>
    /// The last known goal. With a goal object it begins as the zero vector and is refreshed in
    /// Update, so that object must still exist at the first Update.
    /// </summary>
    Vector3 _goal = goal;
    Vector2 _control;
    float _elapsed;
    /// <summary>
    /// True between Start and the end of the flight, so that landed and lost exclude each other.
    /// </summary>
    bool _running;

    /// <summary>The object to follow, if the goal can move.</summary>
    protected SceneObject? GoalObject { get; set; } = goalObject;

    protected abstract Vector3 GetPosition(SceneObject obj);
    protected abstract void SetPosition(SceneObject obj, Vector3 position);

    public void Start(SceneObject obj)
    {
        var (sin, cos) = MathF.SinCos(obj.Theatre.Random.NextSingle() * MathF.Tau);
        var start = GetPosition(obj);
        // The control point lies curvePower away from the start at a random angle. With a start of
        // (1, 2), a power of 3 and an angle of 0 it is (4, 2).
        _control = new(start.X + curvePower * cos, start.Y + curvePower * sin);
        _elapsed = 0;
        _running = true;
    }

    public void Update(SceneObject obj)
    {
        if (!_running) return;
        _elapsed += Theatre.StepTime;
        // Stores the position of the goal, in case the goal is destroyed.
        if (GoalObject.Exists()) _goal = GetPosition(GoalObject) + goalOffset;
        // A duration of zero or less lands in the first step and avoids the division.
        var t = duration <= 0 ? 1 : MathF.Min(_elapsed / duration, 1);
        var share = t * t;
        var way = Vector2.Lerp(_control, new(_goal.X, _goal.Y), share);
        // The step starts from the current position, not from the first one, so the movement adds
        // up over the steps. At half time share is 0.25: the target is a quarter of the way from
        // control point to goal, and the object covers a quarter of its distance to that target.
        SetPosition(obj, t >= 1 ? _goal : Vector3.Lerp(GetPosition(obj), new(way, _goal.Z), share));
        obj.Scale = t >= 1 ? new(goalScale) : Vector2.Lerp(obj.Scale, new(goalScale), t);
        if (t < 1) return;
        // Cleared before the callback, because landed may destroy the object, which leads to Stop
        // and would otherwise report the flight as lost too.
        _running = false;
        landed?.Invoke();
    }

    public void Stop(SceneObject obj)
    {
        if (!_running) return;
        _running = false;
        lost?.Invoke();
    }
}

/// <summary>Flies to a position in the space of the object's parent.</summary>
public sealed class CurvedGoalUpdater : CurvedFlight
{
    public CurvedGoalUpdater(Vector3 position, float scale, float duration, float curvePower, Action? callBack, Action? lost = null)
        : base(position, null, default, scale, duration, curvePower, callBack, lost) { }

    public CurvedGoalUpdater(float x, float y, float z, float scale, float duration,
        float curvePower, Action? callBack, Action? lost = null)
        : this(new Vector3(x, y, z), scale, duration, curvePower, callBack, lost) { }

    public CurvedGoalUpdater(SceneObject goalObject, Vector3 goalOffset, float scale, float duration,
        float curvePower, Action? callBack, Action? lost = null)
        : base(default, goalObject, goalOffset, scale, duration, curvePower, callBack, lost) { }

    /// <summary>
    /// A goal object's position is read in its own parent's space, so it must share that space with
    /// the flying object.
    /// </summary>
    protected override Vector3 GetPosition(SceneObject obj) => obj.Position;
    protected override void SetPosition(SceneObject obj, Vector3 position) => obj.Position = position;
}

/// <summary>Flies to a position in the world.</summary>
public sealed class GlobalCurvedGoalUpdater : CurvedFlight
{
    const float CurvePower = 3;

    public GlobalCurvedGoalUpdater(Vector3 position, float scale, float duration, Action? callBack, Action? lost = null)
        : base(position, null, default, scale, duration, CurvePower, callBack, lost) { }

    public GlobalCurvedGoalUpdater(float x, float y, float z, float scale, float duration, Action? callBack, Action? lost = null)
        : this(new Vector3(x, y, z), scale, duration, callBack, lost) { }

    public GlobalCurvedGoalUpdater(SceneObject goalObject, float scale, float duration, Action? callBack, Action? lost = null)
        : base(default, goalObject, default, scale, duration, CurvePower, callBack, lost) { }

    protected override Vector3 GetPosition(SceneObject obj) => obj.WorldPosition;
    protected override void SetPosition(SceneObject obj, Vector3 position) => obj.WorldPosition = position;
}

/// <summary>A flight whose goal can change while it is in the air.</summary>
public sealed class AdvGoalUpdater : CurvedFlight
{
    const float CurvePower = 3;

    public AdvGoalUpdater(Vector3 pos, float scale, float duration, Action? callBack, Action? lost = null)
        : base(pos, null, default, scale, duration, CurvePower, callBack, lost) { }

    public AdvGoalUpdater(SceneObject goalObject, float scale, float duration, Action? callBack, Action? lost = null)
        : base(default, goalObject, default, scale, duration, CurvePower, callBack, lost) { }

    /// <summary>
    /// Takes effect at the next Update. Elapsed time and control point stay, so the flight still
    /// ends at the planned moment.
    /// </summary>
    public void SetGoal(SceneObject goalObject) => GoalObject = goalObject;

    protected override Vector3 GetPosition(SceneObject obj) => obj.Position;
    protected override void SetPosition(SceneObject obj, Vector3 position) => obj.Position = position;
}
