using System.Net;
using Halvex;
using Halvex.Networking;

namespace StateMonitoring;

/// <summary>Receives the data of all running games and writes each entry as a line that begins with its kind.</summary>
public sealed class MonitorServer : TcpNetworkServer
{
    readonly TextWriter _output;

    public MonitorServer(IPEndPoint endPoint, TextWriter output) : base(endPoint)
    {
        StateMonitorModelFormatter.Initialize();
        _output = output;
        Formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson);
        Received += Answer;
        SessionClosed += (_, _) => Write("game", "disconnected");
    }

    /// <summary>The maximum length of a line. Longer lines are cut off, because a player's whole data would flood a terminal.</summary>
    public int MaxLineLength { get; init; } = int.MaxValue;

    /// <summary>Asks all games for their complete state. Can be called from any thread.</summary>
    public void RequestState() => Post(() =>
    {
        if (Sessions.Count == 0) Write("game", "none is connected");
        // With this delivery method, the games don't mistake the message for a reply.
        foreach (var session in Sessions) session.Send(new RequestFullStateNotify(), NetworkDeliveryMethods.ReliableUnordered, 0);
    });

    void Answer(TcpNetworkSession session, INetworkInfo message)
    {
        switch (message.Body)
        {
            case Login login:
                Write("game", $"{login.Name} connected");
                Reply(new LoginResult());
                return;
            case AddLog logs:
                foreach (var item in logs.Items) Write("log", $"{item.Priority} {EntryText.Of(item.Value)}");
                break;
            case AddNetworkLog logs:
                foreach (var item in logs.Items)
                    Write("net", $"{item.Priority} {item.Direction} {item.SessionId} {item.ChannelId} {EntryText.Of(item.Value)}");
                break;
            case AddResourceLog logs:
                foreach (var item in logs.Items) Write("resource", $"{item.Key} {item.Path}");
                break;
            case FullStateUpdate state:
                foreach (var line in state.Nodes.SelectMany(node => EntryText.Lines(node))) Write("state", line);
                break;
            default:
                Reply(new ErrorResult(StatusCodes.UnknownRequest));
                return;
        }
        Reply(EmptyResult.Empty);

        void Reply(object reply) => session.Send(reply, NetworkDeliveryMethods.ReliableOrdered, message.Channel);
    }

    void Write(string kind, string text)
    {
        if (text.Length > MaxLineLength) text = text[..MaxLineLength] + "…";
        _output.WriteLine($"{kind} {EntryText.Printable(text)}");
    }
}
