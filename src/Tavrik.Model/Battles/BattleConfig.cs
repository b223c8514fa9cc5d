namespace Tavrik.Model;

/// <summary>What battles between players give and how long they take.</summary>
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

    // The rank table from the lowest points up; the way to find a player's rank.
    List<RankConfig> _ranks = [];

    public void CreateCache()
    {
        _ranks = [];
        foreach (var rank in RankConfigs.Where(rank => rank != null).OrderBy(rank => rank.Rank))
        {
            if (_ranks.LastOrDefault()?.Rank == rank.Rank) Logs.LogError($"The rank table lists {rank.Rank} twice; the first row counts.");
            else _ranks.Add(rank);
        }
    }

    /// <summary>The rank of a player with these points; the lowest for points below the table.</summary>
    public RankConfig? GetRankConfig(int rank) => _ranks.GetListItemSafe(GetRankIndex(rank));

    /// <summary>That rank's place in the table, from 0; -1 without a table.</summary>
    public int GetRankIndex(int rank) => _ranks.Count == 0 ? -1 : Math.Max(0, _ranks.FindLastIndex(row => row.Rank <= rank));

    /// <summary>The rank of a player and the next one up, which is the same at the top.</summary>
    public bool FindRankConfigAndNext(int rank, out RankConfig? rankConfig, out RankConfig? rankConfigNext)
    {
        rankConfig = GetRankConfig(rank);
        rankConfigNext = _ranks.GetListItemMinMax(GetRankIndex(rank) + 1);
        return rankConfig != null;
    }

    public string? GetRandomLevel(int rank, Random rnd) => GetRankConfig(rank)?.GetRandomLevel(rnd);

    /// <summary>What a star needs and gives; null for numbers other than 1, 2 and 3.</summary>
    public BattleStarConfig? GetStarConfig(int star) => star switch
    {
        1 => Star1Config,
        2 => Star2Config,
        3 => Star3Config,
        _ => null,
    };

    /// <summary>The stars that a score earns against the full one; each needs more than its threshold.</summary>
    public int GetScoreStar(int score, int fullScore)
    {
        for (var star = 3; star > 0; star--)
            if (GetStarConfig(star) is { } config && score > config.ScoreRate * fullScore) return star;
        return 0;
    }

    /// <summary>The score that a star needs more than.</summary>
    public int GetScoreByScoreStar(int star, int fullScore) => (int)((GetStarConfig(star)?.ScoreRate ?? 0) * fullScore);

    /// <summary>The rank points won against an opponent; the levels are those of the characters.</summary>
    public int GetRankWin(int opponentLevel, int myLevel, int star)
    {
        var points = opponentLevel >= myLevel
            ? GetRankAddLevelUpObject()?.GetValue(opponentLevel - myLevel)
            : GetRankAddLevelDownObject()?.GetValue(myLevel - opponentLevel);
        return (int)((points ?? 0) * (GetStarConfig(star)?.RankRate ?? 1));
    }
}

/// <summary>What one of the three stars needs and gives.</summary>
[Record("ac596375-36f2-495c-adec-c6ac7fefb221")]
public partial class BattleStarConfig
{
    public float ScoreRate;
    public float GoldRate;
    public float RingRate;
    public float RankRate;
    public int ProtectingTime;
}
