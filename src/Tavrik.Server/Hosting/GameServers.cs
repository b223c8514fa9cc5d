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
    /// <exception cref="StorageException">The database can't be used.</exception>
    public GameServers(ServerOptions? options = null)
    {
        options ??= new();
        RegisterRecords();
        _loginServer = CreateServer(options.Port);
        _database = DatabaseFile.Open(options.Folder);
        try
        {
            _loginServer.Start();
            _gameServer = StartBeside(EndPoint.Port + 1, static port =>
            {
                var server = CreateServer(port);
                server.Start();
                return server;
            });
            if (options.ResourceFolder is { } folder) _resources = StartBeside(EndPoint.Port + 2, port => new ResourceServer(folder, port));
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

    /// <summary>Whether anybody has ever logged in.</summary>
    public bool HasAccounts => !_context.Accounts.AreEmpty;

    /// <summary>The servers' clock, which may differ from the client's.</summary>
    public Func<DateTime> Clock { get; set; } = () => LocalTime.UtcNow;

    /// <summary>The battles of neighbours, which the program has to play for the servers.</summary>
    public NeighbourBattles NeighbourBattles => _context.NeighbourBattles;

    internal ServerContext Context => _context;
    internal Database Database => _database;

    /// <summary>The number of requests received so far.</summary>
    internal int Requests { get; private set; }

    /// <summary>Closes all connections to the game server. Clients can connect again.</summary>
    internal void Disconnect()
    {
        foreach (var session in _gameServer.Sessions.ToArray()) session.Close();
    }

    /// <summary>Renames a damaged database, so that the next start creates a new one. Any other database stays.</summary>
    /// <exception cref="StorageException">The database isn't damaged.</exception>
    public static void SetAside(string folder) => DatabaseFile.SetAside(folder);

    /// <summary>Whether the next login with this account finds its player.</summary>
    public bool CanLogIn((string Operator, string User) account, string machineCode) =>
        _context.Accounts.Find(account.Operator, account.User) is var (id, proof)
        && proof.AsSpan().SequenceEqual(Accounts.Hash(machineCode)) && _context.Players.CanRead(id);

    /// <summary>
    /// Removes an account, so that its next login creates a new player. The data of the old one stays in the database.
    /// Call this before anybody has logged in.
    /// </summary>
    public void RemoveAccount((string Operator, string User) account)
    {
        _context.Accounts.Remove(account.Operator, account.User);
        _database.ReleaseSavepoint();
        _database.Commit();
    }

    /// <summary>Handles all requests that have arrived. The replies are sent once the changes are on disk.</summary>
    public void Update()
    {
        if (_transactions.IsWriting) return;
        var clientsClock = ModelClock.ServerClock;
        ModelClock.ServerClock = new StoppedClock(Clock());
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
    /// Starts a server on a port next to the login server's, so that running clients find it again after a restart. If
    /// that port is taken, a free one is used.
    /// </summary>
    static T StartBeside<T>(int port, Func<int, T> start)
    {
        if (port <= IPEndPoint.MaxPort)
            try
            {
                return start(port);
            }
            catch (SocketException)
            {
                Logs.LogInfo($"Port {port} is taken: another one is used.");
            }
        return start(0);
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
