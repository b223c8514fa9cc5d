using Halvex.Networking.Client;

namespace Tavrik.SubSystems;

/// <summary>
/// Keeps the connection to the game server for the whole run. A lost one comes back by itself, and the player is logged in again; when
/// that is refused, everything begins anew with the boot.
/// </summary>
public sealed partial class GameNetworkSubSystem : VuzModule
{
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(15);

    DateTime? _lostAt;
    bool _isKicked;

    public GameNetworkSubSystem()
    {
        TavrikClientGlobal.InitializeClient(GameClient);
        TavrikClientGlobal.Sender.KickedNotifyNotify += _ => _isKicked = true;
        GameClient.Connected += (_, _) => Logs.LogDebug("game server connected.");
        GameClient.Reconnected += (_, _) => LogInAgain();
    }

    /// <summary>It tries to reconnect only for a player who is logged in.</summary>
    public LongTermTcpNetworkClient GameClient { get; } =
        new(PacketFormats.Bson, compressed: true, logEvent: true, queueAction: true) { Name = "GameServer", TryReconnect = false };

    /// <summary>Whether the player has to decide how to go on: the server sent him away, or can't be reached for long.</summary>
    public bool IsLost => _isLoggedIn && !GameClient.IsConnected && (_isKicked || LocalTime.UtcNow - _lostAt >= _patience);

    public void Close() => GameClient.Close("bye");

    /// <summary>Tries at once to come back.</summary>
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
    }

    void LookAfterConnection()
    {
        if (!_isLoggedIn) return;
        _lostAt = GameClient.IsConnected ? null : _lostAt ?? LocalTime.UtcNow;
        GameClient.Update();
    }

    void Reboot(string reason)
    {
        Leave(reason);
        Rexes.LoadScene.Invoke(AppSubSystem.BeginScene);
    }

    // Whatever the old connection still tells is nobody's any more.
    void Leave(string reason)
    {
        _isLoggedIn = _isKicked = false;
        _lostAt = null;
        GameClient.TryReconnect = false;
        GameClient.Close(reason);
    }
}
