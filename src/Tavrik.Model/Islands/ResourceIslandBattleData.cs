namespace Tavrik.Model;

/// <summary>An island that two players fight for.</summary>
[Record("e6361392-604a-4de0-b78a-17e89d5a568d")]
public partial class ResourceIslandBattleData
{
    public string Id;
    public int RewardIndex;
    [Key<ResourceIslandRewardItem>] public string RewardKey;
    public int BattleRound;
    public ABFactionSide DefendSide;
    public DateTime AttackEndTime;
    public DateTime DefendEndTime;
    public DateTime ClaimEndTime;
    public string Level;
    public int TowerCount;
    public int TowerIncrement;
    public int Score;
    public long PlayerIdA;
    public string PlayerLocationA;
    public PlayerBattleSetupInfo PlayerSetupA;
    public long PlayerIdB;
    public string PlayerLocationB;
    public PlayerBattleSetupInfo PlayerSetupB;
    public int DataVersion;
}

/// <summary>One of the two.</summary>
[Record("a79941bb-4034-48a1-b947-7f87eaae809b")]
public enum ABFactionSide
{
    FactionA, FactionB,
}
