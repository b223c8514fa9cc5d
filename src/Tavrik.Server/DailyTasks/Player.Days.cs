namespace Tavrik.Server;

// Resets everything that is new each day, by the server's date.
partial class Player
{
    public void BeginDay()
    {
        if (Now.Date == Data.DailyResetTime.Date) return;
        Data.DailyResetTime = Now;
        Internal.NewCardDaily = 0;
        UpdateAdViewTimes(0);
        // The star chests can be opened again. Stars that weren't needed yesterday count today.
        UpdateChestChallenge(Data.ChallengeChest.Value, times: 0);
        for (var i = 0; i < Data.ShopChests.Count; i++)
            if (Data.ShopChests[i] is { BuyCount: > 0 } chest)
            {
                chest.BuyCount = 0;
                UpdateShopChest(i, chest);
            }
        // New tasks replace the old ones, so the player would lose the rewards that they haven't claimed.
        foreach (var slot in Data.DailyTaskSlots)
            if (!slot.IsClaimed && slot.GetDailyTaskObject() is { } task && slot.Value >= task.MaxValue) GiveReward(task);
        OfferTasks();
        OfferCards();
        OfferStrengthenings();
    }

    public RewardInfo GiveReward(DailyTaskInfo task)
    {
        var reward = new RewardInfo();
        reward.AddCurrency(task.RewardType, task.RewardValue);
        return Claim(reward);
    }

    /// <summary>Offers the hardest task of each kind that the player's rank allows.</summary>
    void OfferTasks()
    {
        var tasks = DataStorage.GetCollection("DailyTask")?.DataIds.OfType<string>()
            .Select(key => (Key: key, Task: DataStorage.GetObject<DailyTaskInfo>(key)))
            .Where(entry => entry.Task?.Type != null && entry.Task.RankLevel <= Math.Max(GetRankLevel(), 1))
            .Where(entry => entry.Task!.Type is not DTCondition_Challenge || IsGameSystemOpened(GameSystemEnum.ChallengeMode))
            .GroupBy(entry => entry.Task!.Type.GetType()).Select(kind => kind.MaxBy(entry => entry.Task!.RankLevel).Key) ?? [];
        ClearDailyTask();
        foreach (var (index, key) in tasks.ToArray().Index()) UpdateDailyTask(index, new() { DailyTask = key });
    }
}
