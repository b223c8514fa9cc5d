using System.Collections;
using System.Reflection;

namespace Halvex.Tests.Records;

/// <summary>Looks at records field by field, apart from their own operations.</summary>
static class RecordFields
{
    /// <summary>The serialized fields, as the record's exchange names them.</summary>
    public static IEnumerable<FieldInfo> Of(Type type) =>
        ObjectType.GetPropertyNames(Activator.CreateInstance(type)!).Select(name => type.GetField(name)!)
            .Where(field => !field.IsDefined(typeof(LocalAttribute)));

    /// <summary>The first difference between two values, or null.</summary>
    public static string? Difference(object? a, object? b)
    {
        if (a == null || b == null) return a == b ? null : $"{a ?? "null"} is not {b ?? "null"}";
        if (a.GetType() != b.GetType()) return $"{a.GetType()} is no {b.GetType()}";
        if (a is IList listA && b is IList listB)
            return listA.Count != listB.Count ? $"{listA.Count} are not {listB.Count} items"
                : Enumerable.Range(0, listA.Count).Select(i => Named($"[{i}]", Difference(listA[i], listB[i])))
                    .FirstOrDefault(d => d != null);
        if (ObjectType.GetClassTypeInfo(a.GetType()) is null or PrimaryTypeInfo) return a.Equals(b) ? null : $"{a} is not {b}";
        return Of(a.GetType())
            .Select(field =>
                Named("." + field.Name, Difference(ObjectType.GetProperty(a, field.Name), ObjectType.GetProperty(b, field.Name))))
            .FirstOrDefault(d => d != null);
    }

    static string? Named(string name, string? difference) => difference == null ? null : name + " " + difference;
}
