namespace Tavrik;

/// <summary>
/// The layers of windows. Higher layers are in front of lower ones. A window that opens can close all others in its own
/// layer. If one of them should stay open behind it, the new window needs a higher layer.
/// </summary>
public enum WindowLayers
{
    /// <summary>
    /// Windows that stay open behind others, such as the daily tasks behind a chest, and windows beside a game. During a game, the
    /// player can still move and skewer foods, but a tap on the stick has no effect.
    /// </summary>
    Assist,
    Normal,
    Dialog,

    /// <summary>Questions and messages that can appear at any time.</summary>
    TopDialog,
}
