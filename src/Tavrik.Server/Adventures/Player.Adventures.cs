/*
 * Keeps the slots of the solo adventures up to date and draws rewards for finished activities.
 * RefreshSoloAdventures goes through the slots and fills them with the help of
 * CreateSoloAdventure. DrawActivity and DrawLobsters only fill a RewardInfo; the player gets
 * nothing until the caller passes it to Give.
 */
namespace Tavrik.Server;

partial class Player
{
    /// <summary>Removes expired adventures and, when a refresh is due, puts new ones into all free slots.</summary>
    public void RefreshSoloAdventures()
    {
        // Without levels there is nothing to draw, so CreateSoloAdventure can rely on a list that
        // isn't empty.
        if (!IsGameSystemOpened(GameSystemEnum.SoloAdventure) || SoloAdventureConfig.Default is not { Levels.Count: > 0 } config)
            return;
        FixSoloAdventure();
        var isTime = Now - Data.LastSoloAdvRefreshTime >= TimeSpan.FromMinutes(config.RefreshTimeSpanM);
        // The next refresh counts from this call, not from when this one was due. With a span of
        // 60 minutes and the last refresh at 10:00, a call at 11:30 makes the next one due at
        // 12:30.
        if (isTime) Data.LastSoloAdvRefreshTime = Now;
        for (var i = 0; i < Data.SoloAdventureItems.Count; i++)
        {
            var hasEnded = Data.SoloAdventureItems[i] is { } item && item.FinishTime <= Now;
            // An adventure that is still running keeps its slot even when a refresh is due. One
            // that ends between refreshes leaves its slot empty until the next.
            if (isTime && (hasEnded || Data.SoloAdventureItems[i] == null)) UpdateSoloAdventure(i, CreateSoloAdventure(config));
            else if (hasEnded) UpdateSoloAdventure(i, null);
        }
    }

    PlayerSoloAdventureItem CreateSoloAdventure(SoloAdventureConfig config)
    {
        var level = config.Levels.GetRandomListItem(Random)!;
        return new()
        {
            Level = level,
            Monster = DataStorage.GetObject<AdventureLevelInfo>(level)?.GetMonsters(GetRankLevel() - 1)!,
            DifficluteValue = GetRankLevel(),
            FinishTime = Now.AddHours(config.DurationH),
        };
    }

    /// <summary>Draws the reward of an activity. It grows with the player's rank.</summary>
    public RewardInfo DrawActivity(ActivityRewardConfig config)
    {
        // Rank levels count from 1, but the curves are read from 0. A missing curve leaves the
        // configured amount unchanged.
        var rank = GetRankLevel() - 1;
        var reward = new RewardInfo
        {
            Gold = (int)(config.Gold * (config.GetGoldCountUpObject()?.GetValue(rank) ?? 1)),
            Ring = (int)(config.Ring * (config.GetRingCountUpObject()?.GetValue(rank) ?? 1)),
        };
        var cards = new RewardPoolExItem
        {
            PetCardTypeMax = config.PetCardTypeMax,
            PetCardCount = (int)(config.PetCardCount * (config.GetPetCardCountUpObject()?.GetValue(rank) ?? 1)),
            PetCardMinR = config.PetCardMinR, PetCardPercentR = config.PetCardPercentR,
            PetCardMinSR = config.PetCardMinSR, PetCardPercentSR = config.PetCardPercentSR,
        };
        DrawCards(reward, cards, config.GetNewCardConfigObject()?.Rate);
        return reward;
    }

    /// <summary>Adds small and big lobsters to a reward, each with its own probability.</summary>
    public void DrawLobsters(RewardInfo reward, LobsterRewardConfig? config)
    {
        if (config == null || HomelandConfig.Default is not { } home) return;
        if (HasLuck(config.LobsterSmallRate)) reward.AddInventoryItem(home.LobsterSmall, config.LobsterSmallCount);
        if (HasLuck(config.LobsterBigRate)) reward.AddInventoryItem(home.LobsterBig, config.LobsterBigCount);
    }
}
