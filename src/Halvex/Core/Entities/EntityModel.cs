/*
 * Describes the components that entities can have and lists them for inspection. The model copies
 * the global and then the local components into one list, and the number of global ones marks the
 * border between the groups. WriteInfo writes a node for each group, below it a node for each
 * component, and lets the component add its own details.
 */
using Halvex.Helpers;
using Halvex.NodeQuery;

namespace Halvex.EntitySystem;

/// <summary>A type of value that entities can have.</summary>
public abstract class EntityComponent : Object, IInfoNode
{
    public int Index { get; init; }

    public virtual void WriteInfo(INodeWriter writer) { }

    public abstract Type ValueType { get; }
    public abstract ValueSyncModes SyncMode { get; }
}

/// <summary>The components that a manager's entities can have. The global ones come before the local ones.</summary>
public class EntityModel(IEnumerable<EntityComponent> global, IEnumerable<EntityComponent> local) : Object, IInfoNode
{
    readonly List<EntityComponent> _components = [.. global, .. local];
    /// <summary>
    /// Enumerates the sequence a second time, so it must yield as many items as before. With 2
    /// global and 3 local components, positions 0 and 1 are global, 2 to 4 local.
    /// </summary>
    readonly int _globalComponentCount = global.Count();

    public IEnumerable<EntityComponent> GlobalComponents => _components.Take(_globalComponentCount);
    public IEnumerable<EntityComponent> LocalComponents => _components.Skip(_globalComponentCount);

    /// <summary>
    /// Goes by the position in the combined list; the component's own Index isn't consulted.
    /// </summary>
    public EntityComponent? GetComponent(int index) => _components.GetValueOrDefault(index);

    public virtual void WriteInfo(INodeWriter writer)
    {
        writer.WriteInfo("GlobalComponents", "Global components", node => Write(node, GlobalComponents));
        writer.WriteInfo("LocalComponents", "Local components", node => Write(node, LocalComponents));
    }

    static void Write(INodeWriter writer, IEnumerable<EntityComponent> components)
    {
        foreach (var component in components)
        {
            var name = TypeDescribeHelper.GetTypeCSCodeName(component.GetType(), shortName: true);
            writer.WriteInfo(name, $"[{component.Index}]{name}", component.ValueType.Name, component.SyncMode.ToString(),
                action: component.WriteInfo);
        }
    }
}
