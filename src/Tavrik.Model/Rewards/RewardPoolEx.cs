namespace Tavrik.Model;

/// <summary>Rewards that grow with the player's rank or character level.</summary>
[Record("78c923b2-4166-4ea2-836f-ceb3b861eb48")]
public partial class RewardPoolEx
{
    public RareValue Rare;
    public List<RewardPoolExItem> PoolItems = [];
    public SegmentalBasis PoolSegmentBy;
    [Key<NewCardRateConfig>] public string NewCardConfig;
}

/// <summary>What there may be at one level.</summary>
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
}

/// <summary>The level that picks the row of a pool.</summary>
[Record("1993150e-e869-4dc3-a78f-09231c2c82d8")]
public enum SegmentalBasis
{
    ByRankLevel, ByCharacterLevel,
}
