/*
 * Turns a skill's starting statistics and a list of upgrades into one set of statistics per level.
 * The getters go through At, which has Calculate build the table on first use and then picks the
 * entry for the level. Calculate chains calls of Step, each of which copies the level before and
 * changes at most one statistic. The table is kept, so after a change to the fields or to Items,
 * Calculate must run again before the getters show it.
 */
namespace Tavrik.Model;

/// <summary>The statistics of a skill at level 1, and the one that each further level improves.</summary>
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
    /// <summary>
    /// Entry 0 leads from level 1 to level 2, so n entries give n + 1 levels. A repeated type adds
    /// up, and None gives a level equal to the one before.
    /// </summary>
    public List<SkillUpgradeTypes> Items = [];

    /// <summary>
    /// Null until the first read or call of Calculate. Index 0 is level 1.
    /// </summary>
    SkillUpgradeInfo[]? _levels;

    public int GetSkillEnergy(int level) => At(level).SkillEnergy;
    public int GetSkillValue(int level) => At(level).SkillValue;
    public int GetSkillPower(int level) => At(level).SkillPower;
    public int GetBuffDuration(int level) => At(level).BuffDuration;
    public int GetAttack(int level) => At(level).Attack;
    public int GetStickLength(int level) => At(level).StickLength;
    public int GetGroupAttack(int level) => At(level).GroupAttack;
    public int GetMultiple(int level) => At(level).Multiple;

    SkillUpgradeInfo At(int level)
    {
        if (_levels == null) Calculate();
        // Levels outside the table get the nearest one. With three Items there are four levels:
        // level 0 reads index 0, and level 9 reads index 3.
        return _levels![Math.Clamp(level - 1, 0, _levels.Length - 1)];
    }

    /// <summary>Calculates the statistics of each level from those of the level before. They never fall below 0.</summary>
    public void Calculate()
    {
        var levels = new SkillUpgradeInfo[Items.Count + 1];
        // None matches no statistic, so level 1 is a copy of this object's values, with negative
        // ones raised to 0.
        var level = levels[0] = Step(this, SkillUpgradeTypes.None);
        for (var i = 0; i < Items.Count; i++) level = levels[i + 1] = Step(level, Items[i]);
        // Assigned last, so the field never holds a partly filled array.
        _levels = levels;
    }

    static SkillUpgradeInfo Step(SkillUpgradeInfo from, SkillUpgradeTypes type)
    {
        // Only Energy passes a negative change. With SkillEnergy 5 and the Items Energy, Attack,
        // Energy, the levels have 5, 4, 4 and 3. At 0 it stays 0.
        int Next(int value, SkillUpgradeTypes own, int change = 1) => Math.Max(0, type == own ? value + change : value);
        return new SkillUpgradeInfo
        {
            StickLength = Next(from.StickLength, SkillUpgradeTypes.StickLength),
            SkillEnergy = Next(from.SkillEnergy, SkillUpgradeTypes.Energy, -1),
            SkillValue = Next(from.SkillValue, SkillUpgradeTypes.Value),
            SkillPower = Next(from.SkillPower, SkillUpgradeTypes.Power),
            BuffDuration = Next(from.BuffDuration, SkillUpgradeTypes.Duration),
            Attack = Next(from.Attack, SkillUpgradeTypes.Attack),
            GroupAttack = Next(from.GroupAttack, SkillUpgradeTypes.GroupAttack),
            Multiple = Next(from.Multiple, SkillUpgradeTypes.Multiple),
        };
    }
}

/// <summary>The statistic that a level improves.</summary>
[Record]
public enum SkillUpgradeTypes
{
    None, Energy, Value, Power, Duration, Attack, GroupAttack, Multiple, StickLength,
}
