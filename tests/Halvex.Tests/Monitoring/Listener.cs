/*
 * Plays the receiving end of a state monitor on the local machine. A message is decoded by the
 * Recorder, which keeps its raw bytes, and then reaches Answer, which sorts the entries into the
 * public lists and sends a reply. Messages are handled while the test calls Update, so the test
 * controls when the server reacts.
 */
using System.Net;
using Halvex.Networking;
using StateMonitoring;

namespace Halvex.Tests.Monitoring;

/// <summary>The server that receives the entries of a state monitor. The test decides whether it accepts them.</summary>
public sealed class Listener : TcpNetworkServer
{
    readonly Recorder _recorder;

    /// <summary>
    /// Port 0 lets the system choose a free port. A test that replaces a listener passes the old
    /// port, so that the monitor finds the new one.
    /// </summary>
    public Listener(PacketFormats format = PacketFormats.Bson, int port = 0) : base(new(IPAddress.Loopback, port))
    {
        Formatter = _recorder = new(PacketFormatter.CreatePacketFormatter(format));
        // Subscribes before the start, so that no early message goes unanswered.
        Received += Answer;
        Start();
    }

    public bool Refuses { get; set; }

    /// <summary>
    /// All accepted entries, in order: the texts of <see cref="Log"/> and <see cref="Network"/>, and the keys
    /// of <see cref="Resources"/>.
    /// </summary>
    public List<string> Log { get; } = [];
    public List<string> Network { get; } = [];
    public List<string> Resources { get; } = [];
    public List<StateNode> State { get; } = [];

    /// <summary>The encoded bodies of all received messages.</summary>
    public byte[] Bytes => _recorder.Bytes.ToArray();

    /// <summary>
    /// Asks the connected monitors for their full state. The answer arrives later as a
    /// FullStateUpdate and fills State.
    /// </summary>
    public void RequestState()
    {
        foreach (var session in Sessions) session.Send(new RequestFullStateNotify(), NetworkDeliveryMethods.ReliableUnordered, 0);
    }

    void Answer(TcpNetworkSession session, INetworkInfo message)
    {
        object reply = message.Body is Login ? new LoginResult() : EmptyResult.Empty;
        // A refusal replaces the reply, even to a login, and skips the branches below, so refused
        // entries do not appear in the lists.
        if (Refuses) reply = new ErrorResult("Full");
        else if (message.Body is AddLog logs) Log.AddRange(logs.Items.Select(item => item.Value.Text!));
        else if (message.Body is AddNetworkLog messages)
            Network.AddRange(messages.Items.Select(item => $"{item.SessionId} {item.ChannelId} {item.Value.Text}"));
        else if (message.Body is AddResourceLog resources) Resources.AddRange(resources.Items.Select(item => item.Key!));
        else if (message.Body is FullStateUpdate state) State.AddRange(state.Nodes);
        // Replies on the channel of the message.
        session.Send(reply, NetworkDeliveryMethods.ReliableOrdered, message.Channel);
    }

    /// <summary>
    /// Passes both directions on to the real formatter and adds only the recording.
    /// </summary>
    sealed class Recorder(PacketFormatter inner) : PacketFormatter
    {
        public readonly MemoryStream Bytes = new();

        public override bool Decode(byte[] data, int offset, int length, out string? typeName, out object? obj)
        {
            // Records before decoding, so that a body that fails to decode is kept too.
            lock (Bytes) Bytes.Write(data, offset, length);
            return inner.Decode(data, offset, length, out typeName, out obj);
        }

        public override void Encode(BinaryDataWriter writer, object? obj) => inner.Encode(writer, obj);
    }
}
