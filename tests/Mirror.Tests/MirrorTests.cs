using CsCheck;
using Halvex;
using Halvex.Networking;
using Halvex.Networking.Client;
using Halvex.Tests.Records;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.QuestModel;

namespace Tavrik.Tests.Mirroring;

/// <summary>Whatever a server does to a player's data, its client has the same afterwards.</summary>
public class MirrorTests : ModelTest
{
    const int Length = 40;

    // Each names something of every kind, so that most random calls find what they ask for.
    static readonly string[] Keys = ["ant", "bee", "cat", "dog"];

    static readonly PacketFormatter formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson);

    readonly TcpNetworkClient _client = new(PacketFormats.Bson, compressed: false, logEvent: false, queueAction: true);
    readonly RandomRecords _values;

    public MirrorTests()
    {
        Load([.. World.Records, .. Keys.SelectMany(Everything)]);
        TavrikClientGlobal.InitializeClient(_client);
        _client.Formatter = formatter;
        _values = new RandomRecords().With("", "unknown", Keys[0], Keys[1], Keys[2], Keys[3])
            .With(-1, 0, 1, 2, 3, 4, 5, 8, 100, int.MaxValue).With(0L, 1, 2)
            .With(default, Device.Now.AddHours(-1), Device.Now, Device.Now.AddHours(1));
    }

    static IEnumerable<(string, object)> Everything(string key) =>
    [
        (key, new LevelBasicInfo { LevelType = key == "dog" ? LevelTypes.Side : LevelTypes.Main }),
        (key, new QuestInfo { Type = QuestTypes.MainQuest, OwnerSite = "bee", Items = [new() { ValueMax = 3 }, new() { ValueMax = 1 }] }),
        (key, new DailyTaskInfo { Type = new DTCondition_ClearLevel(), MaxValue = 3 }),
    ];

    /// <summary>More of them by hand: <c>MIRROR=10000 ./test Mirror</c></summary>
    [Fact]
    public void ClientFollowsTheServer()
    {
        var runs = int.Parse(System.Environment.GetEnvironmentVariable("MIRROR") ?? "200", System.Globalization.CultureInfo.InvariantCulture);
        var changes = Change.Any(_values).Array[Length];
        var players = _values.Of(typeof(GameLoginResult));
        for (var run = 0u; run < runs; run++)
        {
            var random = new PCG(run, run);
            var player = (GameLoginResult)players.Generate(random, null, out _);
            player.Data ??= new();
            var sequence = changes.Generate(random, null, out _);
            if (Play(player, sequence) != null) Assert.Fail($"Run {run}: {Shrink(player, [.. sequence])}");
        }
    }

    /// <summary>Tells of a failure with the fewest calls that lead to it.</summary>
    string Shrink(GameLoginResult player, List<Change> changes)
    {
        var nobody = new GameLoginResult { Data = new() };
        if (Play(nobody, changes) != null) player = nobody;
        for (var i = changes.Count - 1; i >= 0; i--)
        {
            var change = changes[i];
            changes.RemoveAt(i);
            if (Play(player, changes) == null) changes.Insert(i, change);
        }
        return $"{Play(player, changes)}\n{string.Join("\n", changes)}\n{RecordText.Of(player)}";
    }

    string? Play(GameLoginResult player, IEnumerable<Change> changes)
    {
        var server = new ServerCache(notify => Receive(notify, NetworkDeliveryMethods.ReliableUnordered, 0));
        server.Load((GameLoginResult)ObjectType.CloneObject(player)!);
        Receive(CacheState.Of(server), NetworkDeliveryMethods.ReliableOrdered, 1);
        if (Difference(server) is { } first) return "login " + first;
        foreach (var change in changes)
        {
            change.Make(server);
            if (Difference(server) is { } difference) return $"{change} {difference}";
        }
        return null;
    }

    static string? Difference(GameDataCache server)
    {
        var client = TavrikClientGlobal.DataCache;
        server.FixCardDecks();
        client.FixCardDecks();
        var (expected, actual) = (Encode(CacheState.Of(server)), Encode(CacheState.Of(client)));
        return expected.AsSpan().SequenceEqual(actual) ? null : RecordFields.Difference(Decode(expected), Decode(actual)) ?? "in its bytes alone";
    }

    void Receive(object message, NetworkDeliveryMethods method, int channel)
    {
        var body = Encode(message);
        _client.NotifyPacket(body, 0, body.Length, method, channel);
    }

    static byte[] Encode(object message)
    {
        var writer = new BinaryDataWriter();
        formatter.Encode(writer, message);
        return writer.ToBytes();
    }

    static object? Decode(byte[] body) => formatter.Decode(body, 0, body.Length, out _, out var message) ? message : null;

    public override void Dispose()
    {
        _client.Dispose();
        base.Dispose();
    }
}
