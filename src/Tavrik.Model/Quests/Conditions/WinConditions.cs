using Tavrik.QuestModel;
using static Tavrik.Model.ClientTextInfo;

namespace Tavrik.Model;

/// <summary>Counts won games in which the player has made a number of dishes.</summary>
[Record("7503dd2b-486c-42df-9a7d-1fcb9b39f2ef", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithDishMade : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public int DishCount;
    public bool CrossDish;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), DishCount, DishName, valueMax];

    string DishName => DataStorage.GetObject<ClientTextInfo>(CrossDish ? "ClientText.CrossDish" : "ClientText.Dish")?.Text ?? "";
}

/// <summary>Counts won games in which the player has made a number of rainbows.</summary>
[Record("986968e4-a7bc-4561-86ee-330c69dfb8ba", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithRainbowMade : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public int RainbowCount;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), RainbowCount, valueMax];
}

/// <summary>Counts won games with a number of pets that like one food.</summary>
[Record("a88644cc-a48e-473d-bf5d-c0d0ef9f506e", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithFoodCard : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public PetFoodType Food;
    public int CardCount;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), CardCount, Name(Food), valueMax];
}

/// <summary>Counts won games with a number of pets that act as sticks.</summary>
[Record("0db6ad46-c71d-495f-a0c5-46647a64aa4b", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithStickCard : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public int CardCount;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), CardCount];
}

/// <summary>Counts won games with a number of pets of one rarity.</summary>
[Record("54ade765-62d5-4da6-867b-9f15a23222ee", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithRareCard : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public RareValue Rare;
    public int CardCount;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), CardCount, Name(Rare), valueMax];
}

/// <summary>Counts won games with a certain profession.</summary>
[Record("f8c207a1-da89-440f-bb7a-c0fe2bc4cf65", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithProfession : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public CardProfession Profession;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), GetTextByEnumValue(Profession), valueMax];
}

/// <summary>Counts won games against at least this number of towers.</summary>
[Record("59a1e131-fb11-488d-a9bc-0332096616de", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithTowerCount : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public int TowerCount;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), TowerCount];
}

/// <summary>Counts won games in which the player has reached a score.</summary>
[Record("34e7f332-4d26-4221-8126-0bc322760732", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithScore : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public int Score;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), Score];
}

/// <summary>Counts won games in which the player has defeated a number of pets.</summary>
[Record("3df1ed54-4e69-44e6-b390-4167cb082055", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithPetDefeated : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public int PetCount;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), PetCount];
}

/// <summary>Counts won games in which each pet needs at least this much energy.</summary>
[Record("cdff307e-1d60-4ab8-8948-460b6f6df2ee", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithHighEnergyCard : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public int Energy;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), Energy, valueMax];
}

/// <summary>Counts won games in which each pet needs this much energy at most.</summary>
[Record("6d2a4b26-e37e-470f-a38c-2747ad7ec7e3", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithLowEnergyCard : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public int Energy;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), Energy, valueMax];
}

/// <summary>Counts won games with a number of pets that have a feature.</summary>
[Record("ba3d625b-4a41-41d5-8f97-a9f04602bd39", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithFeaturedCard : ServerQuestCondition
{
    public GameModeConditions GameMode;
    public PetFeatures Feature;
    public int Count;

    protected override object[] GetTextArguments(int valueMax) =>
        [GetTextByEnumValue(GameMode), Count, GetTextByEnumValue(Feature), valueMax];
}

/// <summary>Counts won games in which all pets like different foods.</summary>
[Record("6232fc9d-3926-41f1-b110-cb95d3cb67c2", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinWithMixedCard : ServerQuestCondition
{
    public GameModeConditions GameMode;

    protected override object[] GetTextArguments(int valueMax) => [GetTextByEnumValue(GameMode), valueMax];
}
