namespace Tavrik.Model;

/// <summary>The monsters of a game, in three grades.</summary>
[Record("661011b2-7f6e-4d5c-90c5-5025e719e826")]
public partial class MonsterConfigInfo
{
    public List<MonsterConfigItem> MonsterGrade = [];
    public List<MonsterConfigItem> EliteGrade = [];
    public List<MonsterConfigItem> BossGrade = [];

    /// <summary>Returns a monster of grade 1 (ordinary), 2 (elite) or 3 (boss), or null if there is none.</summary>
    public MonsterConfigItem? GetConfigItem(int grade, int index) => ArrayHelper.GetListItemSafe(grade switch
    {
        1 => MonsterGrade,
        2 => EliteGrade,
        3 => BossGrade,
        _ => null,
    }, index);
}

/// <summary>A kind of monster. Its hit points and its attack grow with the level.</summary>
[Record("2c434736-4948-4348-bd35-95b87775d400")]
public partial class MonsterConfigItem
{
    public string PieceKey;
    public int Count;
    public int HpBase;
    public float HpIncr;
    [Key<ValueLevelUpInfo>] public string HpIncrLvUp;
    public int AttackBase;
    public float AttackIncr;
    [Key<ValueLevelUpInfo>] public string AttackIncrLvUp;

    public int GetHp(int lvUp) => HpBase + Growth(HpIncr, GetHpIncrLvUpObject(), lvUp);
    public int GetAttack(int lvUp) => AttackBase + Growth(AttackIncr, GetAttackIncrLvUpObject(), lvUp);

    // A half is rounded to the nearest even number.
    static int Growth(float factor, ValueLevelUpInfo? table, int lvUp) =>
        table == null ? 0 : (int)Math.Round((double)(factor * table.GetValue(lvUp)));
}
