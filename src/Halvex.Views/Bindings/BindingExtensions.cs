namespace Halvex.EngineVuz;

/// <summary>
/// Binds widgets where a layout makes them: <c>Button("Buy").Id("Shop_Buy", "NormalButton").Bind("enabled: Shop.IsOpen")</c>.
/// </summary>
public static class BindingExtensions
{
    /// <summary>Follows values as the binding texts say.</summary>
    public static T Bind<T>(this T node, params ReadOnlySpan<string> binds) where T : INode
    {
        node.Object.GetOrAdd<VuzComponent>().Binds.AddRange(binds);
        return node;
    }

    /// <summary>Gives the node an id and classes, separated by commas, by which it can be found, shown and enabled.</summary>
    public static T Id<T>(this T node, string id, string classes = "") where T : INode
    {
        var component = node.Object.GetOrAdd<VuzComponent>();
        (component.Id, component.Class) = (id, classes);
        return node;
    }
}
