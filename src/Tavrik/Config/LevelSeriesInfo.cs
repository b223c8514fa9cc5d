namespace Tavrik.Data;

public partial class LevelSeriesInfo
{
    public string Key { get; set; } = "";
    public string[] Levels { get; set; } = [];
}
