using Halvex;
using Halvex.Networking;
using Halvex.Networking.Client;
using Halvex.Tests.Net;
using Halvex.Tests.Records;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.QuestModel;

namespace Tavrik.Tests.Mirroring;

/// <summary>
/// The base class of tests with the real client, which isn't logged in yet. The test is the client's main thread and
/// also the server.
/// </summary>
public abstract class ClientTest : ModelTest
{
    /// <summary>The first byte of a reply on channel 1 and of a notification: the delivery method times 32 plus the channel.</summary>
    protected const byte Reply = 5 * 32 + 1, Notification = 3 * 32;

    // Each key belongs to a level, a quest and a daily task, so that most random calls find the object that they ask for.
    static readonly string[] _keys = ["ant", "bee", "cat", "dog"];

    static readonly PacketFormatter _formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson, compressed: true);

    readonly List<IDisposable> _open = [];

    protected ClientTest()
    {
        Load([.. World.Records, .. _keys.SelectMany(Everything)]);
        Device.Entries.Clear();
        _open.Add(Client);
        TavrikClientGlobal.InitializeClient(Client);
    }

    protected TcpNetworkClient Client { get; } = new(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: true);
    protected static ProtocolSender Sender => TavrikClientGlobal.Sender;
    protected static ClientGameDataCache Player => TavrikClientGlobal.DataCache;

    internal RandomRecords Randoms => new RandomRecords().With("", "unknown", _keys[0], _keys[1], _keys[2], _keys[3])
        .With(int.MinValue, -1, 0, 1, 2, 3, 4, 5, 8, 100, int.MaxValue).With(0L, 1, 2)
        .With(default, Device.Now.AddHours(-1), Device.Now, Device.Now.AddHours(1));

    static IEnumerable<(string, object)> Everything(string key) =>
    [
        (key, new LevelBasicInfo { LevelType = key == "dog" ? LevelTypes.Side : LevelTypes.Main }),
        (key, new QuestInfo { Type = QuestTypes.MainQuest, OwnerSite = "bee", Items = [new() { ValueMax = 3 }, new() { ValueMax = 1 }] }),
        (key, new DailyTaskInfo { Type = new DTCondition_ClearLevel(), MaxValue = 3 }),
    ];

    /// <summary>Connects the client and returns the server's end of the connection.</summary>
    protected ServerLink Connect()
    {
        var server = new LoopbackServer().Listen();
        _open.Add(server);
        Client.Connect(server.EndPoint);
        var link = server.Accept();
        _open.Add(link);
        Until(() => Client.IsConnected);
        return link;
    }

    /// <summary>Runs the main thread until the condition is true.</summary>
    protected void Until(Func<bool> condition)
    {
        var start = TimeProvider.System.GetTimestamp();
        for (Device.Queue.Update(); !condition(); Device.Queue.Update())
        {
            Assert.True(TimeProvider.System.GetElapsedTime(start) < LoopbackServer.Patience, "Still waiting.");
            Thread.Yield();
        }
    }

    /// <summary>Lets the client handle a message without a connection.</summary>
    protected void Receive(byte head, object message)
    {
        var body = Encode(message);
        Client.NotifyPacket(body, 0, body.Length, (NetworkDeliveryMethods)(head / 32), head % 32);
    }

    protected static byte[] Encode(object message)
    {
        var writer = new BinaryDataWriter();
        _formatter.Encode(writer, message);
        return writer.ToBytes();
    }

    protected static object Decode(byte[] body) => _formatter.Decode(body, 0, body.Length, out _, out var message)
        ? message! : throw new InvalidDataException();

    public override void Dispose()
    {
        foreach (var open in _open) open.Dispose();
        base.Dispose();
    }
}
