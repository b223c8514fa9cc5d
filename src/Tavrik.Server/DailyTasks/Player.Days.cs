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
        OfferTasks();
        OfferCards();
        OfferStrengthenings();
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
