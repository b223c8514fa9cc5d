using System.Net;
using System.Net.Sockets;

namespace Halvex.Tests.Net;

/// <summary>A server that the test controls step by step. It refuses connections until <see cref="Listen"/> is called.</summary>
public sealed class LoopbackServer : IDisposable
{
    /// <summary>The time limit for events that are expected to happen. Only a very busy machine comes near it.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    readonly Socket _socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);

    public LoopbackServer() => _socket.Bind(new IPEndPoint(IPAddress.Loopback, 0));

    public IPEndPoint EndPoint => (IPEndPoint)_socket.LocalEndPoint!;

    public LoopbackServer Listen(int backlog = 2000)
    {
        _socket.Listen(backlog);
        return this;
    }

    public ServerLink Accept()
    {
        Assert.True(_socket.Poll(Patience, SelectMode.SelectRead), "Nobody connects.");
        return new(_socket.Accept());
    }

    public void Dispose() => _socket.Dispose();
}

/// <summary>The server's end of a connection, which reads and writes frames.</summary>
public sealed class ServerLink(Socket socket) : IDisposable
{
    static readonly PacketFormatter _formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson, compressed: true);

    /// <summary>Returns a frame. Its first byte is the delivery method times 32 plus the channel.</summary>
    public static byte[] Frame(byte head, object? message)
    {
        var body = new BinaryDataWriter();
        _formatter.Encode(body, message);
        return Frame(head, body.ToBytes());
    }

    public static byte[] Frame(byte head, byte[] body) => [head, .. BitConverter.GetBytes(body.Length), .. body];

    /// <summary>Waits for the next message.</summary>
    public T Read<T>(byte head)
    {
        var header = ReadBytes(5);
        Assert.Equal(head, header[0]);
        var body = ReadBytes(BitConverter.ToInt32(header, 1));
        Assert.True(_formatter.Decode(body, 0, body.Length, out _, out var message));
        return Assert.IsType<T>(message);
    }

    public void Write(byte head, object? message) => Write(Frame(head, message));

    public void Write(params byte[] bytes) => socket.Send(bytes);

    /// <summary>Breaks the connection without closing it properly, like a server that crashes.</summary>
    public void Crash()
    {
        socket.LingerState = new(true, 0);
        socket.Dispose();
    }

    public void Dispose() => socket.Dispose();

    public byte[] ReadBytes(int count)
    {
        var bytes = new byte[count];
        for (var read = 0; read < count;)
        {
            Assert.True(socket.Poll(LoopbackServer.Patience, SelectMode.SelectRead), "The client sends nothing.");
            var more = socket.Receive(bytes, read, count - read, SocketFlags.None);
            Assert.True(more > 0, "The client has gone.");
            read += more;
        }
        return bytes;
    }
}
