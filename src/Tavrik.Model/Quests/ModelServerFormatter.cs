namespace Tavrik.Model;

/// <summary>Registers what quests ask for and give on the server's side.</summary>
[RecordFamily("60ed7004-660c-49ef-b582-dfe7af193dd5")]
public partial class ModelServerFormatter;
