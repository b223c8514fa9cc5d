namespace Tavrik.Model;

/// <summary>The gold, rings and pet cards that an activity gives.</summary>
[Record("5d3a0859-f0cd-4f13-8d19-16f0ca6323fd")]
public partial class ActivityRewardConfig
{
    public int Gold;
    [Key<ValueLevelUpInfo>] public string GoldCountUp;
    public int Ring;
    [Key<ValueLevelUpInfo>] public string RingCountUp;
    public int PetCardTypeMax;
    public int PetCardCount;
    public int PetCardMinR;
    public float PetCardPercentR;
    public int PetCardMinSR;
    public float PetCardPercentSR;
    [Key<ValueLevelUpInfo>] public string PetCardCountUp;
    [Key<NewCardRateConfig>] public string NewCardConfig;
}

/// <summary>The probability and the number of the small and big lobsters in a reward.</summary>
[Record("5ba4c6fe-71ae-4df2-a5e0-941083dfbde4")]
public partial class LobsterRewardConfig
{
    public float LobsterSmallRate;
    public int LobsterSmallCount;
    public float LobsterBigRate;
    public int LobsterBigCount;
}
