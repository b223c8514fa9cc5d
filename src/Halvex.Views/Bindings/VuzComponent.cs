using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;
using Tavrik.Helpers;

/// <summary>
/// Connects an object with a tree. The object can be found, shown and enabled by its id and its classes, and its
/// properties follow the values of binding texts. A binding text is "property: path" or "property: @expression". The
/// property can belong to a child, as in "Title.text: Player.Name".
/// </summary>
public sealed partial class VuzComponent() : VuzBehaviour(provideMe: false)
{
    VuzTree _tree = VuzTree.Global;
    string? _prefixedId;
    ClassFlag? _active;
    ClassFlag? _enabled;

    public string Id { get; set; } = "";

    /// <summary>One or more classes, separated by commas.</summary>
    public string Class { get; set; } = "";

    /// <summary>The tag of all listeners, so that they can be removed together when the scene changes.</summary>
    public string? Tag { get; set; } = "view";

    /// <summary>The tree to bind the object to, or null for the global tree.</summary>
    public VuzTreeComponent? Tree { get; set; }

    /// <summary>Whether id and classes decide if the object is shown. A binding for "active" has priority.</summary>
    public bool AutoActiveBind { get; set; } = true;

    /// <summary>Whether id and classes decide if the control is enabled. A binding for "enabled" has priority.</summary>
    public bool AutoEnabledBind { get; set; } = true;

    public List<string> Binds { get; set; } = [];

    public bool GetIsActive() => _active?.IsOn ?? false;
    public bool GetIsEnabled() => _enabled?.IsOn ?? false;

    public ExpressionFunctions GetExpression() => Tree?.GetExpressionEngine() ?? ExpressionRunning;

    public IEnumerable<string> GetClasses() =>
        Class.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Distinct();

    /// <summary>Call this after a change of the properties above.</summary>
    public void UpdateBinds() => ParseBinds();

    /// <summary>Creates all bindings and replaces the old ones.</summary>
    public void ParseBinds()
    {
        ClearBinds();
        if (IsDestroyed) return;
        _tree = Tree?.Tree ?? VuzTree.Global;
        if (Tree is { Id: not "" } && Id != _prefixedId) Id = _prefixedId = Id == "" ? Tree.Id : $"{Tree.Id}_{Id}";

        var bound = Binds.Select(ParseBind).ToHashSet();
        if (Object.FindButton() is { } button)
        {
            Register(EngineVuzAllButtons);
            if (Id != "") OnClick(button, RaiseButtonClick);
        }
        if (Id != "" && Object.Get<Toggle>() is { } toggle) Listeners += toggle.AsVuzListener().Subscribe(RaiseButtonClick);
        if (Id != "") Register(EngineVuzIdPath + Id);

        string[] classes = [.. GetClasses()];
        _active = FlagAt(EngineVuzIdActivePath, EngineVuzClassActivePath);
        _enabled = FlagAt(EngineVuzIdEnablePath, EngineVuzClassEnablePath);
        // Everything below requires a class, even for objects with an id.
        if (classes.Length == 0) return;
        foreach (var name in classes) Register(EngineVuzClassPath + name);

        if (AutoActiveBind && !bound.Contains("active")) Listeners += _active.Listen(active => Object.Active = active, Tag);
        if (AutoEnabledBind && !bound.Contains("enabled") && Object.Get<Control>() is { } control)
            Listeners += _enabled.Listen(enabled => ButtonHelper.SetEnabledWithEffect(control, enabled), Tag);

        if (Object.FindButton() is { } clicked) BindClickActions(clicked, classes);

        ClassFlag FlagAt(VuzPath ids, VuzPath ofClasses) =>
            new(_tree, Id == "" ? null : ids + Id, Array.ConvertAll(classes, name => ofClasses + name));
    }

    /// <summary>Removes all bindings, even if the properties have changed since they were created.</summary>
    public void ClearBinds()
    {
        Listeners?.Dispose();
        _active = _enabled = null;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // If the code that has created the object has already bound it, the bindings are replaced.
        UpdateBinds();
    }

    protected override void OnDestroy()
    {
        ClearBinds();
        base.OnDestroy();
    }

    void Register(VuzPath path)
    {
        var objects = EnsureCollection(path);
        objects.Add(Object);
        Listeners += new DisposableAction(() => objects.Remove(Object));
    }

    void RaiseButtonClick() => ButtonClick?.Invoke(Id);

    /// <summary>Runs the actions for clicks on the object's id and on its classes.</summary>
    void BindClickActions(Control button, string[] classes)
    {
        var paths = classes.Select(name => EngineVuzClassPath + name + "Click").ToList();
        if (Id != "") paths.Insert(0, EngineVuzIdPath + Id + "Click");
        OnClick(button, () => paths.ForEach(path => _tree.DoAction(path, button)));
    }

    // The actions run independently, so that an error in one of them doesn't stop the others.
    void OnClick(Control button, Action action)
    {
        void Click() => Guard.Run(action);
        button.Clicked += Click;
        Listeners += new DisposableAction(() => button.Clicked -= Click);
    }
}
