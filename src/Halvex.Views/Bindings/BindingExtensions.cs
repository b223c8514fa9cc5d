namespace Halvex.EngineVuz;

/// <summary>Binds widgets directly in a layout: <c>Button("Buy").Id("Shop_Buy", "NormalButton").Bind("enabled: Shop.IsOpen")</c>.</summary>
public static class BindingExtensions
{
    /// <summary>Adds binding texts to the node. <see cref="VuzComponent"/> describes their format.</summary>
    public static T Bind<T>(this T node, params ReadOnlySpan<string> binds) where T : INode
    {
        node.Object.GetOrAdd<VuzComponent>().Binds.AddRange(binds);
        return node;
    }

    /// <summary>
    /// Sets the id and the classes of the node, separated by commas. With them, the node can be found, shown and enabled.
    /// </summary>
    public static T Id<T>(this T node, string id, string classes = "") where T : INode
    {
        var component = node.Object.GetOrAdd<VuzComponent>();
        (component.Id, component.Class) = (id, classes);
        return node;
    }
}
