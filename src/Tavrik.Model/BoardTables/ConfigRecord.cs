namespace Tavrik.Data;

/// <summary>
/// A record of the board's configuration. Its public fields, in their order, are its format; what a document leaves out keeps the
/// value that the field is declared with.
/// </summary>
public abstract class ConfigRecord
{
    /// <summary>Where in the configuration it was read: "LevelInfo.Level_1_01.Pieces.0".</summary>
    public string? PathName { get; internal set; }
}
