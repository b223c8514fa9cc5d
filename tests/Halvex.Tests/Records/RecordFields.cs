using System.Collections;
using System.Reflection;

namespace Halvex.Tests.Records;

/// <summary>Compares records field by field, without the generated comparison that the tests check.</summary>
static class RecordFields
{
    /// <summary>Returns the serialized fields of a record type.</summary>
    public static IEnumerable<FieldInfo> Of(Type type) =>
        ObjectType.GetPropertyNames(Activator.CreateInstance(type)!).Select(name => type.GetField(name)!)
            .Where(field => !field.IsDefined(typeof(NotWrittenAttribute)));

    /// <summary>Returns the first difference between two values, or null if they are equal.</summary>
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
