using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>Gives cards of random pets from a list.</summary>
[Record("0bd34b79-013c-4525-8ce1-2141b7fa6ce2", Family = typeof(ModelServerFormatter))]
public partial class RewardStrategy_AvgCardLib : RewardStrategy
{
    public List<string> Libs = [];
    public int TypeCount;
    public int CardCount;
    public int CharLevelOffset;
    [Key<NewCardRateConfig>] public string NewCardConfig;

    public override int GetRewardValue() => TypeCount * CardCount;
}

/// <summary>Gives cards of a black-iron pet. Each piece of armour that the player has collected adds some cards, and is used up.</summary>
[Record("3793902d-6437-472d-bc0a-b5127cc065ac", Family = typeof(ModelServerFormatter))]
public partial class RewardStrategy_BlackIronSiteChest : RewardStrategy
{
    public List<string> BlackIronCards = [];
    [Key<ValueLevelUpInfo>] public string CardCountUsingArmorElement;
    [Key<NewCardRateConfig>] public string NewCardConfig;
}
