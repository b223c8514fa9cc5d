using System.Reflection;
using System.Text.RegularExpressions;

namespace Halvex.Helpers;

/// <summary>Returns the names of types and members as in source code, or ids that tell them apart.</summary>
public static partial class TypeDescribeHelper
{
    public static string GetShortAssemblyName(Assembly assembly) => GetShortAssemblyName(assembly.FullName!);
    public static string GetShortAssemblyName(AssemblyName assemblyName) => GetShortAssemblyName(assemblyName.FullName);
    public static string GetShortAssemblyName(string fullName) => fullName.Split(',')[0];

    /// <summary>Returns the simple name of a type, without the number of type parameters.</summary>
    public static string GetTypeKeyword(Type type) => type.Name.Split('`')[0];

    /// <summary>Returns the full name of a type, without the assemblies of its type arguments.</summary>
    public static string GetTypeId(Type type) => type.FullName == null ? type.Name : Qualification().Replace(type.FullName, "");

    /// <summary>Returns the name of a type as in source code, such as "System.Collections.Generic.List&lt;System.Int32&gt;".</summary>
    /// <param name="shortName">Whether to leave out the namespaces.</param>
    public static string GetTypeCSCodeName(Type type, bool shortName = false)
    {
        if (type.IsGenericParameter) return type.Name;
        if (type.IsArray)
            return $"{GetTypeCSCodeName(type.GetElementType()!, shortName)}[{new string(',', type.GetArrayRank() - 1)}]";

        var arguments = type.GetGenericArguments();
        var place = shortName || type.Namespace == null ? "" : type.Namespace + ".";
        if (type.DeclaringType is { } outer)
        {
            // The type arguments of a nested type start with those of the outer type.
            var count = outer.GetGenericArguments().Length;
            if (count > 0) outer = outer.MakeGenericType(arguments[..count]);
            arguments = arguments[count..];
            place = GetTypeCSCodeName(outer, shortName) + ".";
        }
        var name = place + GetTypeKeyword(type);
        if (arguments.Length == 0) return name;
        return type.IsGenericTypeDefinition ? $"{name}<{new string(',', arguments.Length - 1)}>"
            : $"{name}<{string.Join(",", arguments.Select(argument => GetTypeCSCodeName(argument, shortName)))}>";
    }

    /// <summary>Returns an id that consists of a member's kind, type, name and parameters.</summary>
    public static string GetMemberId(MemberInfo member)
    {
        if (member is Type type) return "T:" + GetTypeId(type);
        var place = $"{GetTypeId(member.DeclaringType!)}:";
        return member switch
        {
            FieldInfo => $"F:{place}{member.Name}",
            EventInfo => $"E:{place}{member.Name}",
            PropertyInfo property => $"P:{place}{member.Name}{Parameters(property.GetIndexParameters(), ",")}",
            MethodInfo method => $"M:{place}{member.Name}{GenericArguments(method)}{Parameters(method.GetParameters(), ",")}",
            ConstructorInfo constructor => $"C:{place}{(constructor.IsStatic ? 's' : 'i')}{Parameters(constructor.GetParameters(), ", ")}",
            _ => throw new NotSupportedException($"Member Type '{GetTypeCSCodeName(member.GetType(), shortName: true)} not supported"),
        };
    }

    static string GenericArguments(MethodInfo method)
    {
        var arguments = method.GetGenericArguments();
        if (arguments.Length == 0) return "";
        var values = method.IsGenericMethodDefinition ? ""
            : $"[{string.Join(",", arguments.Select(argument => $"[{GetTypeId(argument)}]"))}]";
        return FormattableString.Invariant($"``{arguments.Length}{values}");
    }

    static string Parameters(ParameterInfo[] parameters, string separator) => parameters.Length == 0 ? ""
        : $"({string.Join(separator, parameters.Select(parameter => GetTypeId(parameter.ParameterType)))})";

    [GeneratedRegex(@", [^\]\[]*")]
    private static partial Regex Qualification();
}
