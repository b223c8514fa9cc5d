using Halvex.NodeQuery;
using Halvex.Views;

namespace Halvex;

/// <summary>Registers the framework's own records at the first use of <see cref="ObjectType"/>. They don't belong to a family.</summary>
public sealed class HalvexFormatter : IInitialize
{
    static bool _init;

    public HalvexFormatter() => Initialize();

    public static void Initialize()
    {
        // Set before the first registration, which can start the registry. The registry then calls this method again.
        if (_init) return;
        _init = true;
        Register(typeof(TypeInfoDescriptor), "TypeInfoDescriptor", TypeInfoDescriptor.Formatter.Read, TypeInfoDescriptor.Formatter.Write,
            TypeInfoDescriptor.Formatter.Clone, TypeInfoDescriptor.Formatter.ObjectEquals, TypeInfoDescriptor.Formatter.Exchange);
        Register(typeof(FieldDescriptor), "FieldDescriptor", FieldDescriptor.Formatter.Read, FieldDescriptor.Formatter.Write,
            FieldDescriptor.Formatter.Clone, FieldDescriptor.Formatter.ObjectEquals, FieldDescriptor.Formatter.Exchange);
        Register(typeof(EmptyResult), "EmptyResult", _ => EmptyResult.Empty, (_, _) => { },
            (_, _, _) => EmptyResult.Empty, (a, b) => a == null == (b == null), (_, _) => { });
        Register(typeof(ErrorResult), "ErrorResult", ErrorResult.Formatter.Read, ErrorResult.Formatter.Write,
            ErrorResult.Formatter.Clone, ErrorResult.Formatter.ObjectEquals, ErrorResult.Formatter.Exchange);
        Register(typeof(ButtonValue), "ButtonValue", r => r.Node("IsClicked").ReadBoolean() ? ButtonValue.Clicked : ButtonValue.Empty,
            (w, value) => w.Node("IsClicked").WriteBoolean(((ButtonValue)value!).IsClicked),
            (source, _, _) => source, (a, b) => (a as ButtonValue)?.IsClicked == (b as ButtonValue)?.IsClicked, (_, _) => { });
        Register(typeof(RawNode), "RawNode", RawNode.Formatter.Read, RawNode.Formatter.Write,
            RawNode.Formatter.Clone, RawNode.Formatter.ObjectEquals, RawNode.Formatter.Exchange);
    }

    static void Register(Type type, string key, ObjectType.ReadDelegate read, ObjectType.WriteDelegate write,
        ObjectType.CloneDelegate clone, ObjectType.EqualsDelegate equal, ObjectType.ExchangeDelegate exchange) =>
        ObjectType.RegisterClassType(type, key, null, read, write, clone, equal, exchange);
}
