/*
 * Encodes one large login reply into a packet, and then logs in with that same packet again and
 * again. Each call of Login decodes it anew and hands the result to one shared Cache, with
 * separate times for the two halves. BigPlayer also adds the records that its keys refer to to
 * DataStorage, so the content is loaded before it runs. Print shows the very first login apart
 * from the medians of the later ones.
 */
using System.Diagnostics;
using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz.VirtualDom;
using Tavrik.Data;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.QuestModel;

/// <summary>Measures how long a login takes on the client, which decodes, repairs and publishes the data of an advanced player.</summary>
static class LoginData
{
    const int Rounds = 200;

    public static void Print(string content)
    {
        EngineVuzApplication.Initialize();
        // The formatters are created only for what their constructors do, so nothing keeps the
        // instances. This comes before the packet formatter is created and used.
        new ModelFormatter();
        new QuestModelFormatter();
        new GuildModelFormatter();
        new ProtocolFormatter();
        GameContent.LoadSources(content, "en_us");
        var formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson, compressed: true);
        var frame = new BinaryDataWriter();
        formatter.Encode(frame, BigPlayer());
        var packet = frame.ToBytes();

        var cache = new Cache();
        cache.SetVuz(VuzTree.Global);
        var first = Login(cache, formatter, packet);
        // The first 100 of the 200 rounds only warm up the code and are dropped, which leaves 100
        // for the medians.
        var rounds = Enumerable.Range(0, Rounds).Select(_ => Login(cache, formatter, packet)).Skip(Rounds / 2).ToList();
        Console.WriteLine(
            $"{packet.Length} bytes: decode {Median(rounds, r => r.Decode):N1} ms, apply and publish {Median(rounds, r => r.Apply):N1} ms; "
            + $"the first time {first.Decode + first.Apply:N0} ms");
    }

    static (double Decode, double Apply) Login(Cache cache, PacketFormatter formatter, byte[] packet)
    {
        // The first span ends at the second timestamp, and the other one runs from there until the
        // return. The cast of the message therefore counts as applying, not as decoding.
        var start = Stopwatch.GetTimestamp();
        formatter.Decode(packet, 0, packet.Length, out _, out var message);
        var decoded = Stopwatch.GetTimestamp();
        var login = (GameLoginResult)message!;
        cache.SetData(login.Data);
        cache.RebuildLevelCache(login.MainLevels);
        return (Stopwatch.GetElapsedTime(start, decoded).TotalMilliseconds, Stopwatch.GetElapsedTime(decoded).TotalMilliseconds);
    }

    /// <summary>
    /// Pet levels cycle from 1 to 9, and the card counts rise from 0 to 299. For example, the pet
    /// with i = 10 has level 1 + 10 % 9 = 2 and 10 cards.
    /// </summary>
    static GameLoginResult BigPlayer() => new()
    {
        Data = new()
        {
            CharacterLevel = 10,
            Pets = [.. Make("Pet", 300, new PetInfo { Enabled = true })
                .Select((key, i) => new PlayerPetItem { Pet = key, Level = 1 + i % 9, CardNum = i })],
            Quests = [.. Make("Quest", 50, new QuestInfo { Items = [new()] })
                .Select(key => new PlayerQuest { Quest = key, Progress = [new() { Progress = 1 }] })],
        },
        MainLevels = [.. Make("Level", 200, new LevelBasicInfo { LevelType = LevelTypes.Main })
            .Select(key => new PlayerLevelItem { Level = key, Star = 3 })],
    };

    // Adds more records than the game has so far, and returns their keys.
    static IEnumerable<string> Make<T>(string name, int count, T record) where T : class => Enumerable.Range(1, count).Select(i =>
    {
        // Each key gets its own clone, so the records don't share one object. The ToList below
        // makes the loop run at once and just once, so the records exist as soon as Make returns.
        var key = $"Bench{name}_{i}";
        DataStorage.AddDefaultObject(key, key, (T)ObjectType.CloneObject(record, null, false)!, DataConflictMode.Override);
        return key;
    }).ToList();

    /// <summary>
    /// With an even count, this is the upper of the two middle values: index 50 of 100. Decoding
    /// and applying are sorted separately, so their medians can come from different rounds.
    /// </summary>
    static double Median<T>(List<T> rounds, Func<T, double> time) => rounds.Select(time).Order().ElementAt(rounds.Count / 2);

    sealed class Cache : GameDataCache;
}
