using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;
using StateMonitoring;

/// <summary>Connects the application with tools/monitor until the program ends. Only used in developer mode.</summary>
public sealed class MonitorComponent : VuzBehaviour
{
    public string LoginIP { get; init; } = "127.0.0.1";
    public int LoginPort { get; init; } = 44772;
    public string LoginName { get; init; } = "Development";
    public PacketFormats PacketFormat { get; init; } = PacketFormats.Bson;
    public bool Compressed { get; init; }
    public bool LogVuzEnabled { get; init; }

    // The action is queued, so that the other objects of the scene start first.
    protected override void OnStart() => QueuedAction.Do(() =>
    {
        if (EngineVuzApplication.IsPublishingPlatform || EngineVuzApplication.Instance is not { Monitor: null } application)
            return;
        application.SetMonitor(new StateMonitor(VuzTree.Global, VuzMapper.Global, EngineVuzApplication.UpdateAction)
        {
            LoginIP = LoginIP,
            LoginPort = LoginPort,
            LoginName = LoginName,
            PacketFormat = PacketFormat,
            Compressed = Compressed,
            LogVuzEnabled = LogVuzEnabled,
        });
    });
}
