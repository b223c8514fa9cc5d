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
}
