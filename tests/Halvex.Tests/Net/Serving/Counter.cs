/*
 * A stub takes the place of a real session: sending and closing do nothing, and times and services
 * are empty. The test chooses the user and whether the session still counts as connected.
 */
using System.Net;
using Halvex.Networking;

namespace Halvex.Tests.Serving;

/// <summary>A session without a connection, for tests that call commands directly.</summary>
sealed class Counter(NetworkUser? user = null) : NetworkSession
{
    /// <summary>
    /// Code that asks for the server fails at once, so a command under test must manage without it.
    /// </summary>
    public override NetworkServer Server => throw new NotSupportedException();
    public override IPEndPoint RemoteEndPoint { get; } = new(IPAddress.Loopback, 1);
    public override IPEndPoint LocalEndPoint { get; } = new(IPAddress.Loopback, 2);
    public bool HasLeft { get; init; }
    public override bool Connected => !HasLeft;
    public override string SessionId => "counter";
    public override DateTime StartTime => default;
    public override NetworkUser? User { get; set; } = user;
    public override T? GetService<T>() where T : class => null;
    public override void Send(object obj, NetworkDeliveryMethods method, int channel) { }
    public override DateTime GetLastIncomingTime() => default;
    public override DateTime GetLastIncomingTime(int channel) => default;
    public override void Close() { }
}
