namespace Tavrik.QuestModel;

/// <summary>A condition that the server watches; here it only has a text.</summary>
public abstract partial class ServerQuestCondition;
