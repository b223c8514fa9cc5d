using Halvex;
using Halvex.Tests.Records;
using Tavrik.Model;

namespace Tavrik.Tests.Mirroring;

partial class CacheState
{
    static readonly PacketFormatter _formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson);

    /// <summary>What the client doesn't know as the server does; null if it knows all.</summary>
    public static string? Difference(GameDataCache clientCache, GameDataCache serverCache)
    {
        // Either side repairs its decks when it needs them next.
        clientCache.FixCardDecks();
        serverCache.FixCardDecks();
        var (client, server) = (Of(clientCache), Of(serverCache));
        client.ServerTime = server.ServerTime;
        // The client is told nothing of these, or its screens set them by themselves.
        client.Data = ObjectType.Clone(client.Data)!;
        client.Data.LastVitalityRecoverTime = server.Data.LastVitalityRecoverTime;
        client.Data.LastSoloAdvRefreshTime = server.Data.LastSoloAdvRefreshTime;
        client.Data.LastResIslandRefreshTime = server.Data.LastResIslandRefreshTime;
        client.Data.DailyResetTime = server.Data.DailyResetTime;
        client.Data.NewMailFlag = server.Data.NewMailFlag;
        client.Data.ShipPosition = server.Data.ShipPosition;
        client.Data.DailyQuestsOffer = server.Data.DailyQuestsOffer;
        client.Data.WeeklyQuestsOffer = server.Data.WeeklyQuestsOffer;
        foreach (var quest in client.Data.Quests) quest.IsNew = server.Data.Quests.Find(other => other.Quest == quest.Quest)!.IsNew;
        client.Data.PlayerNameCreated = server.Data.PlayerNameCreated;
        foreach (var pet in client.Data.Pets) pet.CardNumTotal = server.Data.Pets.Find(other => other.Pet == pet.Pet)!.CardNumTotal;
        return RecordFields.Difference(Sent(server), Sent(client));
    }

    // Texts and times change a little on their way.
    static object Sent(object message)
    {
        var writer = new BinaryDataWriter();
        _formatter.Encode(writer, message);
        _formatter.Decode(writer.ToBytes(), 0, writer.Offset, out _, out var received);
        return received!;
    }
}
