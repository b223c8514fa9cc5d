/*
 * Keeps five badge counts in step with the cached game data. The constructor gives each property a
 * function that counts from the cache, then connects the data changes that can affect it, which
 * only call Update. The main page also depends on the time, so it is counted again every second. A
 * new source for a count therefore needs two things: a term in the Count method of its page and an
 * event that triggers the update.
 */
namespace Tavrik;

/// <summary>Counts what the player can do on each page, for the badges on the navigation bar.</summary>
sealed class TodoCounts
{
    readonly ClientGameDataCache _cache;
    /// <summary>
    /// The result of the last check in UpdateMainPage. Updates through events don't change it, so
    /// the next check may update the badge once more.
    /// </summary>
    int _lastOfMainPage;

    public TodoCounts(ClientGameDataCache cache)
    {
        _cache = cache;
        Rexes.CardPageTodoCount.SetComputed(CountCardPage);
        Rexes.MainPageTodoCount.SetComputed(CountMainPage);
        Rexes.GuildPageTodoCount.SetComputed(CountGuildPage);
        Rexes.LevelPageTodoCount.SetComputed(CountLevelPage);
        Rexes.SeasonPageTodoCount.SetComputed(CountSeasonPage);

        After(cache.PetLevelUpUpdated, Rexes.CardPageTodoCount);
        After(cache.PetUpdated, Rexes.CardPageTodoCount);
        After(cache.HotpotSlotUpdated, Rexes.MainPageTodoCount);
        After(cache.CookingSlotUpdated, Rexes.MainPageTodoCount);
        After(cache.ChestUpdated, Rexes.MainPageTodoCount);
        After(cache.DailyTaskUpdated, Rexes.MainPageTodoCount);
        After(cache.DailyTaskCleared, Rexes.MainPageTodoCount);
        // Other currencies change often without an effect on this count, so only rings pass.
        After(cache.CurrencyUpdated, Rexes.MainPageTodoCount, static notify => notify.CurrencyType == CurrencyTypes.Ring);
        After(cache.PlayerGuildDataUpdated, Rexes.GuildPageTodoCount);
        After(cache.GuildDataUpdated, Rexes.GuildPageTodoCount);
        After(cache.SeasonDataUpdated, Rexes.SeasonPageTodoCount);
        After(cache.InventoryUpdated, Rexes.SeasonPageTodoCount, static notify => notify.Item == SeasonConfig.Default?.ChestInventoryItem);
        // These are plain events with other signatures, so they can't go through After.
        cache.QuestAdded += static (_, _) => Rexes.LevelPageTodoCount.Update();
        cache.QuestRemoved += static _ => Rexes.LevelPageTodoCount.Update();
        cache.QuestCompleted += static _ => Rexes.LevelPageTodoCount.Update();
        Rexes.SecondAction.AddActionListener(UpdateMainPage);
        // The login after a lost connection replaces all data without any of the events above.
        Rexes.GameLoggedInAgain.AddActionListener(static () =>
        {
            foreach (var count in new[] { Rexes.CardPageTodoCount, Rexes.MainPageTodoCount, Rexes.GuildPageTodoCount,
                Rexes.LevelPageTodoCount, Rexes.SeasonPageTodoCount })
                count.Update();
        });
    }

    /// <summary>
    /// Without a filter, the comparison is null != false, which is true, so each change updates the
    /// count. Only a filter that returns false prevents it.
    /// </summary>
    static void After<T>(VuzEventHandle<T> change, VuzProperty<int> count, Func<T, bool>? matters = null) => change.AddListener(notify =>
    {
        if (matters?.Invoke(notify) != false) count.Update();
    });

    /// <summary>Called every second, because hotpots and chests become ready without a change of the data.</summary>
    void UpdateMainPage()
    {
        // If a chest raises the count from 2 to 3, the badge is updated once. In the next second
        // it is still 3, and nothing happens.
        var count = CountMainPage();
        if (count == _lastOfMainPage) return;
        _lastOfMainPage = count;
        Rexes.MainPageTodoCount.Update();
    }

    int CountCardPage() => _cache.Data?.Pets.Count(static pet => pet.CanLevelup()) ?? 0;

    /// <summary>
    /// Hotpots and daily tasks add their full number, but each of the two chests at most one: 2
    /// cookable and 1 finished hotpot with a ready timer chest give 4. Before the data is loaded,
    /// it is 0.
    /// </summary>
    int CountMainPage() => _cache.Data == null ? 0
        : _cache.GetCookableHotpotCount() + _cache.GetFinishedHotpotCount() + _cache.CountDailyTaskReward()
            + Count(_cache.CanGetTimerChestReward(_cache.Now), _cache.CanGetChallengeChestReward());

    /// <summary>
    /// Gives 0 without data or without a guild, and otherwise one for each kind of reward, so at
    /// most 5.
    /// </summary>
    int CountGuildPage() => _cache.Data?.Guild is { } guild
        ? Count(guild.ChallengeClaimable, guild.ResIslandClaimable, guild.AdventureClaimable, guild.OfferQuestClaimable,
            _cache.CanClaimGuildAdventure(_cache.Now)) : 0;

    int CountLevelPage() => _cache.Data?.Quests.Count(static quest => quest.GetIsCompleted()) ?? 0;

    int CountSeasonPage() => _cache.Data == null ? 0
        : Count(_cache.CanClaimSeasonLevelReward(), _cache.CanClaimSeasonLevelRewardEx(), _cache.CanClaimSeasonChestReward());

    static int Count(params ReadOnlySpan<bool> things)
    {
        var count = 0;
        foreach (var waits in things) count += waits ? 1 : 0;
        return count;
    }
}
