using Halvex.Vuz;
using Tavrik.Protocol;
using Tavrik.QuestModel;

namespace Tavrik.Model;

partial class GameDataCache
{
    public readonly VuzEventHandle<QuestStatusNotify> QuestStatusUpdated = new();
    public readonly VuzEventHandle<QuestProgressNotify> QuestProgressUpdated = new();

    /// <summary>The player has another quest; true while a whole record is being loaded.</summary>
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

    /// <summary>What a site offers today, then what it offers this week.</summary>
    public IEnumerable<string> GetQuestOfferKeysBySite(string siteId) =>
        (Data?.DailyQuestsOffer.Concat(Data.WeeklyQuestsOffer) ?? [])
            .Where(key => DataStorage.GetObject<QuestInfo>(key)?.OwnerSite == siteId);

    /// <summary>Takes over a quest as the server has it, in place of the one with its key.</summary>
    public void UpdateQuest(QuestStatusNotify notify)
    {
        if (Data == null || notify.Quest?.GetQuestObject() == null) return;
        Remove(notify.Quest.Quest);
        if (!notify.IsRemoved) Add(notify.Quest, false);
        Tell(QuestStatusUpdated, notify, nameof(Data.Quests));
    }

    /// <summary>Gives the player a quest. What he has done before may complete parts of it.</summary>
    public void UpdateQuest(PlayerQuest playerQuest, bool isInit)
    {
        ArgumentNullException.ThrowIfNull(playerQuest);
        if (playerQuest.GetQuestObject() == null) throw new InvalidOperationException("Quest not found : " + playerQuest.Quest);
        if (Data == null) return;
        playerQuest.EnsureProgressValid();
        playerQuest.CheckStaticCondition(this);
        Remove(playerQuest.Quest);
        Add(playerQuest, isInit);
        Tell(QuestStatusUpdated, new() { Quest = playerQuest }, nameof(Data.Quests));
    }

    public void RemoveQuest(string questKey, bool isInit)
    {
        Remove(questKey);
        Tell(QuestStatusUpdated, new() { Quest = new() { Quest = questKey }, IsRemoved = true }, nameof(Data.Quests));
    }

    /// <summary>Counts towards one thing that a quest asks for, or sets how far it is; progress is never lost that way.</summary>
    public void ModifyQuestProgress(string questKey, int index, int value, bool incrMode)
    {
        if (GetQuest(questKey) is not { } quest || quest.GetQuestObject()?.Items.GetListItemSafe(index) is not { } item)
            throw new TavrikException(TavrikStatusCode.DataNotFound);
        // Before the repair, which the client makes only when it is told of progress.
        if (quest.Progress.GetListItemSafe(index)?.Completed == true) return;
        quest.EnsureProgressValid();
        var entry = quest.Progress[index];

        entry.Progress = incrMode
            ? (int)Math.Clamp((long)entry.Progress + value, 0, Math.Max(item.ValueMax, 0)) : Math.Max(entry.Progress, value);
        entry.Completed = entry.Progress >= item.ValueMax;
        if (entry.Completed && quest.GetIsCompleted()) Guard.Raise(QuestCompleted, quest);
        Tell(QuestProgressUpdated, new() { Quest = questKey, ItemIndex = index, Progress = entry.Progress, Completed = entry.Completed });
        Guard.Raise(QuestProgress, quest);
    }

    public void UpdateQuestProgress(string questKey, int index, int value, bool completed) =>
        UpdateQuestProgress(new() { Quest = questKey, ItemIndex = index, Progress = value, Completed = completed });

    /// <summary>Sets the server's progress of a quest.</summary>
    public void UpdateQuestProgress(QuestProgressNotify notify)
    {
        if (GetQuest(notify.Quest) is not { } quest || quest.GetQuestObject()?.Items.GetListItemSafe(notify.ItemIndex) == null) return;
        quest.EnsureProgressValid();
        var entry = quest.Progress[notify.ItemIndex];
        (entry.Progress, entry.Completed) = (notify.Progress, notify.Completed);
        Tell(QuestProgressUpdated, notify);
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
