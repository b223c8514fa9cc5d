namespace Tavrik.Model;

/// <summary>An ability of the attacking side, with its values by level.</summary>
[Record]
public partial class AttackAbilityInfo
{
    public AttackAbilities Ability;
    [Key<ValueLevelUpInfo>] public string LevelUps;
    public SkillIcons Icon;
    public bool StaticMode;
}

/// <summary>An ability of the defending side, with its values by level.</summary>
[Record]
public partial class DefendAbilityInfo
{
    public DefendAbilities Ability;
    [Key<ValueLevelUpInfo>] public string LevelUps;
    public SkillIcons Icon;
    public bool StaticMode;
}
