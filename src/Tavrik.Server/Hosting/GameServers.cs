using System.Net;
using Tavrik.GuildModel;
using Tavrik.LoginModel;
using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>
/// The login server and the game server of one machine. They work in the steps of the game, with the game's records; call
/// <see cref="Update"/> in each. Only sockets and the disk work beside it.
/// </summary>
public sealed class GameServers : IDisposable
{
    readonly Database _database;
    readonly TcpNetworkServer _loginServer;
    readonly TcpNetworkServer _gameServer = new(new(IPAddress.Loopback, 0));
    readonly World _world;
    readonly Transactions _transactions;

    /// <summary>Opens the stored data and the ports.</summary>
    public GameServers(ServerOptions? options = null)
    {
        options ??= new();
        RegisterRecords();
        _loginServer = new(new(IPAddress.Loopback, options.Port));
        _database = DatabaseFile.Open(options.Folder);
        try
        {
            _gameServer.Start();
            _loginServer.Start();
        }
        catch
        {
            Dispose();
            throw;
        }
        _world = new(_database, new(_gameServer), options) { GameServer = _gameServer.EndPoint };
        _transactions = new(_database, _world);
        Serve(_loginServer, new(typeof(UserLoginResultV2).Namespace!, _world));
        Serve(_gameServer, new(typeof(GameLoginResult).Namespace!, _world));
        _gameServer.SessionClosed += (_, e) => _world.Connections.Remove((TcpNetworkSession)e.Session);
    }

    /// <summary>The login server's address, which is all that a client needs.</summary>
    public IPEndPoint EndPoint => _loginServer.EndPoint;

    /// <summary>The servers' time, which may differ from the client's.</summary>
    public Func<DateTime> Clock { get; set; } = () => LocalTime.UtcNow;

    internal World World => _world;

    /// <summary>Answers what has arrived. Answers leave as soon as what they tell is stored.</summary>
    public void Update()
    {
        if (_transactions.IsWriting) return;
        var clientsClock = ModelClock.Server;
        ModelClock.Server = new(Clock());
        try
        {
            _loginServer.Update();
            _gameServer.Update();
            _transactions.Commit();
        }
        finally
        {
            ModelClock.Server = clientsClock;
        }
    }

    /// <summary>Ends all connections and closes the file. What was answered is stored.</summary>
    public void Dispose()
    {
        _loginServer.Stop();
        _gameServer.Stop();
        _transactions?.Finish();
        _database.Dispose();
    }

    static void RegisterRecords()
    {
        _ = new ModelFormatter();
        _ = new QuestModelFormatter();
        _ = new GuildModelFormatter();
        _ = new ModelServerFormatter();
        _ = new LoginModelFormatter();
        _ = new ProtocolFormatter();
        _ = new StorageFormatter();
    }

    void Serve(TcpNetworkServer server, ServerCommands commands)
    {
        server.AddService(commands);
        server.Received += (session, info) => _transactions.Execute(commands.Find(info.Body), session, info);
    }
}
