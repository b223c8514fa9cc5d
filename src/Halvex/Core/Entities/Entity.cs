using Halvex.NodeQuery;

namespace Halvex.EntitySystem;

/// <summary>An object whose state consists of component values. Without a manager, an entity counts as null.</summary>
public class Entity : ObjectWithId, IInfoNode
{
    readonly object?[] _values;
    string? _name;

    public Entity() => _values = [];

    /// <param name="values">A value or null for each component of the manager's model.</param>
    public Entity(EntityManager manager, long id, params object?[] values) => (Manager, Id, _values) = (manager, id, values);

    public EntityManager? Manager { get; }
    public override long Id { get; }

    public override string? GetName() => _name;
    public override void SetName(string? name) => _name = name;

    public override void Destroy() => Destroy(null);
    public void Destroy(ValueContext? context) => Manager?.DestroyEntity(this, context);

    public static bool IsNull(Entity? entity) => entity?.Manager == null;
    public static bool IsNull(object? obj) => obj == null || (obj is Entity entity && IsNull(entity));

    public override bool Equals(object? obj) => Manager == null ? IsNull(obj) : ReferenceEquals(this, obj);

    // Entities without a manager are equal, so they need the same hash code.
    public override int GetHashCode() => Manager == null ? 0 : base.GetHashCode();

    public override string ToString() =>
        Id < 1 ? base.ToString() : $"[{Id}]{(string.IsNullOrEmpty(_name) ? GetType().Name : _name)}";

    public virtual void WriteInfo(INodeWriter writer)
    {
        for (var i = 0; i < _values.Length; i++)
            if (_values[i] is { } value && Manager?.Model.GetComponent(i) is { } component)
                Guard.Run(() => writer.WriteObjectInfo(value, $"[{component.Index}]{value.GetType().Name}"));
    }
}
