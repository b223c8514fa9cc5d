namespace Tavrik.Game;

/// <summary>One side's buffs in their order: the shield, the pets, then the weapons.</summary>
public sealed partial class QuorlBuffList
{
    readonly List<QuorlBuff> _buffs = [];

    public QuorlBuffList(GameBuffListComponent buffListView)
    {
        ArgumentNullException.ThrowIfNull(buffListView);
        BuffListView = buffListView;
    }

    public GameBuffListComponent BuffListView { get; }
    public QuorlBoard BoardMain => BuffListView.Board.BoardMain;
    public PlayerSides Side { get; set; }

    public IReadOnlyList<QuorlBuff> Buffs => _buffs;
    public IEnumerable<QuorlBuff> WeaponBuffs => _buffs.Where(static buff => buff.IsWeapon);
    public int BuffCount => _buffs.Count;
    public bool IsBuffFull => BuffCount >= Rules.BuffCountMax;
    public bool HasShield => _buffs is [{ IsShield: true }, ..];

    static GameConfigInfo Rules => GameConfigInfo.Default;

    public QuorlBuff? GetBuffAt(int index) => _buffs.GetListItemSafe(index);
    public QuorlBuff? GetShield() => _buffs.Find(static buff => buff.IsShield);
    public QuorlBuff? GetWeapon() => _buffs.Find(static buff => buff.IsWeapon);

    /// <summary>The buff that has an ability: best as its own, else through its pet.</summary>
    public QuorlBuff? FindBuff(AttackAbilities ability) =>
        _buffs.Find(buff => buff.Info?.AttackBuff == ability) ?? _buffs.Find(buff => buff.HasPetAbility(ability));
    public QuorlBuff? FindBuff(DefendAbilities ability) =>
        _buffs.Find(buff => buff.Info?.DefendBuff == ability) ?? _buffs.Find(buff => buff.HasPetAbility(ability));
    public QuorlBuff? FindBuff(string? petKey) => _buffs.Find(buff => buff.PetKey == petKey);

    /// <summary>Where the effect of an ability starts: at the last buff that has it, or at the stick for a weapon.</summary>
    public OriginPositionTypes FindPosition(AttackAbilities ability, bool highlight)
    {
        var position = OriginPositionTypes.None;
        foreach (var buff in _buffs)
        {
            if (buff.Info?.AttackBuff == ability || buff.Info?.HasPetAbility(ability, false) == true) position = buff.PositionType;
            else if (buff.WeaponInfo?.HasAttackAbility(ability) == true) position = OriginPositionTypes.Stick;
            else continue;
            if (highlight) buff.BuffView.HighlightEffect(BuffListView.Board);
        }
        return position;
    }

    /// <summary>Where the effect of a defender's ability starts: at the first buff that has it.</summary>
    public OriginPositionTypes FindPosition(DefendAbilities ability, bool highlight)
    {
        var owners = _buffs.FindAll(buff => buff.Info?.DefendBuff == ability || buff.HasPetAbility(ability));
        if (highlight) owners.ForEach(buff => buff.BuffView.HighlightEffect(BuffListView.Board));
        return owners is [var first, ..] ? first.PositionType : OriginPositionTypes.None;
    }

    /// <summary>The cards of the buffs that lend their abilities.</summary>
    public IEnumerable<PlayerPetItem> GetEffectivePetItems() => _buffs
        .Where(static buff => buff.Hp > 0 && (!Rules.AbilityBuffSleep || buff.WrapType != PieceWrapType.SleepOneStep))
        .Select(static buff => buff.PetItem).OfType<PlayerPetItem>();

    public bool ContainsAttackableBuff() => _buffs.Exists(static buff => buff.CanAttack);
    public bool ContainsDamagableBuff() => _buffs.Exists(static buff => !buff.IsWeapon);
    public IEnumerable<QuorlBuff> GetAttackableBuffs() => _buffs.Where(static buff => buff.CanAttack);
}
