/*
 * Defines the messages for daily tasks and achievements. Tasks arrive one at a time with their
 * index, and a claim refers to a task by that index. DailyTaskClearNotify has to come first when
 * tasks are replaced, or it would remove the new ones.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("742bd936-a5fd-4bce-bebe-6c3cbbf01cdf"), Request<ClaimDailyTaskRewardResult>]
public partial class ClaimDailyTaskReward
{
    public int Index;
}

[Record("fbfc3341-bb2e-45ea-996c-4d1611cc635f")]
public partial class ClaimDailyTaskRewardResult
{
    public RewardInfo Rewards;
}

[Record("5d5e8cfb-290a-48ea-8ce7-28364c44f982"), Notification]
public partial class DailyTaskNotify
{
    public int Index;
    public DailyTaskSlotItem Item;
}

/// <summary>Removes all daily tasks, before the new ones arrive.</summary>
[Record("ae2f208f-1322-49f3-9810-df65b4b0215c"), Notification]
public partial class DailyTaskClearNotify
{
    /// <summary>
    /// One instance can be shared because the message has no data. With an instance field, all
    /// users of Empty would share its value.
    /// </summary>
    public static readonly DailyTaskClearNotify Empty = new();
}

[Record("366118aa-0e79-4291-9940-7b08bddde1a4"), Request<RefreshAchievementResult>]
public partial class RefreshAchievement;

[Record("67a2dee5-f490-4553-8602-4c0f39ed0074")]
public partial class RefreshAchievementResult;
