/*
 * Holds the running state of a set of entities, while derived classes decide how an entity is
 * destroyed. The constructor notes the current thread, and Start and Stop throw on any other.
 * Start sets the start time and frame version 1; Stop, which Destroy also calls, empties the
 * shared properties and the action queue. A stopped manager can be started again.
 */
using Halvex.NodeQuery;

namespace Halvex.EntitySystem;

public interface IEntityManager;

/// <summary>Owns the entities of a model. Can only be used on the thread that created it.</summary>
public abstract class EntityManager(EntityModel model) : SystemObject, IEntityManager, IInfoNode
{
    readonly Thread _runningThread = Thread.CurrentThread;
    readonly DelayedActionQueue _delayedActionQueue = new();
    bool _isStarted;

    public EntityModel Model => model;
    public SharedPropertyCollection SharedProperty { get; } = new();
    public DateTime StartTime { get; set; }
    public long FrameVersion { get; set; }
    public override bool IsStarted => _isStarted;

    public override void Start()
    {
        EnsureThreadSafe();
        // A repeated Start must not reset StartTime and FrameVersion.
        if (_isStarted) return;
        (StartTime, FrameVersion, _isStarted) = (LocalTime.UtcNow, 1, true);
    }

    public override void Stop()
    {
        EnsureThreadSafe();
        if (!_isStarted) return;
        _isStarted = false;
        SharedProperty.Clear();
        _delayedActionQueue.Clear();
    }

    public override void Destroy() => Stop();

    public virtual void WriteInfo(INodeWriter writer) { }

    public abstract bool DestroyEntity(Entity entity, ValueContext? context);

    public void EnsureThreadSafe()
    {
        if (Thread.CurrentThread != _runningThread) throw new InvalidOperationException("Only access in creation thread only.");
    }
}

/// <summary>Objects that all entities of a manager share. There can be one object of each type.</summary>
public sealed class SharedPropertyCollection
{
    readonly Dictionary<Type, object> _props = [];

    public T? Get<T>() where T : class
    {
        // The key is the type argument, not the object's own type: what was stored as an interface
        // is found only by asking for that interface.
        lock (_props) return _props.GetValueOrDefault(typeof(T)) as T;
    }

    public void Set<T>(T value) where T : class
    {
        lock (_props) _props[typeof(T)] = value;
    }

    public void Clear()
    {
        lock (_props) _props.Clear();
    }
}
