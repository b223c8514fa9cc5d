using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;
using Tavrik.Helpers;

/// <summary>
/// Connects an object with a tree without code: it is found by id and by class, shown and enabled by them, reports its clicks, and
/// follows values as its binding texts say. A text is "target: path" or "target: @expression", such as "Title.text: Player.Name".
/// </summary>
public sealed partial class VuzComponent() : VuzBehaviour(provideMe: false)
{
    VuzTree _tree = VuzTree.Global;
    string? _prefixedId;
    ClassFlag? _active;
    ClassFlag? _enabled;

    public string Id { get; set; } = "";

    /// <summary>One class or several, separated by commas.</summary>
    public string Class { get; set; } = "";

    /// <summary>Under this tag the listeners can be removed together when the scene changes.</summary>
    public string? Tag { get; set; } = "view";

    /// <summary>Binds to this tree instead of the global one.</summary>
    public VuzTreeComponent? Tree { get; set; }

    /// <summary>Lets id and classes show and hide the object, unless a binding does.</summary>
    public bool AutoActiveBind { get; set; } = true;

    /// <summary>Lets id and classes switch the control on and off, unless a binding does.</summary>
    public bool AutoEnabledBind { get; set; } = true;

    public List<string> Binds { get; set; } = [];

    public bool GetIsActive() => _active?.IsOn ?? false;
    public bool GetIsEnabled() => _enabled?.IsOn ?? false;

    public ExpressionFunctions GetExpression() => Tree?.GetExpressionEngine() ?? ExpressionRunning;

    public IEnumerable<string> GetClasses() =>
        Class.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Distinct();

    /// <summary>Binds anew after a change of its settings.</summary>
    public void UpdateBinds() => ParseBinds();

    /// <summary>Binds as the settings say, in place of what was bound before.</summary>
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
        // Without a class nothing of the following applies, not even by id.
        if (classes.Length == 0) return;
        foreach (var name in classes) Register(EngineVuzClassPath + name);

        if (AutoActiveBind && !bound.Contains("active")) Listeners += _active.Listen(active => Object.Active = active, Tag);
        if (AutoEnabledBind && !bound.Contains("enabled") && Object.Get<Control>() is { } control)
            Listeners += _enabled.Listen(enabled => ButtonHelper.SetEnabledWithEffect(control, enabled), Tag);

        if (Object.FindButton() is { } clicked) BindClickActions(clicked, classes);

        ClassFlag FlagAt(VuzPath ids, VuzPath ofClasses) =>
            new(_tree, Id == "" ? null : ids + Id, Array.ConvertAll(classes, name => ofClasses + name));
    }

    /// <summary>Undoes exactly what was bound last, whatever the settings are by now.</summary>
    public void ClearBinds()
    {
        Listeners?.Dispose();
        _active = _enabled = null;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Whoever made the object may have bound it already.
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

    /// <summary>Tells the clicks to whoever listens to the object's id or to one of its classes.</summary>
    void BindClickActions(Control button, string[] classes)
    {
        var paths = classes.Select(name => EngineVuzClassPath + name + "Click").ToList();
        if (Id != "") paths.Insert(0, EngineVuzIdPath + Id + "Click");
        OnClick(button, () => paths.ForEach(path => _tree.DoAction(path, button)));
    }

    // Each by itself, so that one that fails doesn't silence the others.
    void OnClick(Control button, Action action)
    {
        void Click() => Guard.Run(action);
        button.Clicked += Click;
        Listeners += new DisposableAction(() => button.Clicked -= Click);
    }
}
