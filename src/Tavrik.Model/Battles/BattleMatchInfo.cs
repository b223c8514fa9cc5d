namespace Tavrik.Model;

/// <summary>A possible opponent, with the level, the defence and everything that can be won.</summary>
[Record("8cbf9961-cea9-4641-b95d-fc3f36ee30a1")]
public partial class BattleMatchInfo
{
    public BattleTypes BattleType;
    public long PlayerId;
    public string PlayerName;
    public int PlayerCharLevel;
    public List<PlayerPetItem> PlayerPets = [];
    public CardProfession Profession;
    public int Rank;
    [Key<LevelBasicInfo>] public string Level;
    public int Seed;
    public int Score;
    public List<PlayerDefenseTowerItem> Towers = [];
    public int Gold;
    public int Ring;
    public List<HotpotBattleItem> Hotpots = [];
    public int MyDefendScore;
    public int RankMod;
    public int TowerIncrement;
    public int TowerCount;

    public string GetPlayerDisplayName() => NameHelper.GetDisplayName(PlayerName, PlayerId);

    /// <summary>Returns the score that must be exceeded for a star.</summary>
    public int GetScoreByScoreStar(int star) => BattleConfig.Default?.GetScoreByScoreStar(star, Score) ?? 0;

    public int GetScoreStar(int score) => BattleConfig.Default?.GetScoreStar(score, Score) ?? 0;
    public int GetNewBattleStar(int score) => GetScoreStar(score);

    // The rewards of a win. The additional rate comes from the attacker's pets.
    public int GetGoldByScoreStar(int star, float exRate) => (int)((StarConfig(star)?.GoldRate ?? 0) * Gold * exRate);
    public int GetRingByScoreStar(int star, float exRate) => (int)((StarConfig(star)?.RingRate ?? 0) * Ring * exRate);
    public int GetRankWin(int myLevel, int star) => BattleConfig.Default?.GetRankWin(PlayerCharLevel, myLevel, star) ?? 0;

    /// <summary>Returns for how long a player is protected from attacks after losing to this number of stars.</summary>
    public TimeSpan GetProtectingTimeSpan(int star)
    {
        var time = TimeSpan.FromSeconds(StarConfig(star)?.ProtectingTime ?? 0);
        return QuorlGameConfig.Default?.GetTimeSpan(time) ?? time;
    }

    /// <summary>Throws an exception if one of the opponent's pets isn't in the game.</summary>
    public void AssertPetsValid()
    {
        foreach (var pet in PlayerPets) pet?.AssertIsValid();
    }

    static BattleStarConfig? StarConfig(int star) => BattleConfig.Default?.GetStarConfig(star);
}

/// <summary>A recent opponent, who isn't offered again until the given time.</summary>
[Record("3cd61d5a-1aeb-4788-92f9-20500e33bfea")]
public partial class BattleMatchChallengeInfo
{
    public long PlayerId;
    public DateTime ClearTime;
}

/// <summary>How the opponent was found: by a search, or among the player's former attackers.</summary>
[Record("98bba087-8d59-46df-912e-5f7a4c353a6c")]
public enum BattleTypes
{
    Challenge, Revenge,
}
