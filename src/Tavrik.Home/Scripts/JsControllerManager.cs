using Halvex.Controlling;
using Halvex.Extensions.JavaScript;

namespace Halvex.Extensions;

/// <summary>Creates controllers from the scripts in the game's data. Each script is only parsed once, until new data is loaded.</summary>
public sealed class JsControllerManager : IInitialize
{
    static readonly Dictionary<string, JsProgram> _programs = new(StringComparer.Ordinal);

    static JsControllerManager() => ProcessState.OnReset(Clear);

    public JsControllerManager() => Initialize();

    /// <summary>The types that all scripts can use.</summary>
    public static JsEnvironment Environment { get; } = CreateEnvironment();

    public static void Initialize()
    {
        if (!DataStorage.ContainsRawDataResolver(typeof(Controller)))
            DataStorage.RegisterRawDataResolver<Controller>(CreateController!);
    }

    /// <summary>Returns a new controller for a script, or null if there is no script with this name.</summary>
    public static Controller? GetController(string? name) => Create(name, () => Read(name));

    public static Controller? CreateController(string? name, RawStringData data) => Create(name, () => data.Data);

    /// <summary>Forgets all parsed scripts. Call this when new data has been loaded.</summary>
    public static void Clear() => _programs.Clear();

    /// <summary>Returns a script that is used by another one.</summary>
    internal static JsProgram? GetProgram(string? name) => GetProgram(name, () => Read(name));

    static string? Read(string? name) => DataStorage.GetRawData(name)?.FirstOrDefault()?.Data;

    static JsController? Create(string? name, Func<string?> read) =>
        GetProgram(name, read) is { } program ? new(Environment, program) : null;

    static JsProgram? GetProgram(string? name, Func<string?> read)
    {
        if (string.IsNullOrEmpty(name)) return null;
        if (!_programs.TryGetValue(name, out var program))
        {
            if (read() is not { } source) return null;
            _programs[name] = program = JsProgram.Parse(source, name);
        }
        return program;
    }

    static JsEnvironment CreateEnvironment()
    {
        var environment = new JsEnvironment();
        environment.AddType(typeof(DataStorage));
        environment.AddType<TriggerCollection>();
        environment.AddType<Trigger>();
        environment.AddType<StateMachine>();
        environment.AddType<State>();
        environment.AddType(typeof(ControllerPlatform));
        environment.AddType(typeof(EnginePlatform));
        environment.AddType(typeof(HalvexPlatform));
        environment.AddType(typeof(GuiFunction));
        environment.AddType(typeof(GameFunction));
        environment.AddType(typeof(GuiTypes));
        return environment;
    }
}
