namespace Tavrik.Game;

/// <summary>One side's buffs. No game makes any yet: the list is empty, and everything it is asked fits that.</summary>
public sealed partial class QuorlBuffList
{
    public QuorlBuffList(GameBuffListComponent buffListView)
    {
        ArgumentNullException.ThrowIfNull(buffListView);
        BuffListView = buffListView;
    }

    public GameBuffListComponent BuffListView { get; }
    public PlayerSides Side { get; set; }
    public IReadOnlyList<QuorlBuff> Buffs => [];
    public IEnumerable<QuorlBuff> WeaponBuffs => Buffs.Where(static buff => buff.IsWeapon);
    public int BuffCount => Buffs.Count;
    public bool IsBuffFull => BuffCount >= GameConfigInfo.Default.BuffCountMax;
    public bool HasShield => GetShield() != null;

    public QuorlBuff? GetBuffAt(int index) => Buffs.ElementAtOrDefault(index);
    public QuorlBuff? GetShield() => Buffs.FirstOrDefault(static buff => buff.IsShield);
    public QuorlBuff? GetWeapon() => WeaponBuffs.FirstOrDefault();
    public QuorlBuff? FindBuff(AttackAbilities ability) => null;
    public QuorlBuff? FindBuff(DefendAbilities ability) => null;
    public QuorlBuff? FindBuff(string? petKey) => null;
    public OriginPositionTypes FindPosition(AttackAbilities ability, bool highlight) => OriginPositionTypes.None;
    public OriginPositionTypes FindPosition(DefendAbilities ability, bool highlight) => OriginPositionTypes.None;

    public QuorlBuff? CreateBuff(PlayerPetItem petItem, OriginPositionTypes fromPos) => null;
    public QuorlBuff? CreateShield(OriginPositionTypes fromPos, int hp, bool addMode) => null;
    public void Clear() { }
    public bool RemoveWeaponBuff(PetInfo? except) => false;

    /// <summary>Tells whether the turn changed anything.</summary>
    public bool HandleNewTurn() => false;
    public void ClearSumRecord() { }

    public bool ContainsAttackableBuff() => false;
    public bool ContainsDamagableBuff() => false;
    public IEnumerable<QuorlBuff> GetAttackableBuffs() => [];
    public bool HandleBuffDamage(QuorlBuff buff, int amount, float shieldDamageRate) => false;
    public bool HandleBuffDamage(int index, int amount, float shieldDamageRate) => false;
    public bool HandleBuffHeal(QuorlBuff buff, int amount, bool maxLimit) => false;

    /// <summary>The cards of the buffs that lend their abilities.</summary>
    public IEnumerable<PlayerPetItem> GetEffectivePetItems() => [];
}
