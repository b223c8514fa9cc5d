using Tavrik.Model;

namespace Tavrik.QuestModel;

// Finds the quests that a site can offer for a day or for a week.
partial class QuestInfo
{
    static readonly ResettableValue<ILookup<(string Site, QuestTypes Type), string>> _offers = new();

    public static void CreateCache() => _offers.Value = CurrentRecords.Of<QuestInfo>()
        .Where(quest => quest.Record.IsOffer && !string.IsNullOrEmpty(quest.Record.OwnerSite))
        .ToLookup(quest => (quest.Record.OwnerSite, quest.Record.Type), quest => quest.Id);

    public static IEnumerable<string> GetDailyOfferQuests(string site) => _offers.Value?[(site, QuestTypes.DailyOffer)] ?? [];
    public static IEnumerable<string> GetWeeklyOfferQuests(string site) => _offers.Value?[(site, QuestTypes.WeeklyOffer)] ?? [];
}
