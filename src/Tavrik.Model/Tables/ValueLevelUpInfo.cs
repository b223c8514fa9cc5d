namespace Tavrik.Model;

/// <summary>A table of values by level, its own or those of another table, scaled.</summary>
[Record]
public partial class ValueLevelUpInfo
{
    public ValueLevelQuality Quality;
    public List<float> LevelUps = [];
    [Key<ValueLevelUpInfo>] public string BaseInfo;
    public float BaseMultiplier;

    /// <summary>The value at an index, which is clamped into the table.</summary>
    public float GetValue(int index)
    {
        var own = LevelUps.GetListItemMinMax(index);
        if (GetBaseInfoObject() is not { } shared) return own;

        // One level deep: a base table's own base doesn't count.
        var value = shared.LevelUps.GetListItemMinMax(index);
        return LevelUps.Count == 0 ? BaseMultiplier * value : own * BaseMultiplier * value;
    }

    /// <summary>The same, for cards of a rarity, which start further along the table.</summary>
    public float GetValue(int index, RareValue rare) =>
        GetValue(index + (QuorlGameConfig.Default?.GetCardLevelUpInfo(rare)?.ArrayStartIndex ?? 0));

    public int GetValueCount() => (GetBaseInfoObject() ?? this).LevelUps.Count;
}

/// <summary>The rating of a table, shown as a letter.</summary>
[Record]
public enum ValueLevelQuality
{
    None, SS, S, A, B, C, D, E,
}
