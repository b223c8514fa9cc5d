using CsCheck;
using Halvex;
using Halvex.Tests.Records;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Mirroring;

/// <summary>
/// Tests that after each change to a player's data on the server, the client has the same data and publishes it in the tree.
/// </summary>
public class MirrorTests : ClientTest
{
    const int Changes = 40;

    readonly HashSet<Type> _told = [];
    Action<byte, object> _send;

    public MirrorTests() => _send = Receive;

    /// <summary>Tests the same players and changes each time. To test more of them, run <c>MIRROR=10000 ./test Mirror</c>.</summary>
    [Fact]
    public void ClientFollowsTheServer()
    {
        Play(int.Parse(System.Environment.GetEnvironmentVariable("MIRROR") ?? "200"));

        var kinds = typeof(GameDataCache).GetFields().Where(field => field.FieldType.IsGenericType)
            .Select(field => field.FieldType.GenericTypeArguments[0]);
        // These two notifications aren't about changes to the player's data.
        Type[] others = [typeof(ServerTimeUpdateNotify), typeof(StickItemNotify)];
        Assert.Empty(kinds.Where(kind => kind.IsDefined(typeof(NotificationAttribute), false)).Except(_told).Except(others));
    }

    [Fact]
    public void ClientFollowsTheServerOverAConnection()
    {
        var link = Connect();
        var arrived = 0;
        Sender.ServerHeadUpMessageNotifyNotify += _ => arrived++;
        _send = (head, message) =>
        {
            var last = arrived;
            link.Write(head, message);
            link.Write(Notification, new ServerHeadUpMessageNotify());
            Until(() => arrived > last);
        };
        Play(runs: 10);
    }

    void Play(int runs)
    {
        var players = Randoms.Of(typeof(GameLoginResult));
        var sequences = Change.Any(Randoms).Array[Changes];
        for (var run = 0u; run < runs; run++)
        {
            var random = new PCG(run, run);
            var player = (GameLoginResult)players.Generate(random, null, out _);
            player.Data ??= new();
            var changes = sequences.Generate(random, null, out _);
            if (Play(player, changes) != null) Assert.Fail($"Run {run}: {Shrink(player, [.. changes])}");
        }
    }

    /// <summary>Leaves out all changes that the failure doesn't need, and returns the failure with the remaining ones.</summary>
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

    /// <summary>
    /// Logs a player in and makes the changes. Returns the first difference between server and client, or null if there is none.
    /// </summary>
    string? Play(GameLoginResult player, IEnumerable<Change> changes)
    {
        var server = new ServerCache((GameLoginResult)ObjectType.CloneObject(player)!, notify =>
        {
            _told.Add(notify.GetType());
            _send(Notification, notify);
        });
        _send(Reply, CacheState.Of(server));
        if (Difference(server) is { } first) return "After the login: " + first;
        foreach (var change in changes)
        {
            change.Make(server);
            if (Difference(server) is { } difference) return $"After {change}: {difference}";
        }
        return null;
    }

    static string? Difference(GameDataCache server)
    {
        server.FixCardDecks();
        Player.FixCardDecks();
        var (expected, actual) = (Encode(CacheState.Of(server)), Encode(CacheState.Of(Player)));
        if (!expected.AsSpan().SequenceEqual(actual)) return RecordFields.Difference(Decode(expected), Decode(actual))
            ?? "in its bytes alone";
        return ObjectType.GetPropertyNames(Player.Data!).FirstOrDefault(IsStale) is { } field ? $"The tree shows an old {field}." : null;
    }

    static bool IsStale(string field) =>
        !Equals(ObjectType.GetProperty(Player.Data!, field), Player.ModelTree.GetData(GameDataCache.Vuz_GameData + field));
}
