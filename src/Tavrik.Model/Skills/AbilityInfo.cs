namespace Tavrik.Model;

/// <summary>An ability of the attacking side, with its values by level.</summary>
[Record]
public partial class AttackAbilityInfo
{
    public AttackAbilities Ability;
    [Key<ValueLevelUpInfo>] public string LevelUps;
    public SkillIcons Icon;
    public bool StaticMode;

    /// <summary>Returns the ability's value at a card level, or null without a table.</summary>
    public float? GetValue(int level) => GetLevelUpsObject()?.GetValue(level - 1);

    public float? GetValue(int level, RareValue rare) => GetLevelUpsObject()?.GetValue(level - 1, rare);

    public ValueLevelQuality GetValueQuality() => GetLevelUpsObject()?.Quality ?? ValueLevelQuality.None;
}

/// <summary>An ability of the defending side, with its values by level.</summary>
[Record]
public partial class DefendAbilityInfo
{
    public DefendAbilities Ability;
    [Key<ValueLevelUpInfo>] public string LevelUps;
    public SkillIcons Icon;
    public bool StaticMode;

    /// <summary>Returns the ability's value at a card level, or null without a table.</summary>
    public float? GetValue(int level) => GetLevelUpsObject()?.GetValue(level - 1);

    public float? GetValue(int level, RareValue rare) => GetLevelUpsObject()?.GetValue(level - 1, rare);

    public ValueLevelQuality GetValueQuality() => GetLevelUpsObject()?.Quality ?? ValueLevelQuality.None;
}
