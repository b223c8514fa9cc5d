namespace Tavrik.Model;

/// <summary>The settings of the resource islands, such as their number, times and places.</summary>
[Record("013370cb-4005-4736-9d9b-e2347f69d604"), Singleton]
public partial class ResourceIslandConfig
{
    public float RefreshTimeSpanM;
    public float UpdateViewTimeSpanM;
    public float DefendTimeSpanM;
    public float AttackRestM;
    public float ClaimTimeSpanH;
    public int RankRange;
    public int MaxCount;
    public float StartRewardIndexRate;
    public float TowerIncrRateStar1;
    public float TowerIncrRateStar2;
    public float TowerIncrRateStar3;
    public List<string> Locations = [];
    public LobsterRewardConfig LobsterReward;
}

/// <summary>A place for an island on the map, with the island's food.</summary>
[Record("ae3d5ebf-2240-4ee3-b9a0-c30beb9b006b")]
public partial class IslandPositionInfo
{
    public string Position;
    public PetFoodType FoodType;
}
