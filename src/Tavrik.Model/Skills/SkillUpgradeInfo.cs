namespace Tavrik.Model;

/// <summary>The statistics of a skill at level 1, and what each further level adds.</summary>
[Record]
public partial class SkillUpgradeInfo
{
    public int StickLength;
    public int SkillEnergy;
    public int SkillValue;
    public int SkillPower;
    public int BuffDuration;
    public int Attack;
    public int GroupAttack;
    public int Multiple;
    public List<SkillUpgradeTypes> Items = [];
}

/// <summary>What one level adds.</summary>
[Record]
public enum SkillUpgradeTypes
{
    None, Energy, Value, Power, Duration, Attack, GroupAttack, Multiple, StickLength,
}
