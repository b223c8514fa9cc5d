using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>Requires that the player has cleared a certain level.</summary>
[Record("147298e6-1f69-4b64-b44a-f5196da765ef", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_Level : ServerQuestCondition
{
    [Key<LevelBasicInfo>] public string Level;
}

/// <summary>Counts attacks on other players, whether they were won or lost.</summary>
[Record("c5aae9e8-689e-4bac-9bab-901421609862", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_Challenge : ServerQuestCondition
{
    protected override object[] GetTextArguments(int valueMax) => [valueMax];
}

/// <summary>Counts attacks with at least <see cref="CardCount"/> pets that like one food.</summary>
[Record("0cd71a2d-dd54-408a-b2e7-d0108448542c", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_ChallengeWithFoodCard : ServerQuestCondition
{
    public PetFoodType Food;
    public int CardCount;

    protected override object[] GetTextArguments(int valueMax) => [CardCount, Name(Food), valueMax];
}

/// <summary>Counts attacks with at least <see cref="CardCount"/> pets of one rarity.</summary>
[Record("65bfa068-9543-4966-95c8-e41063858ebd", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_ChallengeWithRareCard : ServerQuestCondition
{
    public RareValue Rare;
    public int CardCount;

    protected override object[] GetTextArguments(int valueMax) => [CardCount, Name(Rare), valueMax];
}

[Record("48ae7844-ac2f-4ba8-a977-120de6d74747", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinChallenge : ServerQuestCondition
{
    protected override object[] GetTextArguments(int valueMax) => [valueMax];
}

[Record("6aa8bd1b-9dc8-4328-bed7-93fd212ea6a2", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_WinChallenge3Star : ServerQuestCondition;

/// <summary>Counts attacks that the player's defences have survived.</summary>
[Record("b14f2d30-fc8f-4c98-b38f-e568f6ec0b0d", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_NumChallengeProtected : ServerQuestCondition;
