namespace Tavrik.QuestModel;

/// <summary>What happens when a quest is claimed.</summary>
public abstract partial class QuestCompletion;
