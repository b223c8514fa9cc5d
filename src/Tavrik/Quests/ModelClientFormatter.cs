namespace Tavrik.Model;

/// <summary>Registers the conditions of quests that depend on the board. Without it, content with such quests can't be read.</summary>
[RecordFamily("d4f8403e-bc0c-4b00-8652-3078625af54d")]
public partial class ModelClientFormatter;
