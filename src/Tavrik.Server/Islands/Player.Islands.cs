namespace Tavrik.Server;

// Treasure islands. Each is held by a neighbour at first. If the player holds it when its time is up, they can claim its reward.
partial class Player
{
    public void RefreshIslands()
    {
        if (!IsGameSystemOpened(GameSystemEnum.ResourceIsland) || ResourceIslandConfig.Default is not { } config) return;
        FixResourceIsland();
        for (var i = 0; i < ResourceIslandList.Count; i++)
            if (GetResourceIsland(i) is { } island && IsOver(island) && !IsFightingFor(i)) UpdateResourceIsland(i, null);
        var isTime = Now - Data.LastResIslandRefreshTime >= TimeSpan.FromMinutes(config.RefreshTimeSpanM);
        if (!isTime || GetIndexOfEmptyResourceIsland() < 0) return;
        Data.LastResIslandRefreshTime = Now;
        while (GetIndexOfEmptyResourceIsland() is >= 0 and var free) UpdateResourceIsland(free, CreateIsland(config, free));
    }

    bool IsOver(ResourceIslandBattleData island) =>
        island.GetDefenderId() == PlayerId ? island.GetClaimTimeIsUp(Now) : island.GetDefendTimeIsUp(Now);

    /// <summary>
    /// Whether the player is in a battle for the island. Such a battle still counts when the island's time is up, so
    /// the island has to stay.
    /// </summary>
    bool IsFightingFor(int index) =>
        Data.IsBattleStarted && Saved.Game is { Mode: GameModeEnum.ResourceIsland } game && game.Index == index;

    ResourceIslandBattleData CreateIsland(ResourceIslandConfig config, int index)
    {
        var taken = ResourceIslands.Select(island => island.GetOpponentId(PlayerId)).ToList();
        var near = FindRivals(config.RankRange, config.RankRange);
        var holder = near.Where(neighbour => !taken.Contains(neighbour.Id)).ToList().GetRandomListItem(Random) ?? near[0];
        var level = BattleConfig.Default!.GetRandomLevel(Data.BattleRank, Random)!;
        var location = config.Locations.GetListItemSafe(index)!;
        var island = new ResourceIslandBattleData
        {
            Id = Guid.NewGuid().ToString("N"),
            RewardKey = ResourceIslandRewardItem.GetRandomIslandKey(Random)!,
            RewardIndex = (int)(GetRankLevel() * config.StartRewardIndexRate),
            DefendSide = ABFactionSide.FactionB,
            // Towers can have four storeys more than the number of the round. In round 0, they would be lower than in the
            // replay of the battle, which uses the limit of the chapter.
            BattleRound = 1,
            Level = level,
            TowerCount = GetIslandStoreys(level, holder.Id),
            Score = GetLevelScore(level, holder.Pets),
            PlayerIdA = PlayerId,
            PlayerIdB = holder.Id,
            PlayerLocationA = location,
            PlayerLocationB = location,
            PlayerSetupA = GetIslandSetup(),
            PlayerSetupB = Neighbours.GetSetup(holder),
        };
        SetTimes(island, config);
        return island;
    }

    /// <summary>
    /// Returns the number of storeys with which somebody defends an island. Neighbours have fewer than in cook-offs, so that players win nine
    /// of ten islands. Players have more, so that they can hold them.
    /// </summary>
    int GetIslandStoreys(string level, long holder) => holder == PlayerId
        ? GetTowerLimit(level) * 2 / 3
        : Math.Max(GetRankConfig()!.NpcTowerMin * 2 / 3, DefenceRules.CountStoreys(level));

    static int GetTowerLimit(string level) => DataStorage.GetObject<LevelChallengeInfo>(level)?.GetChapterObject()?.TowerLimit ?? 0;

    PlayerBattleSetupInfo GetIslandSetup()
    {
        var setup = GetSetup(GameModeEnum.ResourceIsland, "");
        (setup.Profession, setup.Cards) = (GetDefendProfession(), [.. GetDefendPets().Select(pet => ObjectType.Clone(pet)!)]);
        return setup;
    }

    void SetTimes(ResourceIslandBattleData island, ResourceIslandConfig config)
    {
        island.DefendEndTime = Now.AddMinutes(config.DefendTimeSpanM);
        island.AttackEndTime = island.DefendEndTime.AddMinutes(-config.AttackRestM);
        island.ClaimEndTime = island.DefendEndTime.AddHours(config.ClaimTimeSpanH);
    }

    /// <summary>Hands the island to the winner of a battle. Its reward grows each time.</summary>
    void TakeIsland(ResourceIslandBattleData island, long playerId, int score)
    {
        island.SetDefendSide(playerId);
        island.BattleRound++;
        island.RewardIndex++;
        island.Score = Math.Max(island.Score, BattleConfig.Default!.LimitScore(score));
        island.TowerIncrement++;
        // Battles never have more towers than the chapter allows.
        island.TowerCount = Math.Min(GetIslandStoreys(island.Level, playerId) + island.TowerIncrement, GetTowerLimit(island.Level));
        if (playerId == PlayerId) island.PlayerSetupA = GetIslandSetup();
        SetTimes(island, ResourceIslandConfig.Default!);
    }
}
