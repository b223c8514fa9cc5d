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
/// The base of tests with the real servers and the game's own content. The test is the main thread of the servers and of
/// the game's client, whose player is logged in.
/// </summary>
public abstract class ServersTest : FreshProcess
{
    /// <summary>How long a busy machine may take for a step that will come.</summary>
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(60);

    readonly TcpNetworkClient _client = new(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: true);

    protected ServersTest(ServerOptions? options = null)
    {
        Content.LoadWorld();
        Content.OpenGame();
        Servers = new(options);
        TavrikClientGlobal.InitializeClient(_client);
        LogIn("mo");
    }

    protected GameServers Servers { get; private set; }
    protected IPEndPoint GameServer => Servers.World.GameServer;
    protected static ProtocolSender Sender => TavrikClientGlobal.Sender;

    /// <summary>The player as his client knows him.</summary>
    protected static GameDataCache Client => TavrikClientGlobal.DataCache;

    /// <summary>The same player on the server. To be asked for anew after each request.</summary>
    private protected Player Player => Servers.World.Players.Get(Client.PlayerId);

    /// <summary>The reply to a request; a refusal is thrown. Either way the client's data equals the server's afterwards.</summary>
    protected T Ask<T>(IFuture<T> request) where T : class
    {
        T? reply = null;
        ErrorResult? error = null;
        request.OnResult(result => reply = result).OnError(result => error = result);
        Until(() => reply != null || error != null);
        if (_client.IsConnected && Client.Data != null) Assert.Null(CacheState.Difference(Client, Player));
        return reply ?? throw new ExecuteException(error!.StatusCode!);
    }

    /// <summary>Changes the player as a request would, and stores and tells it.</summary>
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

    /// <summary>The code with which a request is refused.</summary>
    protected string Refusal<T>(IFuture<T> request) where T : class => Assert.Throws<ExecuteException>(() => Ask(request)).StatusCode;

    /// <summary>Runs the steps of client and servers until something has happened.</summary>
    protected void Until(Func<bool> condition)
    {
        var start = TimeProvider.System.GetTimestamp();
        while (!condition())
        {
            Assert.True(TimeProvider.System.GetElapsedTime(start) < _patience, "Still waiting.");
            Device.Queue.Update();
            Servers.Update();
            Thread.Yield();
        }
    }

    /// <summary>Logs in with an account, which is new to the servers if nobody came with it before.</summary>
    protected GameLoginResult LogIn(string userId)
    {
        var account = LogInAccount(userId);
        Connect(_client, GameServer);
        return Ask(Sender.SendGameLogin(Show(account)));
    }

    /// <summary>The ticket of an account, as the game server wants to see it.</summary>
    protected static GameLogin Show(UserLoginResultV2 account) =>
        new() { PlayerId = account.PlayerId, Time = account.Time, MD5 = account.MD5 };

    protected UserLoginResultV2 LogInAccount(string userId) => AskLoginServer(sender =>
        sender.SendGooglePlayLogin(new() { Operator = "gr", UserId = userId, MachineCode = "code of " + userId }));

    /// <summary>Asks the login server over a connection of its own, as clients do.</summary>
    protected T AskLoginServer<T>(Func<LoginModelSender, IFuture<T>> ask) where T : class
    {
        using var client = Connect(Servers.EndPoint);
        var sender = new LoginModelSender();
        sender.SetRequester(client);
        return Ask(ask(sender));
    }

    /// <summary>A further client, which keeps no data.</summary>
    protected TcpNetworkClient Connect(IPEndPoint server)
    {
        var client = new TcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: true);
        client.TryReconnect = false;
        Connect(client, server);
        return client;
    }

    /// <summary>Stops the servers and starts them with what is stored.</summary>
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
