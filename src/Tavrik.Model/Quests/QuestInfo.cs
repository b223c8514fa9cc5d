/*
 * Holds the settings of a quest and derives a few answers from them. IsOffer and
 * ShouldStoreInCompletedList depend on Type alone, while the name and the description come from
 * the record that Text refers to. CreateCache groups the offers by OwnerSite and Type when it
 * runs, so it has to run after the records are loaded.
 */
using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A quest, with its site, its requirements and its rewards.</summary>
[Record("91371a58-119c-4c71-b252-c86e15066fd4")]
public partial class QuestInfo
{
    public QuestTypes Type;
    [Key<DialogHolderInfo>] public string SiteIntroDialog;
    [Key<DialogHolderInfo>] public string IntroDialog;
    [Key<DialogHolderInfo>] public string OutroDialog;
    [Key<ClientTextInfo>] public string Text;
    public QuestIcon Icon;
    public bool HideInListView;
    public bool ShowTotalPercentage;
    public bool ProgressNotice;
    /// <summary>
    /// An offer or a daily adventure without a site is left out of the caches, so no site lists it.
    /// </summary>
    [Key<SiteInfo>] public string OwnerSite;
    [Key<SideLevelInfo>] public string BindingSideLevel;
    public string BindingLocation;
    public LevelHeroMode HeroMode;
    public bool LocationMode;
    public bool GuideToChallenge;
    public bool AutoClaim;
    public bool FinishClosePanel;
    public int QuestStep;
    public List<LevelCondition> PreConditions = [];
    public List<QuestConditionItem> Items = [];
    public List<QuestCompletion> Completions = [];
    public List<string> InputConditionQuests = [];
    public List<string> NextQuests = [];
    public float TimeLimitDays;
    public List<CurrencyValue> Prices = [];
    public RewardInfo Reward;
    public List<string> RewardEx = [];
    public float AdsAdditionalReward;

    /// <summary>
    /// Zero or a negative number of days means no limit.
    /// </summary>
    public bool IsTimeLimited => TimeLimitDays > 0;
    public bool IsOffer => Type is QuestTypes.DailyOffer or QuestTypes.WeeklyOffer;
    public bool ShouldStoreInCompletedList => Type is QuestTypes.MainQuest or QuestTypes.SideQuest or QuestTypes.AchivementQuest;

    /// <summary>Returns the quest's name, with the number of its step if it has one.</summary>
    public string GetQuestName()
    {
        var name = GetTextObject()?.Text ?? "";
        // With the text "Harvest", step 2 gives "Harvest(2)" and step 0 gives "Harvest". A missing
        // text stays empty, without a lone step number.
        return name == "" || QuestStep < 1 ? name : $"{name}({QuestStep})";
    }

    public string GetQuestDescription() => GetTextObject()?.Description ?? "";
}

[Record("97b365b7-3345-4ad1-84fc-2156d5761562")]
public enum QuestTypes
{
    None, MainQuest, SideQuest, AchivementQuest, DailyOffer, WeeklyOffer, Shop, RewardQuest, DailyAdventure,
}
