using System.Reflection;
using Halvex.Controlling;
using Jint;
using Jint.Native;
using Jint.Native.Object;
using Jint.Runtime.Interop;

namespace Halvex.Extensions.JavaScript;

/// <summary>
/// Limits what scripts can do, because they can come over the network. They can use the libraries that were written for
/// them, states and triggers, and the game's records. Other objects can be passed on, but their members can't be used.
/// </summary>
static class ScriptAccess
{
    const int MaxStatements = 200_000, DeepestCall = 100;
    const long MaxMemory = 64 * 1024 * 1024;
    static readonly TimeSpan _longestSearch = TimeSpan.FromSeconds(0.5);

    static readonly HashSet<Type> _types =
    [
        typeof(Controller), typeof(State), typeof(StateMachine), typeof(Trigger), typeof(TriggerCollection), typeof(ResourceObject),
        typeof(FunctionContext), typeof(JsController.StateActivator), typeof(JsController.TriggerActivator), typeof(DefaultActivator),
        typeof(System.Numerics.Vector3),
    ];
    static readonly TypeResolver _members = new() { MemberFilter = IsAllowed };

    /// <summary>Lets scripts call the static functions of a library.</summary>
    public static void Allow(Type library)
    {
        lock (_types) _types.Add(library);
    }

    /// <summary>
    /// Creates an engine that limits the amount of work, not the time, so that a script stops at the same place on
    /// every machine. Only regular expressions have a time limit.
    /// </summary>
    public static Jint.Engine CreateEngine() => new(options =>
    {
        options.SetTypeResolver(_members);
        options.SetWrapObjectHandler(Wrap);
        options.MaxStatements(MaxStatements).LimitRecursion(DeepestCall).LimitMemory(MaxMemory).RegexTimeoutInterval(_longestSearch);
    });

    // Functions return arrays as JavaScript lists, so that scripts can do everything with them that lists allow.
    static ObjectInstance Wrap(Jint.Engine engine, object value, Type? type) => value is Array list
        ? new JsArray(engine, [.. list.Cast<object?>().Select(item => JsValue.FromObject(engine, item))])
        : ObjectWrapper.Create(engine, value, type);

    /// <summary>Whether scripts can ask for this type by name.</summary>
    public static bool IsData(Type type) => type.IsEnum || type.IsDefined(typeof(RecordAttribute), inherit: false);

    static bool IsAllowed(MemberInfo member)
    {
        if (member.DeclaringType is not { } type) return false;
        lock (_types) return _types.Contains(type) || IsData(type) || type.Namespace == "System.Collections.Generic";
    }
}
