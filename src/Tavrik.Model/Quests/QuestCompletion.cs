namespace Tavrik.QuestModel;

/// <summary>An effect of claiming a quest, in addition to its rewards.</summary>
public abstract partial class QuestCompletion;
