namespace Tavrik.QuestModel;

/// <summary>A condition that is watched on the board.</summary>
public abstract partial class ClientQuestCondition;
