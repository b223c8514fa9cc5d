using Halvex.Synchonizing;

namespace Halvex.Views;

/// <summary>Adds fields to one of the views.</summary>
public static class IViewObjectSetupExtensions
{
    public static bool SupportInspector(this IViewObjectSetup setup) => setup.IsViewIdSupported(ViewIds.Inspector);
    public static bool SupportTreeView(this IViewObjectSetup setup) => setup.IsViewIdSupported(ViewIds.TreeView);
    public static bool SupportMainTreeView(this IViewObjectSetup setup) => setup.IsViewIdSupported(ViewIds.MainTreeView);
    public static bool SupportDetailTreeView(this IViewObjectSetup setup) => setup.IsViewIdSupported(ViewIds.DetailTreeView);

    // By the type of the value, or by T where there is none.

    public static void InspectorField<T>(this IViewObjectSetup setup, T? value, ViewProperty property) =>
        setup.AddField(value?.GetType() ?? typeof(T), property.WithInspectorView());

    public static void TreeViewField<T>(this IViewObjectSetup setup, T? value, ViewProperty property) =>
        setup.AddField(value?.GetType() ?? typeof(T), property.WithTreeView());

    public static void MainTreeViewField<T>(this IViewObjectSetup setup, T? value, ViewProperty property) =>
        setup.AddField(value?.GetType() ?? typeof(T), property.WithMainTreeView());

    public static void DetailTreeViewField<T>(this IViewObjectSetup setup, T? value, ViewProperty property) =>
        setup.AddField(value?.GetType() ?? typeof(T), property.WithDetailTreeView());

    public static void InspectorFieldOf<T>(this IViewObjectSetup setup, ViewProperty property) =>
        setup.AddField(typeof(T), property.WithInspectorView());

    public static void TreeViewFieldOf<T>(this IViewObjectSetup setup, ViewProperty property) =>
        setup.AddField(typeof(T), property.WithTreeView());

    public static void MainTreeViewFieldOf<T>(this IViewObjectSetup setup, ViewProperty property) =>
        setup.AddField(typeof(T), property.WithMainTreeView());

    public static void DetailTreeViewFieldOf<T>(this IViewObjectSetup setup, ViewProperty property) =>
        setup.AddField(typeof(T), property.WithDetailTreeView());

    // All properties of an object, or those whose names suit the predicate.

    public static void AllInspectorField(this IViewObjectSetup setup, ISyncObject obj,
        Predicate<string>? predicate = null, bool expand = false, bool readOnly = false) =>
        setup.AddAll(ViewIds.Inspector, obj, predicate, expand, readOnly);

    public static void AllTreeViewField(this IViewObjectSetup setup, ISyncObject obj,
        Predicate<string>? predicate = null, bool expand = false, bool readOnly = false) =>
        setup.AddAll(ViewIds.TreeView, obj, predicate, expand, readOnly);

    public static void AllMainTreeViewField(this IViewObjectSetup setup, ISyncObject obj,
        Predicate<string>? predicate = null, bool expand = false, bool readOnly = false) =>
        setup.AddAll(ViewIds.MainTreeView, obj, predicate, expand, readOnly);

    public static void AllDetailTreeViewField(this IViewObjectSetup setup, ISyncObject obj,
        Predicate<string>? predicate = null, bool expand = false, bool readOnly = false) =>
        setup.AddAll(ViewIds.DetailTreeView, obj, predicate, expand, readOnly);

    static void AddAll(this IViewObjectSetup setup, int viewId, ISyncObject obj,
        Predicate<string>? predicate, bool expand, bool readOnly) =>
        obj.Sync(new FieldVisitor((type, name) =>
        {
            if (predicate?.Invoke(name) != false)
                setup.AddField(type, new ViewProperty(name) { ViewId = viewId, Expand = expand, ReadOnly = readOnly });
        }), EmptySyncContext.Empty);

    /// <summary>Tells type and name of each property, and leaves the values alone.</summary>
    sealed class FieldVisitor(Action<Type, string> tell) : IPropertySync
    {
        public SyncMode Mode => SyncMode.GetAll;
        public SyncIntent Intent => SyncIntent.DataAccess;
        public string? Name => null;
        public IEnumerable<string> Names => [];
        public object? Value => null;

        public T Sync<T>(string name, T value, SyncFlag flag, T? defaultValue)
        {
            tell(typeof(T), name);
            return value;
        }
    }
}
