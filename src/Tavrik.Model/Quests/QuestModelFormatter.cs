namespace Tavrik.QuestModel;

/// <summary>Registers the records of quests and sites.</summary>
[RecordFamily("3a1b1887-ba4f-4a8e-85b2-35788a6306dd")]
public partial class QuestModelFormatter;
