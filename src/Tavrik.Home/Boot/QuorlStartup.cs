using Halvex.Extensions;
using StateMonitoring;
using Tavrik.SubSystems;

namespace Tavrik;

/// <summary>
/// Builds the application when the scene "GameBegin" comes for the first time: all records, then all modules. Later visits find it
/// running and only boot again.
/// </summary>
public sealed class QuorlStartup : VuzBehaviour
{
    protected override void OnCreate()
    {
        Initialize(Theatre);
        base.OnCreate();
    }

    /// <summary>For scenes that begin without the boot. Does nothing while an application runs.</summary>
    /// <param name="host">The surroundings, if they aren't just the stage.</param>
    public static void Initialize(Theatre theatre, IVuzHost? host = null)
    {
        if (EngineVuzApplication.Instance != null) return;
        RegisterTypes();
        CreateModules(theatre);
        EngineVuzApplication.Initialize(host ?? new StageHost(theatre) { IsVerbose = DeveloperMode.IsOn });
    }

    static void RegisterTypes()
    {
        _ = new GuiFunctionFormatter();
        _ = new ControllerPlatformFormatter();
        _ = new JsControllerManager();
        _ = new HalvexPlatformFormatter();
        _ = new EnginePlatformFormatter();
        _ = new ClientModelFormatter();
        _ = new GuiTypesFormatter();
        _ = new LoginModelFormatter();
        _ = new LoginModelSenderInitializer();
        _ = new LoginModelUpdaterInitializer();
        _ = new ModelFormatter();
        _ = new QuestModelFormatter();
        _ = new GuildModelFormatter();
        _ = new ModelServerFormatter();
        _ = new ModelClientFormatter();
        _ = new ProtocolFormatter();
        _ = new ProtocolSenderInitializer();
        _ = new HalvexFormatter();
        _ = new StateMonitorModelFormatter();
        _ = new StateMonitorModelSenderInitializer();
        _ = new StateMonitorModelUpdaterInitializer();
    }

    // In the order in which they awake, start and receive events.
    static void CreateModules(Theatre theatre)
    {
        _ = new AppSubSystem();
        _ = new MappingSubSystem();
        _ = new ResourceSubSystem();
        _ = new CardImageSubSystem();
        _ = new GuiSubSystem();
        _ = new DataSubSystem();
        _ = new AccountNetworkSubSystem();
        _ = new GameNetworkSubSystem();
        _ = new ControllerSubSystem();
        _ = new AudioSubSystem(theatre);
        _ = new SupportSubSystem();
        _ = new LocalModSubSystem();
        _ = new Bootstrapper();
    }
}
