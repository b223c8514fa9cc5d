namespace Tavrik.Model;

/// <summary>Registers what quests ask for on the board. Content with such quests can't be read without it.</summary>
[RecordFamily("d4f8403e-bc0c-4b00-8652-3078625af54d")]
public partial class ModelClientFormatter;
