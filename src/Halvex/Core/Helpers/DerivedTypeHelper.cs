using System.Reflection;

namespace Halvex.Helpers;

/// <summary>Finds the public types that derive from a type or implement it.</summary>
public static class DerivedTypeHelper
{
    static readonly Dictionary<Type, IReadOnlyList<Type>> _derivedTypes = [];

    /// <summary>Those of all assemblies, as they were loaded when the type was first asked for.</summary>
    public static IReadOnlyList<Type> GetDerivedTypes(Type baseType)
    {
        lock (_derivedTypes)
            return _derivedTypes.GetValueOrCreate(baseType, () => [.. AppDomain.CurrentDomain.GetAssemblies()
                .Where(assembly => !assembly.IsDynamic).SelectMany(assembly => Find(baseType, assembly))])!;
    }

    public static IEnumerable<Type> GetDerivedTypes(Type baseType, Assembly assembly) =>
        assembly.GetExportedTypes().Where(type => type != baseType && baseType.IsAssignableFrom(type));

    public static IReadOnlyList<Type> GetGenericDerivedType(Type genericDefinition, Type genericArgument) =>
        GetDerivedTypes(genericDefinition.MakeGenericType(genericArgument));

    public static IEnumerable<Type> GetGenericDerivedType(Type genericDefinition, Type genericArgument, Assembly assembly) =>
        GetDerivedTypes(genericDefinition.MakeGenericType(genericArgument), assembly);

    /// <summary>Looks again from now on, since more may have been loaded.</summary>
    public static void ResetCache()
    {
        lock (_derivedTypes) _derivedTypes.Clear();
    }

    static IEnumerable<Type> Find(Type baseType, Assembly assembly)
    {
        try
        {
            return GetDerivedTypes(baseType, assembly).OrderBy(type => type.Name, StringComparer.Ordinal).ToArray();
        }
        catch (Exception e)
        {
            Logs.LogWarning("Assembly is dynamic or not supported : " + assembly.FullName);
            Logs.LogWarning(e);
            return [];
        }
    }
}
