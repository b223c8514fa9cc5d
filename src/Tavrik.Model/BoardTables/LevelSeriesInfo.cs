/*
 * Holds an ordered list of level keys and resolves each through the global level table on request.
 */
namespace Tavrik.Data;

/// <summary>Levels that follow each other.</summary>
public sealed class LevelSeriesInfo : ConfigRecord
{
    public string Key = "";
    public string[] Levels = [];

    public int Levels_Count => Levels.Length;
    /// <summary>
    /// Throws for an index outside Levels, but returns null for an unknown key.
    /// </summary>
    public LevelInfo? GetLevels_Object(int index) => LevelInfoManager.Global.GetInfoAt(Levels, index);
}
