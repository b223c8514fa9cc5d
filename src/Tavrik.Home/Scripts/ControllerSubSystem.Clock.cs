using Halvex.Controlling;

namespace Tavrik.SubSystems;

// Everything that happens in each step, every second or every ten seconds.
partial class ControllerSubSystem
{
    static readonly TimeSpan _second = TimeSpan.FromSeconds(1), _heartBeat = TimeSpan.FromSeconds(10);

    readonly ActionQueue _secondActionQueue = new();
    DateTime _lastSecond, _lastHeartBeat;
    bool _lastSignalWeak;

    // The errors of Update that have been logged since the last change of scripts.
    readonly HashSet<string> _updateErrors = [];

    void Update()
    {
        Update(_levelController);
        Update(_mainlineController);
        Update(_globalController);
        var now = LocalTime.UtcNow;
        if (IsDue(ref _lastSecond, _second, now)) DoSecond();
        if (_globalController != null && IsDue(ref _lastHeartBeat, _heartBeat, now)) SendHeartBeat();
    }

    void Update(Controller? controller)
    {
        try
        {
            controller?.Update(_context);
        }
        catch (Exception e)
        {
            // A mistake in a script usually fails in every step, and one message is enough.
            if (_updateErrors.Add(e.Message)) e.LogError();
        }
    }

    // Uses the real time, which doesn't depend on the speed of a game. The difference is negative if the clock was set back.
    static bool IsDue(ref DateTime last, TimeSpan span, DateTime now)
    {
        if ((now - last).Duration() < span) return false;
        last = now;
        return true;
    }

    void DoSecond()
    {
        _secondActionQueue.Update();
        var client = GameClient;
        var isWeak = client?.IsSignalWeak == true;
        if (isWeak != _lastSignalWeak) Rexes.IsGameSignalWeak.Value = _lastSignalWeak = isWeak;
        client?.HealthCheck();
        Rexes.SecondAction.Invoke();
    }

    static void SendHeartBeat()
    {
        if (GameClient is not { IsConnected: true } client || client.IsChannelBusy(3)) return;
        // At a heartbeat, the server settles a battle that has timed out as lost. A win that is still to be reported has to
        // come first, even if the machine was asleep during the show.
        if (VuzMapper.Global.Get<QuorlBoard>() != null && Rexes.LocalLevelRequest.Value != null) return;
        Sender.SendHeartBeat(new() { Latency = Rexes.Latency.Value });
    }
}
