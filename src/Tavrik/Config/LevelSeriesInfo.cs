namespace Tavrik.Data;

/// <summary>Levels that follow each other.</summary>
public sealed class LevelSeriesInfo : ConfigRecord
{
    public string Key = "";
    public string[] Levels = [];
}
