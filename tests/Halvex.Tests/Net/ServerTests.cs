/*
 * Runs a TcpNetworkServer on the loopback address and meets it with plain sockets. The tests look
 * at how it copes with crowds and how it stops: whether connections get closed, how many threads
 * it takes and whether newcomers find room. Port 0 lets the system pick a free port, so EndPoint
 * is read after Start. Where a test waits for the server, Until calls Update before each check.
 */
using System.Diagnostics;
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
            // Poll reports a closed connection as readable, and returns false when the time is up.
            Assert.True(client.Poll(LoopbackServer.Patience / 12, SelectMode.SelectRead), $"Connection {i} is still open.");
        }
    }

    /// <summary>Starting a thread takes long, so a crowd of strangers would keep everyone else waiting.</summary>
    [Theory]
    [InlineData(new byte[] { 1, 2 })] // half of a header
    [InlineData(new byte[] { 1, 0, 0, 0, 0 })] // an empty message
    public void StrangersGetNoThread(byte[] sent)
    {
        var server = new TcpNetworkServer(new(IPAddress.Loopback, 0));
        server.Start();
        var before = CountThreads();
        var clients = Enumerable.Range(0, 300).Select(_ => new Socket(SocketType.Stream, ProtocolType.Tcp)).ToList();
        foreach (var client in clients)
        {
            client.Connect(server.EndPoint);
            client.Send(sent);
        }
        Until(server, () => server.Sessions.Count == clients.Count);
        // 300 sessions may add at most 100 threads, so there can't be one for each. The count
        // covers the whole process, so threads started elsewhere in it weigh in too.
        Assert.InRange(CountThreads(), 0, before + 100);
        clients.ForEach(static client => client.Dispose());
        Until(server, () => server.Sessions.Count == 0);
        server.Stop();

        static int CountThreads()
        {
            using var process = Process.GetCurrentProcess();
            return process.Threads.Count;
        }
    }

    [Fact]
    public void UsersWhoStaySilentMakeRoomForOthers()
    {
        var server = new TcpNetworkServer(new(IPAddress.Loopback, 0));
        server.Start();
        var clients = new List<Socket>();
        for (var i = 0; i < 1000; i++) Connect();
        // Everyone must have arrived before the users are set, because a latecomer without a user
        // would satisfy the check below.
        Until(server, () => server.Sessions.Count == clients.Count);
        foreach (var session in server.Sessions) session.User = new("silent");
        // This is connection 1001. The sessions before it have a user by now, so one without a
        // user shows that the newcomer was let in.
        Connect();
        Until(server, () => server.Sessions.Any(session => session.User == null));
        server.Stop();
        clients.ForEach(client => client.Dispose());

        void Connect()
        {
            clients.Add(new(SocketType.Stream, ProtocolType.Tcp));
            clients[^1].Connect(server.EndPoint);
        }
    }

    static void Until(TcpNetworkServer server, Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        server.Update();
        return condition();
    }, LoopbackServer.Patience));
}
