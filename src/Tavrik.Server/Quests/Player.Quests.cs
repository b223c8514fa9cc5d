using Tavrik.QuestModel;

namespace Tavrik.Server;

// Quests count what the player does and what he has. What they ask of the board is reported by his client.
partial class Player
{
    public bool HasClaimedQuest(string quest) => Internal.CompletedQuests.Contains(quest);

    /// <summary>Tells the player's quests what he has done.</summary>
    public void Count(Deed deed)
    {
        foreach (var quest in Data.Quests.ToArray())
        {
            if (quest.GetIsOutOfTime(Now)) continue;
            foreach (var (index, item) in quest.GetQuestObject()!.Items.Index())
                if (item.ServerConditions.Exists(condition => QuestCounts.Counts(condition, deed)))
                    ModifyQuestProgress(quest.Quest, index, 1, incrMode: true);
        }
    }

    /// <summary>Brings quests and sites in line with what the player has reached.</summary>
    public void FollowQuests()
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

    /// <summary>What the player already has counts from the first moment.</summary>
    public void GiveQuest(string key)
    {
        if (DataStorage.GetObject<QuestInfo>(key) is not { } info || ContainsQuest(key) || HasClaimedQuest(key)) return;
        var quest = PlayerQuest.Create(key);
        foreach (var (index, item) in info.Items.Index())
            quest.Progress[index].Progress = Math.Max(quest.Progress[index].Progress, StateOf(item));
        UpdateQuest(quest, isInit: false);
    }

    /// <summary>Ends a completed quest: gives what it promises and opens what comes after it.</summary>
    public RewardInfo ClaimQuest(PlayerQuest quest)
    {
        var info = quest.GetQuestObject()!;
        var reward = info.RewardEx.Select(key => Draw(DataStorage.GetObject<RewardStrategyInfo>(key)))
            .Aggregate(new RewardInfo(), (sum, more) => sum.Combine(more)).Combine(info.Reward);
        if (info.Type == QuestTypes.SideQuest) DrawSeasonItems(reward, SeasonConfig.Default?.SideQuestItemReward);

        RemoveQuest(quest.Quest, isInit: false);
        if (info.ShouldStoreInCompletedList) Internal.CompletedQuests.Add(quest.Quest);
        var given = Claim(reward);
        foreach (var completion in info.Completions) Complete(completion);
        foreach (var next in info.NextQuests.Where(IsNext)) GiveQuest(next);
        if (info.IsOffer) Count(new OfferClaimed(info.OwnerSite, info.Type == QuestTypes.WeeklyOffer));
        return given;
    }

    bool HasRoomFor(PlayerQuest quest) => (quest.GetQuestObject()!.Reward?.Hotpots.Count ?? 0)
        <= Data.HotpotSlots.Count(slot => slot.State is HotpotSlotStates.Empty or HotpotSlotStates.HotpotLost);

    bool IsNext(string quest) => DataStorage.GetObject<QuestInfo>(quest)?.InputConditionQuests.TrueForAll(HasClaimedQuest) == true;

    int StateOf(QuestConditionItem item) => Math.Min(item.ValueMax,
        item.ServerConditions.Select(condition => QuestStates.Of(condition, this, item.ValueMax)).DefaultIfEmpty().Max());

    void Complete(QuestCompletion completion)
    {
        switch (completion)
        {
            case QuestCompletion_CharacterAbility unlock:
                AddCharacterAbility(unlock.Ability);
                break;
            case QuestCompletion_UnlockProfession { Profession: var profession }:
                UnlockProfession(profession);
                // The next login would add them anyway.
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
