/*
 * Moves quest state between client and server. Notifications bring a whole PlayerQuest or the
 * progress of one item in a quest, while requests send counted progress in batches, set the new
 * mark, accept offered quests and claim rewards.
 */
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Tavrik.Protocol;

[Record("774a1d9e-1074-4c77-a856-1d0ddc8143b4"), Notification]
public partial class QuestStatusNotify
{
    public PlayerQuest Quest;
    /// <summary>
    /// Lets one message type serve for both an update and a removal, so check this before storing
    /// Quest.
    /// </summary>
    public bool IsRemoved;
}

[Record("8f059bbd-993d-424b-af84-c2e3a89b0f18"), Notification]
public partial class QuestProgressNotify
{
    [Key<QuestInfo>] public string Quest;
    public int ItemIndex;
    public int Progress; // the total progress, not the increase
    public bool Completed;
}

[Record("3a537fc1-ddea-41d6-8453-0e4f42b46fe6"), Request<EmptyResult>(channel: 2)]
public partial class UpdateQuestIsNew
{
    [Key<QuestInfo>] public string Quest;
    public bool IsNew;
}

/// <summary>Adds the progress that the client has counted for the player's quests.</summary>
[Record("b6a7bf43-e9e5-4a74-8493-d2d13817c82a"), Request<EmptyResult>(channel: 6)]
public partial class ModifyQuestProgress
{
    public List<ModifyQuestProgressItem> Items = [];
}

[Record("4312f7da-fcca-4520-af6f-7b5dce75e687")]
public partial class ModifyQuestProgressItem
{
    [Key<QuestInfo>] public string Quest;
    public int ItemIndex;
    /// <summary>
    /// An increase, unlike Progress in QuestProgressNotify. If the progress is 3 and the client
    /// counts 2 more, this is 2, and the total to report is 5.
    /// </summary>
    public int ValueIncrement;
}

[Record("08e074f3-50a0-4fb7-831e-afaf28b1e707"), Request<ClaimQuestRewardResult>]
public partial class ClaimQuestReward
{
    [Key<QuestInfo>] public string Quest;
    public bool Ads;
}

[Record("74dac340-490a-411f-9edc-d93ac1a4f8b5")]
public partial class ClaimQuestRewardResult
{
    public RewardInfo Rewards;
}

/// <summary>Accepts an offered quest.</summary>
[Record("04a5a91f-7ec6-4928-8c43-7900d0c57792"), Request<EmptyResult>(channel: 2)]
public partial class BuyTimeLimitedQuest
{
    [Key<QuestInfo>] public string Quest;
}
