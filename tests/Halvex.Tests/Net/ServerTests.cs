using System.Net;
using System.Net.Sockets;
using Halvex.Networking;

namespace Halvex.Tests.Net;

public class ServerTests
{
    [Fact]
    public void StoppingAlsoClosesConnectionsThatHaveJustArrived()
    {
        for (var i = 0; i < 1000; i++)
        {
            var server = new TcpNetworkServer(new(IPAddress.Loopback, 0));
            server.Start();
            using var client = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
            client.Connect(server.EndPoint);
            // The later the server stops, the further it has come with the connection.
            Thread.SpinWait(i * 10);
            server.Stop();
            Assert.True(client.Poll(LoopbackServer.Patience / 12, SelectMode.SelectRead), $"Connection {i} is still open.");
        }
    }

    [Fact]
    public void UsersWhoStaySilentMakeRoomForOthers()
    {
        var server = new TcpNetworkServer(new(IPAddress.Loopback, 0));
        server.Start();
        var clients = new List<Socket>();
        for (var i = 0; i < 1000; i++) Connect();
        Until(() => server.Sessions.Count == clients.Count);
        foreach (var session in server.Sessions) session.User = new("silent");
        Connect();
        Until(() => server.Sessions.Any(session => session.User == null));
        server.Stop();
        clients.ForEach(client => client.Dispose());

        void Connect()
        {
            clients.Add(new(SocketType.Stream, ProtocolType.Tcp));
            clients[^1].Connect(server.EndPoint);
        }

        void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
        {
            server.Update();
            return condition();
        }, LoopbackServer.Patience));
    }
}
