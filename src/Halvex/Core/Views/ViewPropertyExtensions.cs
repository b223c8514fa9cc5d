using Halvex.NodeQuery;

namespace Halvex.Views;

/// <summary>Sets the options of a view property: <c>new ViewProperty("Price").WithInspectorView().WithReadOnly()</c>.</summary>
public static class ViewPropertyExtensions
{
    public static ViewProperty WithInspectorView(this ViewProperty property) => property.With(ViewIds.Inspector);
    public static ViewProperty WithTreeView(this ViewProperty property) => property.With(ViewIds.TreeView);
    public static ViewProperty WithMainTreeView(this ViewProperty property) => property.With(ViewIds.MainTreeView);
    public static ViewProperty WithDetailTreeView(this ViewProperty property) => property.With(ViewIds.DetailTreeView);

    public static ViewProperty WithReadOnly(this ViewProperty property)
    {
        property.ReadOnly = true;
        return property;
    }

    /// <summary>Assigns the property to a view. In spite of the name, this doesn't make it read-only.</summary>
    public static ViewProperty WithReadOnly(this ViewProperty property, int viewId) => property.With(viewId);

    /// <summary>Sets a question that the user has to confirm before each change.</summary>
    public static ViewProperty WithConfirm(this ViewProperty property, string message) => property.WithStyle("Confirm", message);

    public static ViewProperty WithEmptyListGray(this ViewProperty property) => property.WithStyle("EmptyListGray", true);
    public static ViewProperty WithHeaderStyle(this ViewProperty property, string style) => property.WithStyle("HeaderStyle", style);
    public static ViewProperty WithObsolete(this ViewProperty property) => property.WithStyle("Obsolete", true);

    public static string? GetConfirm(this INodeReader styles) => styles.GetAttribute("Confirm");
    public static bool GetEmptyListGray(this INodeReader styles) => styles.GetBooleanAttribute("EmptyListGray");
    public static string? GetHeaderStyle(this INodeReader styles) => styles.GetAttribute("HeaderStyle");

    /// <summary>Returns the styles as a node that can be changed.</summary>
    public static RawNode EnsureStyles(this ViewProperty property)
    {
        if (property.Styles is RawNode styles) return styles;
        property.Styles = styles = new RawNode("Styles");
        return styles;
    }

    internal static ViewProperty With(this ViewProperty property, int viewId)
    {
        property.ViewId = viewId;
        return property;
    }

    static ViewProperty WithStyle(this ViewProperty property, string name, object value)
    {
        property.EnsureStyles().SetAttribute(name, value);
        return property;
    }
}
