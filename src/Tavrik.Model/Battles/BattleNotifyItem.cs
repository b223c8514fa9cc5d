namespace Tavrik.Model;

/// <summary>A battle that took place, as one of the two players remembers it.</summary>
[Record("fcc21344-5944-4b2f-bbb1-027e80a43888")]
public partial class BattleNotifyItem
{
    public DateTime Time;
    public BattleNotifyTypes BattleType;
    [Key<LevelBasicInfo>] public string Level;
    public bool AttackerWin;
    public int GoldMod;
    public int RingMod;
    public int DiamondMod;
    public int RankMod;
    public int ProtectedTimesInARow;
    public HotpotBattleItem Hotpot;
    public PlayerReplayItem Replay;
    public bool RevengeStarted;
    public DateTime RevengeEndTime;
    public List<string> OnStageAttackPets = [];
    public List<string> OnStageDefendPets = [];
    public List<string> DefeatedAttackPets = [];
    public List<string> DefeatedDefendPets = [];
}

/// <summary>What the player did in it.</summary>
[Record("a557b37f-3b6e-4022-84de-df0b3a1246fe")]
public enum BattleNotifyTypes
{
    None, Attack, Defend, RevengeDefend, ResourceIslandAttack, ResourceIslandDefend,
}
