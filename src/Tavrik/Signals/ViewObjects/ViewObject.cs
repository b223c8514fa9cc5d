namespace Tavrik.ClientModel;

/// <summary>Registers the records that open windows.</summary>
[RecordFamily("5a1e8f6a-cd7d-4288-badd-bcddbed00d9e")]
public partial class ClientModelFormatter;

/// <summary>
/// The base class of records that open windows. To open a window, fill in its record and pass it to <c>Handle</c>. Most
/// callbacks run after the window has closed. Some records without fields have a shared instance.
/// </summary>
public abstract class ViewObject;
