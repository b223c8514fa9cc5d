using System.Reflection;
using CsCheck;
using Halvex;
using Halvex.Tests.Records;
using Tavrik.Model;

namespace Tavrik.Tests.Mirroring;

/// <summary>A call that changes a player's data on the server.</summary>
sealed record Change(MethodInfo Operation, object?[] Arguments)
{
    // Methods with these prefixes make no changes, or don't notify the client of them. All others are tested
    // automatically, including new ones.
    static readonly string[] _others =
        ["get_", "set_", "add_", "remove_", "Get", "Is", "Has", "Can", "Contains", "Count", "Cal", "Find", "Fill", "Ensure",
            "Fix", "_", "Set", "Rebuild", "UpdateLevelAdsAdditionalReward"];

    static readonly MethodInfo[] _operations = [.. typeof(GameDataCache)
        .GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
        .Where(method => !_others.Any(method.Name.StartsWith)).OrderBy(method => method.ToString(), StringComparer.Ordinal)];

    public static Gen<Change> Any(RandomRecords values)
    {
        var changes = _operations.Select(operation => Of(operation, values)).ToArray();
        return Gen.Int[0, changes.Length - 1].SelectMany(i => changes[i]);
    }

    static Gen<Change> Of(MethodInfo operation, RandomRecords values)
    {
        var arguments = operation.GetParameters().Select(parameter =>
            parameter.Name == "notify" && parameter.ParameterType == typeof(bool) ? Gen.Const((object?)true)
            : IsRequired(parameter) ? values.Of(parameter.ParameterType).Select(record => (object?)record)
            : values.Value(parameter.ParameterType));
        return arguments.Aggregate(Gen.Const(Array.Empty<object?>()), (all, next) =>
            Gen.Select(all, next, (head, last) => (object?[])[.. head, last]))
            .Select(all => new Change(operation, all));
    }

    static bool IsRequired(ParameterInfo parameter) => parameter.ParameterType.IsClass && parameter.ParameterType != typeof(string)
        && new NullabilityInfoContext().Create(parameter).WriteState != NullabilityState.Nullable;

    /// <summary>Makes the change. The server refuses some changes, because their arguments are random.</summary>
    public void Make(GameDataCache cache)
    {
        try
        {
            Operation.Invoke(cache, [.. Arguments.Select(Copy)]);
        }
        catch (TargetInvocationException e) when (e.InnerException is TavrikException or ArgumentException or InvalidOperationException) { }
    }

    // The cache stores its arguments and changes them later.
    static object? Copy(object? value) => value is null or string or ValueType ? value : ObjectType.CloneObject(value);

    public override string ToString() => $"{Operation.Name}({string.Join(", ", Arguments.Select(RecordText.Of))})";
}
