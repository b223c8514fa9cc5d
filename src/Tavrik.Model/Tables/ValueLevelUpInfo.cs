namespace Tavrik.Model;

/// <summary>A table of values by level, its own or those of another table, scaled.</summary>
[Record]
public partial class ValueLevelUpInfo
{
    public ValueLevelQuality Quality;
    public List<float> LevelUps = [];
    [Key<ValueLevelUpInfo>] public string BaseInfo;
    public float BaseMultiplier;
}

/// <summary>How good a table is; shown as a letter.</summary>
[Record]
public enum ValueLevelQuality
{
    None, SS, S, A, B, C, D, E,
}
