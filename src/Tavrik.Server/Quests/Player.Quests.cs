using Tavrik.QuestModel;

namespace Tavrik.Server;

// The conditions of quests count events (EventConditions) or check the player's data (DataConditions). Events on the
// board are reported by the client.
partial class Player
{
    public bool HasClaimedQuest(string quest) => Internal.CompletedQuests.Contains(quest);

    /// <summary>Adds progress to all quests that count this event.</summary>
    public void Count(PlayerEvent playerEvent)
    {
        foreach (var quest in Data.Quests.ToArray())
        {
            if (quest.GetIsOutOfTime(Now)) continue;
            foreach (var (index, item) in quest.GetQuestObject()!.Items.Index())
                if (item.ServerConditions.Exists(condition => EventConditions.Counts(condition, playerEvent)))
                    ModifyQuestProgress(quest.Quest, index, 1, incrMode: true);
        }
    }

    /// <summary>
    /// Opens sites, updates the quests that depend on the player's data, and claims those that need no action from the player.
    /// </summary>
    public void UpdateQuests()
    {
        OpenSites();
        foreach (var quest in Data.Quests.ToArray())
        {
            if (!quest.GetIsOutOfTime(Now))
                foreach (var (index, item) in quest.GetQuestObject()!.Items.Index())
                    if (StateOf(item) is var state && state > (quest.Progress.GetListItemSafe(index)?.Progress ?? 0))
                        ModifyQuestProgress(quest.Quest, index, state, incrMode: false);
            if (quest.GetQuestObject()!.AutoClaim && quest.GetIsCompleted() && HasRoomFor(quest)) ClaimQuest(quest);
        }
    }

    /// <summary>Adds a quest. Everything that the player already has counts immediately.</summary>
    public void GiveQuest(string key)
    {
        if (DataStorage.GetObject<QuestInfo>(key) is not { } info || ContainsQuest(key) || HasClaimedQuest(key)) return;
        var quest = PlayerQuest.Create(key);
        foreach (var (index, item) in info.Items.Index())
            quest.Progress[index].Progress = Math.Max(quest.Progress[index].Progress, StateOf(item));
        UpdateQuest(quest, isInit: false);
    }

    /// <summary>Claims a completed quest: gives its reward, multiplied by a rate, and opens the quests that follow.</summary>
    public RewardInfo ClaimQuest(PlayerQuest quest, float rate = 1)
    {
        var info = quest.GetQuestObject()!;
        var reward = info.RewardEx.Select(key => Draw(DataStorage.GetObject<RewardStrategyInfo>(key)))
            .Aggregate(new RewardInfo(), (sum, more) => sum.Combine(more)).Combine(info.Reward);
        if (info.Type == QuestTypes.SideQuest) DrawSeasonItems(reward, SeasonConfig.Default?.SideQuestItemReward);
        if (rate != 1) reward.Multiply(rate);

        RemoveQuest(quest.Quest, isInit: false);
        if (info.ShouldStoreInCompletedList) Internal.CompletedQuests.Add(quest.Quest);
        var given = Claim(reward);
        foreach (var completion in info.Completions) Complete(completion);
        foreach (var next in info.NextQuests.Where(IsNext)) GiveQuest(next);
        ContinueStories();
        if (info.IsOffer) Count(new OfferClaimed(info.OwnerSite, info.Type == QuestTypes.WeeklyOffer));
        return given;
    }

    /// <summary>
    /// Gives all quests that follow claimed ones. A claim alone isn't enough: a quest can require several others, and a
    /// new version of the game can add one behind a quest that was claimed long ago. Quests whose claims aren't stored
    /// are left out, because they would come back each time.
    /// </summary>
    public void ContinueStories()
    {
        var next = Internal.CompletedQuests.SelectMany(quest => DataStorage.GetObject<QuestInfo>(quest)?.NextQuests ?? []);
        foreach (var quest in next.Where(IsNext).ToArray())
            if (DataStorage.GetObject<QuestInfo>(quest)!.ShouldStoreInCompletedList) GiveQuest(quest);
    }

    bool HasRoomFor(PlayerQuest quest) => (quest.GetQuestObject()!.Reward?.Hotpots.Count ?? 0)
        <= Data.HotpotSlots.Count(slot => slot.State is HotpotSlotStates.Empty or HotpotSlotStates.HotpotLost);

    bool IsNext(string quest) =>
        DataStorage.GetObject<QuestInfo>(quest)?.InputConditionQuests.TrueForAll(HasClaimedQuest) == true && CanBegin(quest);

    /// <summary>Whether the player can do what the quest asks for. Some quests need cook-offs, which are unlocked later.</summary>
    bool CanBegin(string quest) =>
        DataStorage.GetObject<QuestInfo>(quest)?.GuideToChallenge != true || IsGameSystemOpened(GameSystemEnum.ChallengeMode);

    int StateOf(QuestConditionItem item) => Math.Min(item.ValueMax,
        item.ServerConditions.Select(condition => DataConditions.GetProgress(condition, this, item.ValueMax)).DefaultIfEmpty().Max());

    void Complete(QuestCompletion completion)
    {
        switch (completion)
        {
            case QuestCompletion_CharacterAbility unlock:
                AddCharacterAbility(unlock.Ability);
                break;
            case QuestCompletion_UnlockProfession { Profession: var profession }:
                UnlockProfession(profession);
                // Loading the player adds these abilities as well, but the client would only receive them at its next login.
                foreach (var ability in ProfessionInfo.GetProfessionAbilities(profession)) AddCharacterAbility(ability);
                break;
            case QuestCompletion_UnlockQuestByTypes { QuestType: var type }:
                foreach (var quest in DataStorage.GetObjects<QuestInfo>().Where(quest => quest.Type == type).Select(DataStorage.GetDataId))
                    if (quest != null && IsNext(quest)) GiveQuest(quest);
                break;
            case QuestCompletion_InitMistBusinessman:
                InviteTrader();
                break;
        }
    }
}
