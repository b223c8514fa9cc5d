namespace Tavrik.Model;

/// <summary>A table of values by level. It can also scale the values of another table.</summary>
[Record]
public partial class ValueLevelUpInfo
{
    public ValueLevelQuality Quality;
    public List<float> LevelUps = [];
    [Key<ValueLevelUpInfo>] public string BaseInfo;
    public float BaseMultiplier;

    /// <summary>Returns the value at an index. Outside the table, returns the nearest value.</summary>
    public float GetValue(int index)
    {
        var own = LevelUps.GetListItemMinMax(index);
        if (GetBaseInfoObject() is not { } shared) return own;

        // If the base table has a base table itself, that one is ignored.
        var value = shared.LevelUps.GetListItemMinMax(index);
        return LevelUps.Count == 0 ? BaseMultiplier * value : own * BaseMultiplier * value;
    }

    /// <summary>Returns the value for a card of the given rarity. Each rarity starts at another index of the table.</summary>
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
