using Halvex;
using Halvex.Networking.Client;

namespace StateMonitoring;

/// <summary>Says only once that nobody listens, however often it tries. Its own traffic is no news for the monitor.</summary>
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

/// <summary>What the monitor's messages do.</summary>
sealed class MonitorUpdaters(StateMonitor monitor) : StateMonitorModelUpdaterFamily
{
    protected override void Update(LoginResult message) => monitor.IsLoggedIn = true;
    protected override void Update(RequestFullStateNotify message) => monitor.SendState();
    protected override void Update(AssetUpdateNotify message) => monitor.HandleAssetUpdatedNotify(message.AssetKeys);
}
