using Tavrik.QuestModel;

namespace Tavrik.Server;

// Quests that aren't part of a story: offers for a day or a week, and a daily adventure. There is no notification for
// new offers, so clients only receive them at login.
partial class Player
{
    /// <summary>Removes expired quests that weren't completed, and replaces the offers on each new day and week.</summary>
    public void RenewQuestOffers()
    {
        foreach (var quest in Data.Quests.Where(quest => quest.GetIsOutOfTime(Now) && !quest.GetIsCompleted()).ToArray())
            RemoveQuest(quest.Quest, isInit: false);
        var (isNewDay, isNewWeek) = (Now.Date != Saved.QuestOfferTime.Date, WeekOf(Now) != WeekOf(Data.WeeklyResetTime));
        if (isNewDay) (Saved.QuestOfferTime, Data.DailyQuestsOffer) = (Now, []);
        if (isNewWeek) (Data.WeeklyResetTime, Data.WeeklyQuestsOffer) = (Now, []);
        foreach (var site in Data.Sites.Where(site => site.OfferEnabled)) OfferQuests(site.Site, isNewDay, isNewWeek);

        static DateTime WeekOf(DateTime time) => time.Date.AddDays(-(((int)time.DayOfWeek + 6) % 7));
    }

    /// <summary>Removes a quest from the offers. Returns false if it wasn't offered.</summary>
    public bool TakeQuestOffer(string key) => Data.DailyQuestsOffer.Remove(key) || Data.WeeklyQuestsOffer.Remove(key);

    void OfferQuests(string site, bool daily = true, bool weekly = true)
    {
        // With a site that the content doesn't contain any more, the player could never log in again.
        if (DataStorage.GetObject<SiteInfo>(site) is not { } info) return;
        if (daily)
        {
            Data.DailyQuestsOffer.AddRange(Pick(QuestInfo.GetDailyOfferQuests(site), info.DailyQuestCount));
            var adventure = SiteInfo.GetDailyAdventures(site)?.GetRandomListItem(Random);
            if (adventure != null && !GetQuestsBySite(site, QuestTypes.DailyAdventure).Any())
                GiveQuest(DataStorage.GetDataId(adventure)!);
        }
        if (weekly) Data.WeeklyQuestsOffer.AddRange(Pick(QuestInfo.GetWeeklyOfferQuests(site), info.WeeklyQuestCount));
    }

    IEnumerable<string> Pick(IEnumerable<string> quests, int count)
    {
        var offers = quests.Where(quest => !ContainsQuest(quest) && CanBegin(quest)).ToArray();
        offers.Shuffle(Random);
        return offers.Take(count);
    }
}
