using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>Unlocks an ability of the character.</summary>
[Record("ec5ca5e8-51b7-409e-a527-bc5a36103eaa", Family = typeof(ModelServerFormatter))]
public partial class QuestCompletion_CharacterAbility : QuestCompletion
{
    public CharacterAbilities Ability;
}

[Record("e40a14ce-f0a8-4c15-b0fa-b9ccfe3195af", Family = typeof(ModelServerFormatter))]
public partial class QuestCompletion_UnlockProfession : QuestCompletion
{
    public CardProfession Profession;
}

/// <summary>Gives the player all quests of a type whose previous quests were claimed.</summary>
[Record("385b1af6-658d-4aa3-86f6-28781c91d723", Family = typeof(ModelServerFormatter))]
public partial class QuestCompletion_UnlockQuestByTypes : QuestCompletion
{
    public QuestTypes QuestType;
}

/// <summary>Starts the visits of the trader. The first one begins immediately.</summary>
[Record("b8f5e074-ab37-4ee3-b2ac-d807f01aee9a", Family = typeof(ModelServerFormatter))]
public partial class QuestCompletion_InitMistBusinessman : QuestCompletion;
