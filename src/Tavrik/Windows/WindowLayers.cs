namespace Tavrik;

/// <summary>
/// Where a window lies among others: higher layers cover lower ones. A window that opens may close those of its own layer, so one that
/// opens over a window that stays belongs a layer higher.
/// </summary>
public enum WindowLayers
{
    /// <summary>Beside a game: the player may go on moving foods, but not fire the stick.</summary>
    Assist,
    Normal,
    Dialog,

    /// <summary>Questions and messages that come from anywhere.</summary>
    TopDialog,
}
