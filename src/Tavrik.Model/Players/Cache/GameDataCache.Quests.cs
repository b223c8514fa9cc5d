using Halvex.Vuz;
using Tavrik.Protocol;
using Tavrik.QuestModel;

namespace Tavrik.Model;

partial class GameDataCache
{
    public readonly VuzEventHandle<QuestStatusNotify> QuestStatusUpdated = new();
    public readonly VuzEventHandle<QuestProgressNotify> QuestProgressUpdated = new();

    /// <summary>Raised for each quest that the player gets. The second argument is true while a whole record is loaded.</summary>
    public event Action<PlayerQuest, bool>? QuestAdded;
    public event Action<PlayerQuest>? QuestRemoved;
    public event Action<PlayerQuest>? QuestCompleted;
    public event Action<PlayerQuest>? QuestProgress;

    public PlayerQuest? GetQuest(string? questKey) =>
        string.IsNullOrEmpty(questKey) ? null : Data?.Quests.Find(quest => quest?.Quest == questKey);
    public bool ContainsQuest(string? questKey) => GetQuest(questKey) != null;

    public IEnumerable<PlayerQuest> GetQuestsBySite(string siteId) =>
        string.IsNullOrEmpty(siteId) ? [] : Data?.Quests.Where(quest => quest?.GetQuestObject()?.OwnerSite == siteId) ?? [];

    public IEnumerable<PlayerQuest> GetQuestsBySite(string siteId, bool isOffer) =>
        GetQuestsBySite(siteId).Where(quest => quest.GetIsOffer() == isOffer);
    public IEnumerable<PlayerQuest> GetQuestsBySite(string siteId, QuestTypes questType) =>
        GetQuestsBySite(siteId).Where(quest => quest.GetQuestType() == questType);
    public int GetQuestCountBySide(string siteId) => GetQuestsBySite(siteId).Count();
    public bool ContainsMainQuest(string siteId) => GetQuestsBySite(siteId, QuestTypes.MainQuest).Any();
    public bool ContainsSideQuest(string siteId) => GetQuestsBySite(siteId, QuestTypes.SideQuest).Any();

    /// <summary>Returns the quests that a site offers: first those of the day, then those of the week.</summary>
    public IEnumerable<string> GetQuestOfferKeysBySite(string siteId) =>
        (Data?.DailyQuestsOffer.Concat(Data.WeeklyQuestsOffer) ?? [])
            .Where(key => DataStorage.GetObject<QuestInfo>(key)?.OwnerSite == siteId);

    /// <summary>Replaces or removes a quest, as the server has decided.</summary>
    public void UpdateQuest(QuestStatusNotify notify)
    {
        if (Data == null || notify.Quest?.GetQuestObject() == null) return;
        Remove(notify.Quest.Quest);
        if (!notify.IsRemoved) Add(notify.Quest, false);
        AnnounceChange(QuestStatusUpdated, notify, nameof(Data.Quests));
    }

    /// <summary>Gives the player a quest. The player may already have met some of its requirements.</summary>
    public void UpdateQuest(PlayerQuest playerQuest, bool isInit)
    {
        ArgumentNullException.ThrowIfNull(playerQuest);
        if (playerQuest.GetQuestObject() == null) throw new InvalidOperationException("Quest not found : " + playerQuest.Quest);
        if (Data == null) return;
        playerQuest.EnsureProgressValid();
        playerQuest.CheckStaticCondition(this);
        Remove(playerQuest.Quest);
        Add(playerQuest, isInit);
        AnnounceChange(QuestStatusUpdated, new() { Quest = playerQuest }, nameof(Data.Quests));
    }

    public void RemoveQuest(string questKey, bool isInit)
    {
        Remove(questKey);
        AnnounceChange(QuestStatusUpdated, new() { Quest = new() { Quest = questKey }, IsRemoved = true }, nameof(Data.Quests));
    }

    /// <summary>
    /// Increases the progress of one of the quest's requirements or, without <paramref name="incrMode"/>, raises it to a value.
    /// </summary>
    public void ModifyQuestProgress(string questKey, int index, int value, bool incrMode)
    {
        if (GetQuest(questKey) is not { } quest || quest.GetQuestObject()?.Items.GetListItemSafe(index) is not { } item)
            throw new TavrikException(TavrikStatusCode.DataNotFound);
        // This check has to come before the repair, because the client only makes the same repair when it is notified of progress.
        if (quest.Progress.GetListItemSafe(index)?.Completed == true) return;
        quest.EnsureProgressValid();
        var entry = quest.Progress[index];

        entry.Progress = incrMode
            ? (int)Math.Clamp((long)entry.Progress + value, 0, Math.Max(item.ValueMax, 0)) : Math.Max(entry.Progress, value);
        entry.Completed = entry.Progress >= item.ValueMax;
        if (entry.Completed && quest.GetIsCompleted()) Guard.Raise(QuestCompleted, quest);
        AnnounceChange(QuestProgressUpdated, new()
        {
            Quest = questKey, ItemIndex = index, Progress = entry.Progress, Completed = entry.Completed,
        });
        Guard.Raise(QuestProgress, quest);
    }

    public void UpdateQuestProgress(string questKey, int index, int value, bool completed) =>
        UpdateQuestProgress(new() { Quest = questKey, ItemIndex = index, Progress = value, Completed = completed });

    /// <summary>Sets the progress that the server has sent.</summary>
    public void UpdateQuestProgress(QuestProgressNotify notify)
    {
        if (GetQuest(notify.Quest) is not { } quest || quest.GetQuestObject()?.Items.GetListItemSafe(notify.ItemIndex) == null)
            return;
        quest.EnsureProgressValid();
        var entry = quest.Progress[notify.ItemIndex];
        (entry.Progress, entry.Completed) = (notify.Progress, notify.Completed);
        AnnounceChange(QuestProgressUpdated, notify);
        Guard.Raise(QuestProgress, quest);
        if (quest.GetIsCompleted()) Guard.Raise(QuestCompleted, quest);
    }

    void Remove(string questKey)
    {
        if (GetQuest(questKey) is not { } quest) return;
        Data!.Quests.RemoveAll(other => other?.Quest == questKey);
        Guard.Raise(QuestRemoved, quest);
    }

    void Add(PlayerQuest quest, bool isInit)
    {
        Data!.Quests.Add(quest);
        OnQuestAdded(quest, isInit);
        if (quest.GetIsCompleted()) Guard.Raise(QuestCompleted, quest);
    }

    void OnQuestAdded(PlayerQuest quest, bool isInit)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(QuestAdded)) Guard.Run(() => listener(quest, isInit));
    }
}
