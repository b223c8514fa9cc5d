namespace Tavrik.Model;

/// <summary>The monsters of a game, in three grades.</summary>
[Record("661011b2-7f6e-4d5c-90c5-5025e719e826")]
public partial class MonsterConfigInfo
{
    public List<MonsterConfigItem> MonsterGrade = [];
    public List<MonsterConfigItem> EliteGrade = [];
    public List<MonsterConfigItem> BossGrade = [];
}

/// <summary>One kind of monster and how it grows.</summary>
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
}
