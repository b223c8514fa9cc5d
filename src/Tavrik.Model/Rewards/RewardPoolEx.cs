namespace Tavrik.Model;

/// <summary>Rewards that grow with the player's rank or character level.</summary>
[Record("78c923b2-4166-4ea2-836f-ceb3b861eb48")]
public partial class RewardPoolEx
{
    public RareValue Rare;
    public List<RewardPoolExItem> PoolItems = [];
    public SegmentalBasis PoolSegmentBy;
    [Key<NewCardRateConfig>] public string NewCardConfig;

    /// <summary>Returns the row for a player. Levels beyond the last row use that row.</summary>
    public RewardPoolExItem? GetItem(int characterLevel, int rankLevel) => PoolSegmentBy switch
    {
        SegmentalBasis.ByRankLevel => PoolItems.GetListItemMinMax(rankLevel - 1),
        SegmentalBasis.ByCharacterLevel => PoolItems.GetListItemMinMax(characterLevel - 1),
        _ => null,
    };
}

/// <summary>The possible reward at one level, with the range of each amount.</summary>
[Record("ceeedf83-16e4-46b6-b1b7-a38680717fe8")]
public partial class RewardPoolExItem
{
    public int GoldMin;
    public int GoldMax;
    public int RingMin;
    public int RingMax;
    public int DiamondMin;
    public int DiamondMax;
    public int VitalityMin;
    public int VitalityMax;
    public int ExperienceMin;
    public int ExperienceMax;
    public int HotpotMin;
    public int HotpotMax;
    public int PetCardTypeMax;
    public int PetCardCount;
    public int PetCardMinR;
    public float PetCardPercentR;
    public int PetCardMinSR;
    public float PetCardPercentSR;
    public int PetCardMinSSR;
    public float PetCardPercentSSR;
    public int PetCardMaxSSR;
    public RareValue StrengthenCardRare;
    public int StrengthenLvMin;
    public int StrengthenLvMax;

    // If a maximum is below its minimum, the minimum counts.
    public int GetGoldMax() => Math.Max(GoldMin, GoldMax);
    public int GetRingMax() => Math.Max(RingMin, RingMax);
    public int GetDiamondMax() => Math.Max(DiamondMin, DiamondMax);
    public int GetVitalityMax() => Math.Max(VitalityMin, VitalityMax);
    public int GetExperienceMax() => Math.Max(ExperienceMin, ExperienceMax);
    public int GetHotpotMax() => Math.Max(HotpotMin, HotpotMax);
}

/// <summary>The level that decides which row of a pool is used.</summary>
[Record("1993150e-e869-4dc3-a78f-09231c2c82d8")]
public enum SegmentalBasis
{
    ByRankLevel, ByCharacterLevel,
}
