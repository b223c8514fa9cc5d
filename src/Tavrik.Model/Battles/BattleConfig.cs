namespace Tavrik.Model;

/// <summary>The settings of battles between players, such as ranks, stars, rewards and time limits.</summary>
[Record("0f59d417-d6ec-4066-b4c0-1b3f40f709e3"), Singleton]
public partial class BattleConfig
{
    [Key<ValueLevelUpInfo>] public string CoreRateConfig;
    public BattleStarConfig Star1Config;
    public BattleStarConfig Star2Config;
    public BattleStarConfig Star3Config;
    public List<RankConfig> RankConfigs = [];
    public int MaxRank;
    public int HighRankResetAt;
    public int DiamondPerRank100;
    public int ChapterRangeInRank;
    public int LevelMaxScore;
    public int RankRangeUp;
    public int RankRangeDown;
    [Key<ValueLevelUpInfo>] public string GoldLevelOffsetDown;
    [Key<ValueLevelUpInfo>] public string GoldLevelOffsetUp;
    [Key<ValueLevelUpInfo>] public string RingLevelOffsetDown;
    [Key<ValueLevelUpInfo>] public string RingLevelOffsetUp;
    [Key<ValueLevelUpInfo>] public string RankAddLevelDown;
    [Key<ValueLevelUpInfo>] public string RankAddLevelUp;
    public float GoldProtectionRate;
    public float GoldProtectionRateMax;
    public float RingProtectionRate;
    public float RingProtectionRateMax;
    public bool GoldPickUpEnabled;
    public bool RingPickUpEnabled;
    public bool DisableTutorialProtection;
    public bool DisableBattleProtectingTime;
    public bool BoardPreview;
    public bool ExDefendHpEnabled;
    public int ProtectedTimesInARow;
    public int ProtectedInARowDiamond;
    public float ProtectedScoreDecreaseRate;
    public int GamePlayTimeInitial;
    public int GamePlayTimeStep;
    public int GamePlayTimeStepExtra;
    public int RevengeTimeLimit;
    public float PetDefeatedScoreRate;
    public float StepBonusScoreRate;
    public float DefendScoreIncrRateA;
    public float DefendScoreIncrRateD;
    public float DefendStrengthenPetRingRate;
    public LobsterRewardConfig LobsterReward;
    public float StrengthenEffectRate;

    // The ranks in ascending order, so that they can be found by rank points.
    List<RankConfig> _ranks = [];

    public void CreateCache()
    {
        _ranks = [];
        foreach (var rank in RankConfigs.Where(rank => rank != null).OrderBy(rank => rank.Rank))
        {
            if (_ranks.LastOrDefault()?.Rank == rank.Rank)
                Logs.LogError($"The rank table lists {rank.Rank} twice; the first row counts.");
            else _ranks.Add(rank);
        }
    }

    /// <summary>Returns the rank of a player with the given points. Points below the table belong to the lowest rank.</summary>
    public RankConfig? GetRankConfig(int rank) => _ranks.GetListItemSafe(GetRankIndex(rank));

    /// <summary>Returns the index of the rank of a player with the given points, or -1 if there are no ranks.</summary>
    public int GetRankIndex(int rank) => _ranks.Count == 0 ? -1 : Math.Max(0, _ranks.FindLastIndex(row => row.Rank <= rank));

    /// <summary>
    /// Finds the rank of a player and the next higher one. At the top, both are the same. Returns false if there are no ranks.
    /// </summary>
    public bool FindRankConfigAndNext(int rank, out RankConfig? rankConfig, out RankConfig? rankConfigNext)
    {
        rankConfig = GetRankConfig(rank);
        rankConfigNext = _ranks.GetListItemMinMax(GetRankIndex(rank) + 1);
        return rankConfig != null;
    }

    /// <summary>Returns the score that is stored for a game. Clients can report any number.</summary>
    public int LimitScore(int score) => Math.Min(score, LevelMaxScore);

    public string? GetRandomLevel(int rank, Random rnd) => GetRankConfig(rank)?.GetRandomLevel(rnd);

    /// <summary>Returns the settings of a star, or null for any number except 1, 2 and 3.</summary>
    public BattleStarConfig? GetStarConfig(int star) => star switch
    {
        1 => Star1Config,
        2 => Star2Config,
        3 => Star3Config,
        _ => null,
    };

    /// <summary>Returns the number of stars for a score. Each star requires more than its share of the full score.</summary>
    public int GetScoreStar(int score, int fullScore)
    {
        for (var star = 3; star > 0; star--)
            if (GetStarConfig(star) is { } config && score > config.ScoreRate * fullScore) return star;
        return 0;
    }

    /// <summary>Returns the score that must be exceeded for a star.</summary>
    public int GetScoreByScoreStar(int star, int fullScore) => (int)((GetStarConfig(star)?.ScoreRate ?? 0) * fullScore);

    /// <summary>Returns the rank points for a win. They depend on the character levels of both players and on the stars.</summary>
    public int GetRankWin(int opponentLevel, int myLevel, int star)
    {
        var points = opponentLevel >= myLevel
            ? GetRankAddLevelUpObject()?.GetValue(opponentLevel - myLevel)
            : GetRankAddLevelDownObject()?.GetValue(myLevel - opponentLevel);
        return (int)((points ?? 0) * (GetStarConfig(star)?.RankRate ?? 1));
    }
}

/// <summary>The score that one of the three stars requires, and its rewards.</summary>
[Record("ac596375-36f2-495c-adec-c6ac7fefb221")]
public partial class BattleStarConfig
{
    public float ScoreRate;
    public float GoldRate;
    public float RingRate;
    public float RankRate;
    public int ProtectingTime;
}
