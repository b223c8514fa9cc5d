using System.Net;
using System.Net.Sockets;
using Tavrik.GuildModel;
using Tavrik.LoginModel;
using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>
/// The servers of one machine: for logins, for the game and, if need be, for resources. They work in the steps of the game,
/// with the game's records; call <see cref="Update"/> in each. Only sockets and the disk work beside it.
/// </summary>
public sealed class GameServers : IDisposable
{
    readonly Database _database;
    readonly TcpNetworkServer _loginServer;
    readonly TcpNetworkServer _gameServer;
    readonly ResourceServer? _resources;
    readonly World _world;
    readonly Transactions _transactions;

    /// <summary>Opens the stored data and the ports.</summary>
    /// <exception cref="StorageException">The data is in use, or a newer game's.</exception>
    public GameServers(ServerOptions? options = null)
    {
        options ??= new();
        RegisterRecords();
        _loginServer = new(new(IPAddress.Loopback, options.Port));
        _database = DatabaseFile.Open(options.Folder, out var damaged);
        DamagedFile = damaged;
        try
        {
            if (options.ResourceFolder != null) _resources = new(options.ResourceFolder);
            _loginServer.Start();
            _gameServer = StartGameServer(options.Port);
        }
        catch
        {
            Dispose();
            throw;
        }
        _world = new(_database, new(_gameServer), options) { GameServer = _gameServer.EndPoint, Versions = new(options, _resources) };
        _transactions = new(_database, _world);
        Serve(_loginServer, new(typeof(UserLoginResultV2).Namespace!, _world));
        Serve(_gameServer, new(typeof(GameLoginResult).Namespace!, _world));
        _gameServer.SessionClosed += (_, e) => _world.Connections.Remove((TcpNetworkSession)e.Session);
    }

    /// <summary>The login server's address, which is all that a client needs.</summary>
    public IPEndPoint EndPoint => _loginServer.EndPoint;

    /// <summary>Where the stored data lies that couldn't be read; the players have begun anew, and should be told.</summary>
    public string? DamagedFile { get; }

    /// <summary>The servers' time, which may differ from the client's.</summary>
    public Func<DateTime> Clock { get; set; } = () => LocalTime.UtcNow;

    /// <summary>What neighbours do is played by the program.</summary>
    public NeighbourBattles NeighbourBattles => _world.NeighbourBattles;

    internal World World => _world;

    /// <summary>How many have arrived.</summary>
    internal int Requests { get; private set; }

    /// <summary>Ends the connections of all players, who may come back.</summary>
    internal void Disconnect()
    {
        foreach (var session in _gameServer.Sessions.ToArray()) session.Close();
    }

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
            _world.SideWork.Update();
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
        _gameServer?.Stop();
        _resources?.Dispose();
        _transactions?.Finish();
        _database.Dispose();
    }

    /// <summary>Beside the login server, so that games find it again after a restart; elsewhere if that port is taken.</summary>
    static TcpNetworkServer StartGameServer(int loginPort)
    {
        if (loginPort is > 0 and < IPEndPoint.MaxPort)
            try
            {
                return Start(loginPort + 1);
            }
            catch (SocketException)
            {
                Logs.LogInfo($"Port {loginPort + 1} is taken: the game server uses another one.");
            }
        return Start(0);

        static TcpNetworkServer Start(int port)
        {
            var server = new TcpNetworkServer(new(IPAddress.Loopback, port));
            server.Start();
            return server;
        }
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
        server.Received += (session, info) =>
        {
            Requests++;
            _transactions.Execute(commands.Find(info.Body), session, info);
        };
    }
}
