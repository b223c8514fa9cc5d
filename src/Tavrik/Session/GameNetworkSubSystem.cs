using Halvex.Networking.Client;
using Tavrik.Protocol;

namespace Tavrik.SubSystems;

/// <summary>
/// Keeps the connection to the game server. If it is lost, the client reconnects and logs the player in again
/// automatically. If the server refuses the login, the game starts again from the boot.
/// </summary>
public sealed partial class GameNetworkSubSystem : VuzModule
{
    static readonly TimeSpan _timeout = TimeSpan.FromSeconds(15);

    DateTime? _lostAt;
    bool _isKicked, _isLoggingInAgain;

    public GameNetworkSubSystem()
    {
        TavrikClientGlobal.InitializeClient(GameClient);
        TavrikClientGlobal.Sender.KickedNotifyNotify += _ => _isKicked = true;
        GameClient.Connected += (_, _) => Logs.LogDebug("game server connected.");
        GameClient.ChannelReceived += (_, e) => _hasAnswerSinceLogin |= e.Package is not (GameLoginResult or ErrorResult);
        GameClient.Reconnected += (_, _) => LogInAgain();
    }

    /// <summary>The client of the game server. It only reconnects automatically while a player is logged in.</summary>
    public LongTermTcpNetworkClient GameClient { get; } =
        new(PacketFormats.Bson, compressed: true, logEvent: true, queueAction: true) { Name = "GameServer", TryReconnect = false };

    /// <summary>
    /// Whether the player has to decide how to continue, because the server has kicked them or hasn't been reachable
    /// for some time.
    /// </summary>
    // The difference is negative if the clock was set back.
    public bool IsLost => _isLoggedIn && !IsOnline && (_isKicked || (LocalTime.UtcNow - _lostAt)?.Duration() >= _timeout);

    // A connection alone isn't enough: servers that hang still accept them, and so does another program on the same port.
    bool IsOnline => GameClient.IsConnected && !_isLoggingInAgain;

    public void Close() => GameClient.Close("bye");

    public void Reconnect()
    {
        _isKicked = false;
        _lostAt = LocalTime.UtcNow;
        GameClient.TryReconnect = true;
        GameClient.Reconnect();
    }

    protected override void OnStart()
    {
        Rexes.ForceReboot.AddActionListener(() => Reboot("relogin"));
        Rexes.GameLogin.AddActionListener(DoGameServerLogin);
        Rexes.GameDebugLogin.AddActionListener(DoDebugGameLogin);
        Rexes.SecondAction.AddActionListener(LookAfterConnection);
        Rexes.Latency.SetComputed(() => GameClient.AverageLatency);
        ListenToLateAttacks(TavrikClientGlobal.DataCache);
    }

    void LookAfterConnection()
    {
        if (!_isLoggedIn) return;
        _lostAt = IsOnline ? null : _lostAt ?? LocalTime.UtcNow;
        GameClient.Update();
    }

    void Reboot(string reason)
    {
        Leave(reason);
        Rexes.LoadScene.Invoke(AppSubSystem.BeginScene);
    }

    // Logs the player out, and closes the connection without reconnecting.
    void Leave(string reason)
    {
        _isLoggedIn = _isKicked = _isLoggingInAgain = false;
        _lostAt = null;
        GameClient.TryReconnect = false;
        GameClient.Close(reason);
    }
}
