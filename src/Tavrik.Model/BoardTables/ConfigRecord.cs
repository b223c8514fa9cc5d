namespace Tavrik.Data;

/// <summary>
/// A record of the board's configuration. Its public fields, in their order, define its format. Fields that a document
/// leaves out keep the values with which they are declared.
/// </summary>
public abstract class ConfigRecord
{
    /// <summary>The record's place in the configuration, for example "LevelInfo.Level_1_01.Pieces.0".</summary>
    public string? PathName { get; internal set; }
}
