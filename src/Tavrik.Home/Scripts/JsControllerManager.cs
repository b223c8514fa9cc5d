using Halvex.Controlling;
using Halvex.Extensions.JavaScript;

namespace Halvex.Extensions;

/// <summary>Makes controllers out of the scripts in the data, by name. Each script is read once for each load of data.</summary>
public sealed class JsControllerManager : IInitialize
{
    static readonly Dictionary<string, JsProgram> _programs = new(StringComparer.Ordinal);

    static JsControllerManager() => ProcessState.OnReset(Clear);

    public JsControllerManager() => Initialize();

    /// <summary>What all scripts may ask for.</summary>
    public static JsEnvironment Environment { get; } = CreateEnvironment();

    public static void Initialize()
    {
        if (!DataStorage.ContainsRawDataResolver(typeof(Controller))) DataStorage.RegisterRawDataResolver<Controller>(CreateController!);
    }

    /// <summary>A new controller each time; null if the data has no script of that name.</summary>
    public static Controller? GetController(string? name) => Create(name, () => Read(name));

    public static Controller? CreateController(string? name, RawStringData data) => Create(name, () => data.Data);

    /// <summary>To be called when other data was loaded.</summary>
    public static void Clear() => _programs.Clear();

    /// <summary>A script that others build on.</summary>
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
