using Halvex;
using Halvex.Networking.Client;

namespace StateMonitoring;

/// <summary>
/// The connection to the monitor. If no monitor is running, this is only logged once, however often the client tries to
/// connect. The connection's own messages aren't logged.
/// </summary>
sealed class MonitorClient(PacketFormats format, bool compressed)
    : TcpNetworkClient(format, compressed, logEvent: false, queueAction: true)
{
    bool _hasFailed;

    protected override void _client_Connected()
    {
        _hasFailed = false;
        base._client_Connected();
    }

    protected override void _client_Error(Exception exception)
    {
        if (!_hasFailed) Logs.LogInfo($"No state monitor listens on {EndPoint}: tools/monitor starts one.");
        _hasFailed = true;
        base._client_Error(exception);
    }
}

/// <summary>Handles the monitor's messages.</summary>
sealed class MonitorUpdaters(StateMonitor monitor) : StateMonitorModelUpdaterFamily
{
    protected override void Update(LoginResult message) => monitor.IsLoggedIn = true;
    protected override void Update(RequestFullStateNotify message) => monitor.SendState();
    protected override void Update(AssetUpdateNotify message) => monitor.HandleAssetUpdatedNotify(message.AssetKeys);
}
