namespace Tavrik.Model;

/// <summary>What others meet when they attack a player.</summary>
[Record("da59313a-91c3-421b-9c83-0491a08c0006")]
public partial class PlayerBattleData
{
    public long Id;
    public string PlayerName;
    public int CharacterLevel;
    public List<PlayerPetItem> Pets = [];
    public CardProfession Profession;
    public PlayerDefenseInfo DefenseLevelSetup;
    public List<PlayerDefenseInfo> DefenseInfos = [];
    public int BattleRank;
    public bool IsOnline;
    public long ChallengingPlayerId;
    public string ChallengingName;
    public BattleBriefInfo ChallengingBrief;
    public DateTime OfflineTime;
    public DateTime ChallengingEndTime;
    public DateTime ProtectingEndTime;
    public int Gold;
    public int GoldLost;
    public int GoldLostMax;
    public int Ring;
    public int RingLost;
    public int RingLostMax;
    public List<HotpotBattleItem> Hotpots = [];
    public int HotpotLost;
    public List<BattleNotifyItem> NotifyItems = [];
    public int DefendTimes;
    public bool CanBeMatch;
    public bool ResourceIslandMatch;
    public int DataVersion;
}
