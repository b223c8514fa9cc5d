namespace Tavrik.Game;

/// <summary>The buffs of one side, in this order: the shield, the pets, the weapons.</summary>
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

    /// <summary>Returns a buff with an ability, or null. A buff that has the ability itself is preferred to one whose pet has it.</summary>
    public QuorlBuff? FindBuff(AttackAbilities ability) =>
        _buffs.Find(buff => buff.Info?.AttackBuff == ability) ?? _buffs.Find(buff => buff.HasPetAbility(ability));
    public QuorlBuff? FindBuff(DefendAbilities ability) =>
        _buffs.Find(buff => buff.Info?.DefendBuff == ability) ?? _buffs.Find(buff => buff.HasPetAbility(ability));
    public QuorlBuff? FindBuff(string? petKey) => _buffs.Find(buff => buff.PetKey == petKey);

    /// <summary>
    /// Returns the place where the effect of an ability starts: the last buff that has it, or the stick if that buff is a weapon.
    /// </summary>
    public OriginPositionTypes FindPosition(AttackAbilities ability, bool highlight)
    {
        var position = OriginPositionTypes.None;
        foreach (var buff in _buffs)
        {
            if (buff.Info?.AttackBuff == ability || buff.Info?.HasPetAbility(ability, false) == true)
                position = buff.PositionType;
            else if (buff.WeaponInfo?.HasAttackAbility(ability) == true) position = OriginPositionTypes.Stick;
            else continue;
            if (highlight) buff.BuffView.HighlightEffect(BuffListView.Board);
        }
        return position;
    }

    /// <summary>Returns the place where the effect of a defender's ability starts: the first buff that has it.</summary>
    public OriginPositionTypes FindPosition(DefendAbilities ability, bool highlight)
    {
        var owners = _buffs.FindAll(buff => buff.Info?.DefendBuff == ability || buff.HasPetAbility(ability));
        if (highlight) owners.ForEach(buff => buff.BuffView.HighlightEffect(BuffListView.Board));
        return owners is [var first, ..] ? first.PositionType : OriginPositionTypes.None;
    }

    /// <summary>Returns the cards whose abilities apply. Depending on the rules, those of sleeping buffs don't.</summary>
    public IEnumerable<PlayerPetItem> GetEffectivePetItems() => _buffs
        .Where(static buff => buff.Hp > 0 && (!Rules.AbilityBuffSleep || buff.WrapType != PieceWrapType.SleepOneStep))
        .Select(static buff => buff.PetItem).OfType<PlayerPetItem>();

    public bool ContainsAttackableBuff() => _buffs.Exists(static buff => buff.CanAttack);
    public bool ContainsDamagableBuff() => _buffs.Exists(static buff => !buff.IsWeapon);
    public IEnumerable<QuorlBuff> GetAttackableBuffs() => _buffs.Where(static buff => buff.CanAttack);
}
