namespace Tavrik.Functions;

/// <summary>Registers what screens, scripts and the data store share about the interface.</summary>
[RecordFamily("871738fa-4a78-4e7b-9596-43c14cc2456a")]
public partial class GuiTypesFormatter;

/// <summary>The events that scripts hear.</summary>
public static partial class GuiTypes;
