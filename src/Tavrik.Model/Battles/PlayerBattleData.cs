/*
 * Stores a defender's pets, defences, losses and battle reports in one mutable record. The totals
 * here are worked out from NotifyItems on each call, whereas the hotpot limit is tested against a
 * stored counter.
 */
namespace Tavrik.Model;

/// <summary>The data that others use when they attack a player.</summary>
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
    /// <summary>
    /// IsHotpotLostMaxReached compares this counter, not CountTotalHotpotLost, with the limit. If
    /// no limit is configured, it is 0, so even a player who has lost nothing has reached it.
    /// </summary>
    public int HotpotLost;
    public List<BattleNotifyItem> NotifyItems = [];
    public int DefendTimes;
    public bool CanBeMatch;
    public bool ResourceIslandMatch;
    public int DataVersion;

    /// <summary>
    /// Replaces only null lists and keeps existing ones, so repeated calls change nothing.
    /// FixStrengthenPets enumerates Pets and NotifyItems without a null check and relies on this.
    /// </summary>
    public void EnsureDataValid()
    {
        Pets ??= [];
        Hotpots ??= [];
        NotifyItems ??= [];
    }

    /// <summary>
    /// Gains count as 0 instead of offsetting losses: changes of -50, +30 and -20 give 70. Null
    /// reports add nothing.
    /// </summary>
    public int CountTotalGoldLost() => NotifyItems?.Sum(item => Math.Max(0, -(item?.GoldMod ?? 0))) ?? 0;
    public int CountTotalHotpotLost() => NotifyItems?.Count(item => item?.Hotpot != null) ?? 0;

    /// <summary>Whether other players have taken as many hotpots as the character level allows.</summary>
    public bool IsHotpotLostMaxReached() =>
        HotpotLost >= (PlayerConfig.Default?.GetCharLevelConfigMinMax(CharacterLevel)?.MaxGrabbedHotpotCount ?? 0);
}
