/*
 * Keeps an ability's prices in an array that FindLevelUpItem searches by level; entries can be
 * null, so callers must handle a null result.
 */
namespace Tavrik.Data;

/// <summary>The price of each level of an ability.</summary>
public sealed class AbilityLevelUpInfo : ConfigRecord
{
    public AbilityTypes AbilityType = AbilityTypes.Stick;
    public AbilityLevelUpItem?[] LevelUps = [];

    public AbilityLevelUpItem? FindLevelUpItem(int level) => LevelUps.GetArrayItemSafe(level);
}

public sealed class AbilityLevelUpItem : ConfigRecord
{
    public int CardCount;
    public int Silver;
}
