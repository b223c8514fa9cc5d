/*
 * Gives view setups short methods for adding fields, all of which end in
 * IViewObjectSetup.AddField. A field can be added singly, with its type taken from a value or from
 * a type argument, or all properties of an object can be added at once. In the latter case, AddAll
 * runs the object's own Sync method with a visitor that only listens, so the object itself
 * determines which names and types are reported.
 */
using Halvex.Synchonizing;

namespace Halvex.Views;

/// <summary>Adds fields to the views of an editor.</summary>
public static class IViewObjectSetupExtensions
{
    /// <summary>
    /// These checks let an object skip the fields of views that the current setup doesn't handle.
    /// </summary>
    public static bool SupportInspector(this IViewObjectSetup setup) => setup.IsViewIdSupported(ViewIds.Inspector);
    public static bool SupportTreeView(this IViewObjectSetup setup) => setup.IsViewIdSupported(ViewIds.TreeView);
    public static bool SupportMainTreeView(this IViewObjectSetup setup) => setup.IsViewIdSupported(ViewIds.MainTreeView);
    public static bool SupportDetailTreeView(this IViewObjectSetup setup) => setup.IsViewIdSupported(ViewIds.DetailTreeView);

    // The type of the field is that of the value. If the value is null, it is T.

    public static void InspectorField<T>(this IViewObjectSetup setup, T? value, ViewProperty property) =>
        setup.AddField(value?.GetType() ?? typeof(T), property.WithInspectorView());

    /// <summary>
    /// With T as object, the value "a" gives the type String, and null gives Object. For a nullable
    /// int, 5 gives Int32, but null gives the nullable type.
    /// </summary>
    public static void TreeViewField<T>(this IViewObjectSetup setup, T? value, ViewProperty property) =>
        setup.AddField(value?.GetType() ?? typeof(T), property.WithTreeView());

    public static void MainTreeViewField<T>(this IViewObjectSetup setup, T? value, ViewProperty property) =>
        setup.AddField(value?.GetType() ?? typeof(T), property.WithMainTreeView());

    public static void DetailTreeViewField<T>(this IViewObjectSetup setup, T? value, ViewProperty property) =>
        setup.AddField(value?.GetType() ?? typeof(T), property.WithDetailTreeView());

    /// <summary>
    /// Without a value, the field gets exactly the type T, even if the object it stands for belongs
    /// to a derived class.
    /// </summary>
    public static void InspectorFieldOf<T>(this IViewObjectSetup setup, ViewProperty property) =>
        setup.AddField(typeof(T), property.WithInspectorView());

    public static void TreeViewFieldOf<T>(this IViewObjectSetup setup, ViewProperty property) =>
        setup.AddField(typeof(T), property.WithTreeView());

    public static void MainTreeViewFieldOf<T>(this IViewObjectSetup setup, ViewProperty property) =>
        setup.AddField(typeof(T), property.WithMainTreeView());

    public static void DetailTreeViewFieldOf<T>(this IViewObjectSetup setup, ViewProperty property) =>
        setup.AddField(typeof(T), property.WithDetailTreeView());

    // Adds all properties of an object, or only those whose names match the predicate.

    public static void AllInspectorField(this IViewObjectSetup setup, ISyncObject obj,
        Predicate<string>? predicate = null, bool expand = false, bool readOnly = false) =>
        setup.AddAll(ViewIds.Inspector, obj, predicate, expand, readOnly);

    /// <summary>
    /// The expand and readOnly settings apply to all properties that one call adds. Properties that
    /// need different settings take separate calls with different predicates.
    /// </summary>
    public static void AllTreeViewField(this IViewObjectSetup setup, ISyncObject obj,
        Predicate<string>? predicate = null, bool expand = false, bool readOnly = false) =>
        setup.AddAll(ViewIds.TreeView, obj, predicate, expand, readOnly);

    public static void AllMainTreeViewField(this IViewObjectSetup setup, ISyncObject obj,
        Predicate<string>? predicate = null, bool expand = false, bool readOnly = false) =>
        setup.AddAll(ViewIds.MainTreeView, obj, predicate, expand, readOnly);

    public static void AllDetailTreeViewField(this IViewObjectSetup setup, ISyncObject obj,
        Predicate<string>? predicate = null, bool expand = false, bool readOnly = false) =>
        setup.AddAll(ViewIds.DetailTreeView, obj, predicate, expand, readOnly);

    /// <summary>
    /// Each property is added with its declared type, unlike in the methods that take a value: a
    /// property synchronised as object stays Object even while it holds a string.
    /// </summary>
    static void AddAll(this IViewObjectSetup setup, int viewId, ISyncObject obj,
        Predicate<string>? predicate, bool expand, bool readOnly) =>
        obj.Sync(new FieldVisitor((type, name) =>
        {
            // A missing predicate yields null, which is not false, so every name passes. Each
            // accepted property gets its own ViewProperty, whose constructor throws if the name is
            // empty.
            if (predicate?.Invoke(name) != false)
                setup.AddField(type, new ViewProperty(name) { ViewId = viewId, Expand = expand, ReadOnly = readOnly });
        }), EmptySyncContext.Empty);

    /// <summary>Reports the type and name of each property without changing the values.</summary>
    sealed class FieldVisitor(Action<Type, string> tell) : IPropertySync
    {
        public SyncMode Mode => SyncMode.GetAll;
        public SyncIntent Intent => SyncIntent.DataAccess;
        public string? Name => null;
        public IEnumerable<string> Names => [];
        public object? Value => null;

        /// <summary>
        /// Returns the value it was given, so an object that assigns the result back to its field
        /// stays unchanged. The flag and the default value are ignored, so properties that still
        /// have their default are reported as well.
        /// </summary>
        public T Sync<T>(string name, T value, SyncFlag flag, T? defaultValue)
        {
            tell(typeof(T), name);
            return value;
        }
    }
}
