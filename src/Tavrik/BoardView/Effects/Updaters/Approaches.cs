/*
 * Moves or scales an object step by step towards a target. Approach does the timing, and its
 * subclasses decide which value is read and written. An updater serves one run on one object,
 * because the elapsed time is never reset and Start adds the object's position to a relative
 * target.
 */
namespace Tavrik.FxUpdates;

/// <summary>Moves an object to a target with growing speed, then keeps it there.</summary>
public abstract class Approach(float duration) : IFxUpdater
{
    float _elapsed;

    protected abstract Vector3 Target { get; }
    protected abstract Vector3 Read(SceneObject obj);
    protected abstract void Write(SceneObject obj, Vector3 value);

    public virtual void Start(SceneObject obj) { }

    public void Update(SceneObject obj)
    {
        // With a duration of 0 the target is written at once, and the division below isn't
        // reached.
        if (_elapsed < duration) _elapsed += Theatre.StepTime;
        // Starts from the current value, not the first one. From 0 to 100 in four steps this gives
        // 25, 62.5, 90.6 and 100. Afterwards each step writes the target again, which overrides
        // other movements.
        Write(obj, _elapsed >= duration ? Target : Vector3.Lerp(Read(obj), Target, _elapsed / duration));
    }

    public void Stop(SceneObject obj) { }
}

public sealed class MoveToUpdater(float x, float y, float z, float duration, bool relative) : Approach(duration)
{
    Vector3 _target = new(x, y, z);

    protected override Vector3 Target => _target;
    protected override Vector3 Read(SceneObject obj) => obj.Position;
    protected override void Write(SceneObject obj, Vector3 value) => obj.Position = value;

    public override void Start(SceneObject obj)
    {
        // The position is known only now, so the offset becomes a real target here.
        if (relative) _target += obj.Position;
    }
}

public sealed class GlobalMoveToUpdater(float x, float y, float z, float duration) : Approach(duration)
{
    protected override Vector3 Target { get; } = new(x, y, z);
    protected override Vector3 Read(SceneObject obj) => obj.WorldPosition;
    protected override void Write(SceneObject obj, Vector3 value) => obj.WorldPosition = value;
}

public sealed class ScaleToUpdater(float x, float y, float z, float duration) : Approach(duration)
{
    protected override Vector3 Target { get; } = new(x, y, z);
    /// <summary>
    /// Scale has two parts, so the 1 only fills the vector, and Write drops it.
    /// </summary>
    protected override Vector3 Read(SceneObject obj) => new(obj.Scale, 1);
    protected override void Write(SceneObject obj, Vector3 value) => obj.Scale = new(value.X, value.Y);
}

/// <summary>Keeps its object in place until removed.</summary>
public sealed class HoldPositionUpdater(float x, float y, float z, bool relative) : IFxUpdater
{
    Vector3 _target = new(x, y, z);

    /// <summary>
    /// An offset of 0 holds the object wherever it is at Start.
    /// </summary>
    public HoldPositionUpdater() : this(0, 0, 0, true) { }

    public void Start(SceneObject obj)
    {
        if (relative) _target += obj.Position;
    }

    public void Update(SceneObject obj) => obj.Position = _target;
    public void Stop(SceneObject obj) { }
}
