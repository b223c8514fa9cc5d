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
    readonly TcpNetworkClient _client = CreateClient();
    readonly UserLoginResultV2 _account;

    /// <param name="clock">The clock of the servers.</param>
    public ServerAccess(string user, Func<DateTime> clock)
    {
        Servers = new() { Clock = clock };
        TavrikClientGlobal.InitializeClient(_client);
        using var loginClient = CreateClient();
        Connect(loginClient, Servers.EndPoint);
        var login = new LoginModelSender();
        login.SetRequester(loginClient);
        _account = Ask(login.SendGooglePlayLogin(new() { UserId = user, MachineCode = user }))!;
        Connect(_client, new(Servers.EndPoint.Address, _account.GameServerPort));
    }

    public GameServers Servers { get; }

    public void LogIn() => Ask(TavrikClientGlobal.Sender.SendGameLogin(new()
    {
        PlayerId = _account.PlayerId, Time = _account.Time, MD5 = _account.MD5,
    }));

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
        _client.Dispose();
        Servers.Dispose();
    }
}
