using Halvex;
using Halvex.Tests.Records;
using Tavrik.Model;

namespace Tavrik.Tests.Mirroring;

partial class CacheState
{
    static readonly PacketFormatter _formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson);

    /// <summary>Returns the first difference between the player's data on client and server, or null if there is none.</summary>
    public static string? Difference(GameDataCache clientCache, GameDataCache serverCache)
    {
        // Client and server only repair decks when they need them.
        clientCache.FixCardDecks();
        serverCache.FixCardDecks();
        var (client, server) = (Of(clientCache), Of(serverCache));
        client.ServerTime = server.ServerTime;
        // The server doesn't send these values, or the client's screens change them on their own.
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
        foreach (var pet in client.Data.Pets)
        {
            var other = server.Data.Pets.Find(other => other.Pet == pet.Pet)!;
            (pet.CardNumTotal, pet.SocialInvited) = (other.CardNumTotal, other.SocialInvited);
        }
        foreach (var level in client.MainLevels)
            level.AdsAdditionalReward = server.MainLevels.Find(other => other.Level == level.Level)!.AdsAdditionalReward;
        return RecordFields.Difference(Sent(server), Sent(client));
    }

    // Encodes and decodes a message, because some texts and times change slightly on the way.
    static object Sent(object message)
    {
        var writer = new BinaryDataWriter();
        _formatter.Encode(writer, message);
        _formatter.Decode(writer.ToBytes(), 0, writer.Offset, out _, out var received);
        return received!;
    }
}
