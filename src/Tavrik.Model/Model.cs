namespace Tavrik.Model;

/// <summary>Registers the game's records.</summary>
[RecordFamily("7c766199-f580-44b9-a743-67fda8389c1f")]
public partial class ModelFormatter;
