namespace Tavrik.ClientModel;

/// <summary>Registers the records that open windows.</summary>
[RecordFamily("5a1e8f6a-cd7d-4288-badd-bcddbed00d9e")]
public partial class ClientModelFormatter;

/// <summary>
/// Asks for a window: whoever wants one fills a record and hands it to the service mapper (<c>Handle</c>), and the window that
/// answers for its type shows it and pops up. Callbacks run once, after the window has closed. A record without fields has a
/// ready-made instance.
/// </summary>
public abstract class ViewObject;
