namespace Halvex;

/// <summary>Describes a registered type for the authoring tools; the data store holds one under the type's key.</summary>
[Record("TypeInfoDescriptor", Family = typeof(HalvexFormatter))]
public sealed partial class TypeInfoDescriptor
{
    public string Kind;
    public string Description;
    public string Icon;
    public string Category;
    public string Side;
    public bool IsValueType;
    public List<FieldDescriptor> Fields = [];
}

/// <summary>One field of a described type.</summary>
[Record("FieldDescriptor", Family = typeof(HalvexFormatter))]
public sealed partial class FieldDescriptor
{
    public string Name;
    public string Description;
    public string Type;
}
