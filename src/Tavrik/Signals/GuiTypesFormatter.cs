namespace Tavrik.Functions;

/// <summary>Registers the records and enumerations of the interface that scripts and content use.</summary>
[RecordFamily("871738fa-4a78-4e7b-9596-43c14cc2456a")]
public partial class GuiTypesFormatter;

/// <summary>The names of the events that scripts receive.</summary>
public static partial class GuiTypes;
