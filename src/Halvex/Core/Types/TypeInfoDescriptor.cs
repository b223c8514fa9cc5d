namespace Halvex;

/// <summary>The description of a registered type for the authoring tools. In the data store, it has the same key as the type.</summary>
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

[Record("FieldDescriptor", Family = typeof(HalvexFormatter))]
public sealed partial class FieldDescriptor
{
    public string Name;
    public string Description;
    public string Type;
}
