namespace Tavrik.Model;

/// <summary>A kind of hotpot: how long it cooks and what comes out of it.</summary>
[Record("ac33e5ab-cd03-452c-93ba-22e751f1e234")]
public partial class HotpotInfo
{
    public string Name;
    public string ImageKey;
    public HotpotTypes Type;
    public RareValue Rare;
    public int CookingDuration;
    public float RandomWeight;
    public int OpenedCharacterLevel;
    public RewardInfo FixedReward;
    public List<string> PooledRewardsA = [];
    public List<string> PooledRewardsB = [];
    public List<string> PooledRewardsC = [];
    public List<string> PooledRewardsD = [];
}

/// <summary>What a hotpot yields.</summary>
[Record("f2b68131-cdd3-4c5b-aba8-f17214ea5276")]
public enum HotpotTypes
{
    Card, Gold, Experience, Diamond, Ring, Strengthen, Vitality, All,
}
