using System.Net;
using Halvex;
using Halvex.Networking.Client;
using Halvex.Tests;
using Tavrik.LoginModel;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Server;
using Tavrik.Tests.Mirroring;

namespace Tavrik.Tests.Server;

/// <summary>
/// The base class of tests with the real servers and the game's own content. The test is the main thread of the servers
/// and of the client, whose player is already logged in.
/// </summary>
public abstract partial class ServersTest : StaticStateTest
{
    /// <summary>The time limit for events that are expected to happen. Only a very busy machine comes near it.</summary>
    static readonly TimeSpan _timeout = TimeSpan.FromSeconds(60);

    readonly TcpNetworkClient _client = new(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: true);

    protected ServersTest(ServerOptions? options = null)
    {
        Content.LoadWorld();
        Content.UnlockParts();
        Servers = new(options);
        TavrikClientGlobal.InitializeClient(_client);
        LogIn("mo");
    }

    protected GameServers Servers { get; private set; }
    protected IPEndPoint GameServer => Servers.Context.GameServer;
    protected static ProtocolSender Sender => TavrikClientGlobal.Sender;

    /// <summary>The client's copy of the player's data.</summary>
    protected static GameDataCache Client => TavrikClientGlobal.DataCache;

    /// <summary>The player on the server. Read this property again after each request, because the object may have been replaced.</summary>
    private protected Player Player => Servers.Context.Players.Get(Client.PlayerId);

    /// <summary>
    /// Waits for the reply to a request and returns it. Throws an exception if the request is refused. In both cases,
    /// client and server must have the same data afterwards.
    /// </summary>
    protected T Ask<T>(IFuture<T> request) where T : class
    {
        T? reply = null;
        ErrorResult? error = null;
        request.OnResult(result => reply = result).OnError(result => error = result);
        Until(() => reply != null || error != null);
        if (_client.IsConnected && Client.Data != null) Assert.Null(CacheState.Difference(Client, Player));
        return reply ?? throw new ExecuteException(error!.StatusCode!);
    }

    /// <summary>Changes the player on the server, as a request does. The change is stored and the client is notified.</summary>
    private protected T Change<T>(Func<Player, T> change)
    {
        var result = change(Player);
        Ask(Sender.SendHeartBeat(new()));
        return result;
    }

    private protected void Change(Action<Player> change) => Change(player =>
    {
        change(player);
        return true;
    });

    /// <summary>Returns the status code with which a request is refused.</summary>
    protected string Refusal<T>(IFuture<T> request) where T : class => Assert.Throws<ExecuteException>(() => Ask(request)).StatusCode;

    /// <summary>Plays all battles of neighbours, and decides whether the neighbours win. The next heartbeat stores the results.</summary>
    protected void PlayBattles(bool isWon)
    {
        while (Servers.NeighbourBattles.Next is { } battle)
            Servers.NeighbourBattles.Finish(battle, new() { TowerCleared = isWon, Score = int.MaxValue });
    }

    /// <summary>Runs client and servers until the condition is true.</summary>
    protected void Until(Func<bool> condition)
    {
        var start = TimeProvider.System.GetTimestamp();
        while (!condition())
        {
            Assert.True(TimeProvider.System.GetElapsedTime(start) < _timeout, "Still waiting.");
            Device.Queue.Update();
            Servers.Update();
            Thread.Yield();
        }
    }

    /// <summary>Logs in with an account. The servers create it if it doesn't exist.</summary>
    protected GameLoginResult LogIn(string userId)
    {
        var account = LogInAccount(userId);
        Connect(_client, GameServer);
        return Ask(Sender.SendGameLogin(Show(account)));
    }

    /// <summary>Returns the request that logs in to the game server with the ticket of an account.</summary>
    protected static GameLogin Show(UserLoginResultV2 account) =>
        new() { PlayerId = account.PlayerId, Time = account.Time, MD5 = account.MD5 };

    protected UserLoginResultV2 LogInAccount(string userId) => AskLoginServer(sender =>
        sender.SendGooglePlayLogin(new() { Operator = "gr", UserId = userId, MachineCode = "code of " + userId }));

    /// <summary>Sends a request to the login server over its own connection, as the game does.</summary>
    protected T AskLoginServer<T>(Func<LoginModelSender, IFuture<T>> ask) where T : class
    {
        using var client = Connect(Servers.EndPoint);
        var sender = new LoginModelSender();
        sender.SetRequester(client);
        return Ask(ask(sender));
    }

    /// <summary>Connects another client, which doesn't store any data.</summary>
    protected TcpNetworkClient Connect(IPEndPoint server)
    {
        var client = new TcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: true);
        client.TryReconnect = false;
        Connect(client, server);
        return client;
    }

    /// <summary>Stops the servers and starts them again with the stored data.</summary>
    protected void Restart(ServerOptions options)
    {
        Servers.Dispose();
        Servers = new(options);
        Until(() => !_client.IsConnected);
    }

    public override void Dispose()
    {
        _client.Dispose();
        Servers.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    void Connect(TcpNetworkClient client, IPEndPoint server)
    {
        client.Connect(server);
        Until(() => client.IsConnected);
    }
}
