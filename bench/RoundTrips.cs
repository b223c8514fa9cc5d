using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Bench.Packets;
using Halvex;
using Halvex.EngineVuz;
using Halvex.Networking;
using Halvex.Networking.Client;
using Tavrik.Model;

/// <summary>
/// Measures requests and replies on the same machine. The game's client compresses and logs them and handles replies on
/// the main thread. For comparison, a bare socket sends frames of the same size.
/// </summary>
static class RoundTrips
{
    const int Rounds = 15;
    const int TripsPerRound = 2000;

    public static void Print()
    {
        new ModelFormatter();
        EngineVuzApplication.Initialize();
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        for (var i = 0; i < 2; i++) new Thread(() => Echo(listener)) { IsBackground = true }.Start();

        using var client = new TcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: true, queueAction: true);
        client.Connect((IPEndPoint)listener.LocalEndpoint);
        while (!client.IsConnected) EngineVuzApplication.UpdateAction.Invoke();
        using var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        socket.Connect(listener.LocalEndpoint);

        var message = Samples.Create<PlayerBriefInfo>();
        var frame = new byte[FrameLength(client, message)];
        // Both take turns, so that other programs slow them down equally.
        var rounds = Enumerable.Range(0, Rounds)
            .Select(_ => (Client: Rate(() => Ask(client, message)), Bare: Rate(() => Ask(socket, frame)))).ToList();
        var (ours, bare) = (Median(rounds.Select(r => r.Client)), Median(rounds.Select(r => r.Bare)));
        Console.WriteLine(
            $"frames of {frame.Length} bytes, round trips a second: client {ours:N0}, bare socket {bare:N0}, {ours / bare:P0}");
    }

    static void Ask(TcpNetworkClient client, PlayerBriefInfo message)
    {
        var isAnswered = false;
        client.Send<PlayerBriefInfo, PlayerBriefInfo>(message, NetworkDeliveryMethods.Default, 1).OnResult(_ => isAnswered = true);
        while (!isAnswered)
        {
            EngineVuzApplication.UpdateAction.Invoke();
            // Gives way to the threads that handle the connection. The game's main thread also pauses between its steps.
            Thread.Yield();
        }
    }

    static void Ask(Socket socket, byte[] frame)
    {
        socket.Send(frame);
        for (var received = 0; received < frame.Length;)
            received += socket.Receive(frame, received, frame.Length - received, SocketFlags.None);
    }

    static void Echo(TcpListener listener)
    {
        using var link = listener.AcceptSocket();
        link.NoDelay = true;
        var bytes = new byte[64 * 1024];
        while (link.Receive(bytes, SocketFlags.None, out _) is > 0 and var count) link.Send(bytes, count, SocketFlags.None);
    }

    static int FrameLength(TcpNetworkClient client, object message)
    {
        var body = new BinaryDataWriter();
        client.Formatter.Encode(body, message);
        return HalvexPackageFilter.HeaderLength + body.Offset;
    }

    static double Rate(Action trip)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < TripsPerRound; i++) trip();
        return TripsPerRound / Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    static double Median(IEnumerable<double> values) => values.Order().ElementAt(Rounds / 2);
}
