/*
 * Runs a script in an engine of its own and forwards the calls of a controller to it. The
 * constructor gives the engine the shared globals, then its own helpers and activators, runs the
 * script, and only then looks up the functions that it defined. Later, Call passes on events such
 * as Enter, and Find asks the script for objects by name. The states and triggers that the script
 * creates get their actions from ActionOf, so these run in the same engine and see the same global
 * variables.
 */
using Halvex.Controlling;
using Jint;
using Jint.Native;
using Jint.Runtime.Interop;

namespace Halvex.Extensions.JavaScript;

/// <summary>
/// A controller whose behaviour is defined by a script. The script contains global functions such as DoAction, which
/// receive the context. It creates its states and triggers with activators.
/// </summary>
public sealed partial class JsController : Controller
{
    /// <summary>
    /// Only for this controller. An entry here takes precedence over the activators of the
    /// environment, which other controllers can share.
    /// </summary>
    readonly Dictionary<Type, object> _activators = [];
    readonly HashSet<string> _used = new(StringComparer.Ordinal);
    readonly JsEnvironment _environment;
    readonly Jint.Engine _engine = ScriptAccess.CreateEngine();
    /// <summary>
    /// Looked up once, after the script has run, so a function assigned to one of these names later
    /// isn't noticed. The value is undefined if the script has no such function.
    /// </summary>
    readonly JsValue _doAction, _enter, _exit, _start, _stop, _update, _getController, _getTrigger, _getState, _getStateManager;

    public JsController(JsEnvironment environment, string source) : this(environment, JsProgram.Parse(source)) { }

    /// <summary>Runs the script, which defines its functions.</summary>
    public JsController(JsEnvironment environment, JsProgram program)
    {
        _environment = environment;
        // The shared globals come first, so the helpers set below replace a shared one of the same
        // name.
        environment.ConfigEngine(_engine);
        _engine.SetValue("IsEnabled", IsEnabled);
        _engine.SetValue("GetDefaultValue", new Func<object?>(static () => null));
        _engine.SetValue("GetActivator", new Func<JsValue, object>(type => GetActivator(type)));
        _engine.SetValue("GetType", new Func<string?, JsValue>(GetType));
        _engine.SetValue("Use", new Action<string>(Use));
        // Both must be registered before the script runs, because its top level can already ask
        // for them.
        AddActivator(typeof(State), new StateActivator(this));
        AddActivator(typeof(Trigger), new TriggerActivator(this));
        _engine.Execute(program.Program);

        _doAction = _engine.GetValue("DoAction");
        _enter = _engine.GetValue(SystemTypes.Enter);
        _exit = _engine.GetValue(SystemTypes.Exit);
        _start = _engine.GetValue(SystemTypes.Start);
        _stop = _engine.GetValue(SystemTypes.Stop);
        _update = _engine.GetValue(SystemTypes.Update);
        _getController = _engine.GetValue("GetController");
        _getTrigger = _engine.GetValue("GetTrigger");
        _getState = _engine.GetValue("GetState");
        _getStateManager = _engine.GetValue("StateStateManager");
    }

    public override void Start(FunctionContext ctx) => Call(_start, ctx);
    public override void Stop(FunctionContext ctx) => Call(_stop, ctx);
    public override void Enter(FunctionContext ctx) => Call(_enter, ctx);
    public override void Exit(FunctionContext ctx) => Call(_exit, ctx);
    public override void Update(FunctionContext ctx) => Call(_update, ctx);
    public override void DoAction(FunctionContext ctx) => Call(_doAction, ctx);

    public override Controller? GetController(string name) => Find<Controller>(_getController, name);
    public override Trigger? GetTrigger(string name) => Find<Trigger>(_getTrigger, name);
    public override State? GetState(string name) => Find<State>(_getState, name);
    public override StateMachine? GetStateMachine(string name) => Find<StateMachine>(_getStateManager, name);

    public void AddActivator(Type type, object activator)
    {
        ArgumentNullException.ThrowIfNull(type);
        ArgumentNullException.ThrowIfNull(activator);
        _activators[type] = activator;
    }

    /// <summary>
    /// The script sees a copy of the value, which has to be renewed after a change.
    /// </summary>
    protected override void OnEnabledChanged() => _engine?.SetValue("IsEnabled", IsEnabled);

    /// <summary>
    /// Expects a result of GetType. For an unknown name that is null, which ends in the exception
    /// here.
    /// </summary>
    object GetActivator(JsValue typeRef) => typeRef is TypeReference { ReferenceType: var type }
        ? _activators.GetValueOrDefault(type) ?? _environment.GetActivator(type) : throw new ArgumentNullException(nameof(typeRef));

    JsValue GetType(string? name) =>
        _environment.GetType(name) is { } type ? TypeReference.CreateTypeReference(_engine, type) : JsValue.Null;

    /// <summary>Runs another script of the game's data, so that this one can use its functions. Each script is only run once.</summary>
    void Use(string name)
    {
        // The name is recorded before the script runs, which ends circular use: if B uses C and C
        // uses B, the second call for B returns at once.
        if (!_used.Add(name)) return;
        var program = JsControllerManager.GetProgram(name) ?? throw new ArgumentException($"There is no script {name} to use.");
        _engine.Execute(program.Program);
    }

    void Call(JsValue function, object? argument)
    {
        if (!function.IsUndefined()) _engine.Invoke(function, argument);
    }

    /// <summary>
    /// The result is also null if the script returns nothing or an object of another type.
    /// </summary>
    T? Find<T>(JsValue function, string name) where T : class =>
        function.IsUndefined() ? null : _engine.Invoke(function, name).ToObject() as T;

    Action<FunctionContext>? ActionOf(JsValue function) =>
        function.IsNull() || function.IsUndefined() ? null : context => _engine.Invoke(function, context);
}
