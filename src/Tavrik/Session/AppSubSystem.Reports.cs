using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.SubSystems;

// Reports errors to the server, for the developers.
partial class AppSubSystem
{
    // If so many errors are waiting, further ones are dropped, because most of them follow from the first ones.
    const int MaxReports = 50, ReportChannel = 6;

    readonly Queue<DebugClientError> _reportQueue = [];
    bool _isReporting;

    void ListenToErrors()
    {
        EngineVuzDevice.Instance.Logged += OnLog;
        Listeners += new DisposableAction(() => EngineVuzDevice.Instance.Logged -= OnLog);
    }

    void OnLog(LogMessageType type, object? message)
    {
        // An error in sending a report would only cause the next report.
        if (type != LogMessageType.Error || _isReporting) return;
        var exception = message as Exception ?? (message as ExceptionLogItem)?.Exception;
        var (error, detail) = (message is ExceptionLogItem item ? item.Message ?? exception?.Message : exception?.Message ?? $"{message}",
            exception?.ToString() ?? System.Environment.StackTrace);
        QueuedAction.Do(() =>
        {
            if (_reportQueue.Count < MaxReports) _reportQueue.Enqueue(new()
            {
                Operator = OpSettings.OpCode,
                AppVersion = OpSettings.Version,
                ResUrl = AppPrefs.ResoureUrl,
                Error = error!,
                Detial = detail,
            });
        });
    }

    // Sends one report in each step of the stage.
    void SendReport()
    {
        // Before the login, the server would refuse the report.
        if (_reportQueue.Count == 0 || !TavrikClientGlobal.IsLoggedIn
            || TavrikClientGlobal.GameClient is not { IsConnected: true } client || client.IsChannelBusy(ReportChannel)) return;
        _isReporting = true;
        try
        {
            TavrikClientGlobal.Sender.SendDebugClientError(_reportQueue.Dequeue());
        }
        finally
        {
            _isReporting = false;
        }
    }
}
