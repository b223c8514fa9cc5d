/*
 * Pairs an ability type with level-up entries of card count and silver; the array starts empty and
 * may hold null entries.
 */
namespace Tavrik.Data;

public partial class AbilityLevelUpInfo
{
    public AbilityTypes AbilityType { get; set; } = AbilityTypes.Stick;
    public AbilityLevelUpItem?[] LevelUps { get; set; } = [];
}

public partial class AbilityLevelUpItem
{
    public int CardCount { get; set; }
    public int Silver { get; set; }
}
