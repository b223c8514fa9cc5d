using System.Net;
using System.Net.Sockets;
using Tavrik.GuildModel;
using Tavrik.LoginModel;
using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>
/// The login server, the game server and an optional server for resources. They handle requests in <see cref="Update"/>,
/// which has to be called in every step of the game, and share their tables with a client in the same process.
/// </summary>
public sealed class GameServers : IDisposable
{
    /// <summary>The maximum length of messages before the login, in bytes. All of them are short.</summary>
    const int MaxLoginLength = 4096;

    readonly Database _database;
    readonly TcpNetworkServer _loginServer;
    readonly TcpNetworkServer _gameServer;
    readonly ResourceServer? _resources;
    readonly ServerContext _context;
    readonly Transactions _transactions;

    /// <summary>Opens the database and starts listening.</summary>
    /// <exception cref="StorageException">The database is in use or was written by a newer version of the game.</exception>
    public GameServers(ServerOptions? options = null)
    {
        options ??= new();
        RegisterRecords();
        _loginServer = CreateServer(options.Port);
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
        _context = new(_database, new(_gameServer), options) { GameServer = _gameServer.EndPoint, Versions = new(options, _resources) };
        _transactions = new(_database, _context);
        Serve(_loginServer, new(typeof(UserLoginResultV2).Namespace!, _context));
        Serve(_gameServer, new(typeof(GameLoginResult).Namespace!, _context));
        _gameServer.SessionClosed += (_, e) => _context.Connections.Remove((TcpNetworkSession)e.Session);
    }

    /// <summary>The address of the login server, which tells clients where the game server is.</summary>
    public IPEndPoint EndPoint => _loginServer.EndPoint;

    /// <summary>
    /// Where a damaged database was moved to; null if there was no damage. All players have lost their progress and
    /// should be told.
    /// </summary>
    public string? DamagedFile { get; }

    /// <summary>The servers' clock, which may differ from the client's.</summary>
    public Func<DateTime> Clock { get; set; } = () => LocalTime.UtcNow;

    /// <summary>The battles of neighbours, which the program has to play for the servers.</summary>
    public NeighbourBattles NeighbourBattles => _context.NeighbourBattles;

    internal ServerContext Context => _context;

    /// <summary>The number of requests received so far.</summary>
    internal int Requests { get; private set; }

    /// <summary>Closes all connections to the game server. Clients can connect again.</summary>
    internal void Disconnect()
    {
        foreach (var session in _gameServer.Sessions.ToArray()) session.Close();
    }

    /// <summary>Handles all requests that have arrived. The replies are sent once the changes are on disk.</summary>
    public void Update()
    {
        if (_transactions.IsWriting) return;
        var clientsClock = ModelClock.ServerClock;
        ModelClock.ServerClock = new(Clock());
        try
        {
            _loginServer.Update();
            _gameServer.Update();
            _context.BackgroundWork.Update();
            _transactions.Commit();
        }
        finally
        {
            ModelClock.ServerClock = clientsClock;
        }
    }

    /// <summary>Closes all connections, waits until all changes are on disk and closes the database.</summary>
    public void Dispose()
    {
        _loginServer.Stop();
        _gameServer?.Stop();
        _resources?.Dispose();
        _transactions?.WaitForDisk();
        _database.Dispose();
    }

    /// <summary>
    /// Starts the game server on the port after the login server's, so that clients find it again after a restart. If
    /// that port is taken, a free one is used.
    /// </summary>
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
            var server = CreateServer(port);
            server.Start();
            return server;
        }
    }

    static TcpNetworkServer CreateServer(int port) => new(new(IPAddress.Loopback, port))
    {
        LoginFormatter = new LZ4PacketFormatter(PacketFormatter.CreatePacketFormatter(PacketFormats.Bson))
        {
            MaxReadLength = MaxLoginLength,
        },
    };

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
