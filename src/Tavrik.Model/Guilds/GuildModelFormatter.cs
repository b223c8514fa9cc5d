namespace Tavrik.GuildModel;

/// <summary>Registers the records of guilds.</summary>
[RecordFamily("197cc9b2-e5d9-4de0-9027-03ac4d2dbc2e")]
public partial class GuildModelFormatter;
