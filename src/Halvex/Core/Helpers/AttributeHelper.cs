/*
 * Collects the attributes of a member on the first query and answers later ones from a cache that
 * all threads share. The public methods only filter the stored array by attribute type.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Halvex.Helpers;

/// <summary>Finds the attributes of members, including those of the interface members with the same name.</summary>
public static class AttributeHelper
{
    public const BindingFlags BindInstanceAll = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly ConcurrentDictionary<MemberInfo, Attribute[]> _attributes = [];

    public static IEnumerable<T> GetAttributesCached<T>(this MemberInfo member) where T : Attribute => Find(member).OfType<T>();
    public static T? GetAttributeCached<T>(this MemberInfo member) where T : Attribute => member.GetAttributesCached<T>().FirstOrDefault();
    public static bool HasAttributeCached<T>(this MemberInfo member) where T : Attribute => member.GetAttributesCached<T>().Any();

    static Attribute[] Find(MemberInfo member) => _attributes.GetOrAdd(member, static member =>
    {
        var own = Attribute.GetCustomAttributes(member, inherit: true);
        // Top-level types and members of interfaces stop here, which also ends the recursion below
        // after one step.
        if (member.DeclaringType is not { IsInterface: false } type) return own;
        // Only name and kind are compared, so attributes of all overloads with this name are
        // included. Distinct then merges attributes with equal type and values.
        var twins = type.GetInterfaces().SelectMany(contract => contract.GetMember(member.Name, member.MemberType, BindInstanceAll));
        return [.. own.Concat(twins.SelectMany(Find)).Distinct()];
    });
}
