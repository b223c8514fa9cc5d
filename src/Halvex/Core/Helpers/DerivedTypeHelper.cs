using System.Reflection;

namespace Halvex.Helpers;

/// <summary>Finds the public types that derive from a type or implement it.</summary>
public static class DerivedTypeHelper
{
    static readonly Dictionary<Type, IReadOnlyList<Type>> _derivedTypes = [];

    /// <summary>Searches all loaded assemblies. The result is stored, so assemblies that are loaded later are missing in it.</summary>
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

    /// <summary>Clears the stored results, so that the next search includes assemblies that were loaded in the meantime.</summary>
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
