using Halvex.Extensions;
using StateMonitoring;
using Tavrik.SubSystems;

namespace Tavrik;

/// <summary>
/// Creates the application when the scene "GameBegin" opens for the first time: first registers all records, then
/// creates all modules. If the scene opens again, the game only boots again.
/// </summary>
public sealed class QuorlStartup : VuzBehaviour
{
    protected override void OnCreate()
    {
        Initialize(Theatre);
        base.OnCreate();
    }

    /// <summary>Creates the application, unless it already exists. Call this for scenes that are opened without the boot.</summary>
    /// <param name="host">Replaces the usual <see cref="StageHost"/>.</param>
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

    // The modules start and receive events in the order in which they are created.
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
