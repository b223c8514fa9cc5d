namespace Tavrik.Model;

/// <summary>An opponent on offer: his level, his pets and towers, and what is at stake.</summary>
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
}

/// <summary>An opponent who was challenged lately.</summary>
[Record("3cd61d5a-1aeb-4788-92f9-20500e33bfea")]
public partial class BattleMatchChallengeInfo
{
    public long PlayerId;
    public DateTime ClearTime;
}

/// <summary>The kinds of offers.</summary>
[Record("98bba087-8d59-46df-912e-5f7a4c353a6c")]
public enum BattleTypes
{
    Challenge, Revenge,
}
