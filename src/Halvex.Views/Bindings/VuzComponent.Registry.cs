using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;

// Finds, shows and enables bound objects by id or by class. All objects are registered in the global tree, even if they
// are bound to another one.
partial class VuzComponent
{
    public static readonly VuzPath EngineVuzIdPath = "EngineVuz.Id";
    public static readonly VuzPath EngineVuzClassPath = "EngineVuz.Class";
    public static readonly VuzPath EngineVuzIdEnablePath = "EngineVuz.IdEnable";
    public static readonly VuzPath EngineVuzClassEnablePath = "EngineVuz.ClassEnable";
    public static readonly VuzPath EngineVuzIdActivePath = "EngineVuz.IdActive";
    public static readonly VuzPath EngineVuzClassActivePath = "EngineVuz.ClassActive";
    public static readonly VuzPath EngineVuzAllButtons = "EngineVuz.AllButtons";

    static readonly ResettableValue<ExpressionFunctions> _globalExpressions = new();

    static VuzComponent() => ProcessState.OnReset(() => ButtonClick = null);

    /// <summary>Raised with the id of a bound button that was clicked, or of a bound toggle that has changed.</summary>
    public static event Action<string>? ButtonClick;

    /// <summary>Evaluates the expressions of all objects that are bound to the global tree.</summary>
    public static ExpressionFunctions ExpressionRunning => _globalExpressions.Value ??= CreateExpressionEngine(VuzTree.Global);

    public static ExpressionFunctions CreateExpressionEngine(VuzTree tree) => new(tree);

    public static IEnumerable<SceneObject> GetObjectsById(string id) => Find(EngineVuzIdPath + id);
    public static IEnumerable<SceneObject> GetObjectsByClass(string className) => Find(EngineVuzClassPath + className);

    public static IEnumerable<T> GetComponentsById<T>(string? id) where T : class =>
        string.IsNullOrEmpty(id) ? [] : PartsOf<T>(GetObjectsById(id));

    public static IEnumerable<T> GetComponentsByClass<T>(string? className) where T : class =>
        string.IsNullOrEmpty(className) ? [] : PartsOf<T>(GetObjectsByClass(className));

    public static IEnumerable<Control> GetAllButtons() =>
        EnsureCollection(EngineVuzAllButtons).Select(obj => obj.FindButton()).OfType<Control>();

    /// <summary>Shows or hides the objects with an id, regardless of their classes.</summary>
    public static void SetActiveById(string? id, bool active) => Write(EngineVuzIdActivePath, id, active);

    /// <summary>Lets the classes decide again whether the objects with an id are shown.</summary>
    public static void UnsetActiveById(string? id) => Write(EngineVuzIdActivePath, id, null);

    public static void SetActiveByClass(string? className, bool enabled) => Write(EngineVuzClassActivePath, className, enabled);

    /// <summary>Enables or disables the controls with an id, regardless of their classes.</summary>
    public static void SetEnableById(string? id, bool enabled) => Write(EngineVuzIdEnablePath, id, enabled);

    /// <summary>Lets the classes decide again whether the controls with an id are enabled.</summary>
    public static void UnsetEnableById(string? id) => Write(EngineVuzIdEnablePath, id, null);

    public static void SetEnableByClass(string? className, bool enabled) => Write(EngineVuzClassEnablePath, className, enabled);

    public static EngineVuzCollection EnsureCollection(VuzPath path)
    {
        if (VuzTree.Global.GetData<EngineVuzCollection>(path) is { } found) return found;
        var made = new EngineVuzCollection();
        VuzTree.Global.SetData(path, made);
        return made;
    }

    static IEnumerable<SceneObject> Find(VuzPath path) => VuzTree.Global.GetData<EngineVuzCollection>(path) ?? [];

    static IEnumerable<T> PartsOf<T>(IEnumerable<SceneObject> objects) where T : class => objects.Select(obj => obj.Get<T>()).OfType<T>();

    static void Write(VuzPath family, string? name, bool? value)
    {
        if (!string.IsNullOrEmpty(name)) VuzTree.Global.SetData(family + name, value);
    }
}
