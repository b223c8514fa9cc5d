using Tavrik.QuestModel;

namespace Tavrik.Model;

[Record("d70ce165-6f69-4220-8b94-7719dc602227", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_CookHotpot : ServerQuestCondition;

/// <summary>Counts cooked hotpots of one rarity.</summary>
[Record("253c7631-9edd-4bb1-b9af-56565f8f4a93", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_CookRareHotpot : ServerQuestCondition
{
    public RareValue Rare;

    protected override object[] GetTextArguments(int valueMax) => [Name(Rare)];
}

[Record("91e840a9-b7c6-490e-9cab-943ca398fbe4", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_CardLevelUp : ServerQuestCondition;

/// <summary>Counts each new level of a pet that likes one food.</summary>
[Record("19574831-8724-4675-b510-cac19862ae05", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_FoodCardLevelUp : ServerQuestCondition
{
    public PetFoodType Food;

    protected override object[] GetTextArguments(int valueMax) => [Name(Food)];
}

/// <summary>Counts each new level of a pet of one rarity.</summary>
[Record("e2a47ed3-2530-4b2f-9205-dd848fcee086", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_RareCardLevelUp : ServerQuestCondition
{
    public RareValue Rare;

    protected override object[] GetTextArguments(int valueMax) => [Name(Rare)];
}

/// <summary>Requires a number of pets of one rarity that have reached a level.</summary>
[Record("fa63feb0-b8d9-43a5-8b3c-feb07dceaf5a", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_NumRareCardReachLevel : ServerQuestCondition
{
    public RareValue Rare;
    public int CardLevel;

    protected override object[] GetTextArguments(int valueMax) => [CardLevel];
}

/// <summary>Requires a number of different pets.</summary>
[Record("9a64de41-8c64-4780-9e87-3af7b56c7a79", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_NumCardCollected : ServerQuestCondition;

/// <summary>Requires a number of pets that like one food.</summary>
[Record("7832bdd3-77cc-4e97-869f-eb0a352eaa40", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_NumFoodCardCollected : ServerQuestCondition
{
    public PetFoodType Food;

    protected override object[] GetTextArguments(int valueMax) => [Name(Food)];
}

/// <summary>Requires a number of pets of one rarity.</summary>
[Record("b8e81cb5-ddda-4f21-abd8-ee745435d3b0", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_NumRareCardCollected : ServerQuestCondition
{
    public RareValue Rare;

    protected override object[] GetTextArguments(int valueMax) => [Name(Rare)];
}
