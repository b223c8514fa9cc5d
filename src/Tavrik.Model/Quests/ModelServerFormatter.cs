namespace Tavrik.Model;

/// <summary>Registers the conditions, effects and rewards of quests that the server handles.</summary>
[RecordFamily("60ed7004-660c-49ef-b582-dfe7af193dd5")]
public partial class ModelServerFormatter;
