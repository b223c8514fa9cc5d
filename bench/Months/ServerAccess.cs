using System.Net;
using Halvex;
using Halvex.EngineVuz;
using Halvex.Networking.Client;
using Tavrik;
using Tavrik.LoginModel;
using Tavrik.Server;

namespace Bench.Months;

/// <summary>The game's own servers and a client that is connected to them. Requests wait for their replies.</summary>
sealed class ServerAccess : IDisposable
{
    readonly TcpNetworkClient _client = CreateClient(), _loginClient = CreateClient();
    readonly LoginModelSender _login = new();
    readonly string _user;

    /// <param name="clock">The clock of the servers.</param>
    public ServerAccess(string user, Func<DateTime> clock)
    {
        _user = user;
        Servers = new() { Clock = clock };
        TavrikClientGlobal.InitializeClient(_client);
        Connect(_loginClient, Servers.EndPoint);
        _login.SetRequester(_loginClient);
        Connect(_client, new(Servers.EndPoint.Address, GetAccount().GameServerPort));
    }

    public GameServers Servers { get; }

    public void LogIn()
    {
        // The game server refuses tickets from the login server after 30 days.
        var account = GetAccount();
        Ask(TavrikClientGlobal.Sender.SendGameLogin(new() { PlayerId = account.PlayerId, Time = account.Time, MD5 = account.MD5 }));
    }

    UserLoginResultV2 GetAccount() => Ask(_login.SendGooglePlayLogin(new() { UserId = _user, MachineCode = _user }))!;

    /// <summary>Waits for the reply. Returns null if the request is refused.</summary>
    public T? Ask<T>(IFuture<T> request) where T : class
    {
        T? reply = null;
        var isAnswered = false;
        request.OnResult(result => (reply, isAnswered) = (result, true)).OnError(_ => isAnswered = true);
        while (!isAnswered) Step();
        return reply;
    }

    void Connect(TcpNetworkClient client, IPEndPoint endPoint)
    {
        client.Connect(endPoint);
        while (!client.IsConnected) Step();
    }

    void Step()
    {
        EngineVuzApplication.UpdateAction.Invoke();
        Servers.Update();
    }

    static TcpNetworkClient CreateClient() => new(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: true);

    public void Dispose()
    {
        _loginClient.Dispose();
        _client.Dispose();
        Servers.Dispose();
    }
}
