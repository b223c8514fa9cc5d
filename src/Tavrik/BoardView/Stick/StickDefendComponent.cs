namespace Tavrik.Game;

/// <summary>The defender's stick: one of the defender's weapons strikes the player's buffs, or the steps if there are none.</summary>
public sealed partial class StickDefendComponent : VuzBehaviour
{
    const float StrikeTime = 0.6f;

    PlayerPetItem? _petItem;
    int _attackPower, _attackSiblingCount;
    bool _addPowerFlag;

    public BoardComponent Board { get; set; } = null!;
    public StickInfo? Info { get; private set; }
    public bool HasEquipedStick => Info != null && Info != QuorlGameConfig.Default?.GetDefaultStickObject();

    /// <summary>Whether the weapon that is set up has any power of its own.</summary>
    public bool CanAttack => HasEquipedStick && _attackPower != 0;

    public void SetupStick(PlayerPetItem? petItem)
    {
        _petItem = petItem;
        if (petItem != null) Info = petItem.GetPetObject()?.GetPetAsStickObject();
        var isWeapon = HasEquipedStick && petItem != null;
        _attackPower = isWeapon ? petItem!.GetAttack(0) : 0;
        _attackSiblingCount = isWeapon ? (int)(petItem!.GetAbilityValue(DefendAbilities.StickAttackSibling) ?? 0) : 0;
        ShowStick();
    }

    public void HandleNewTurn()
    {
        _addPowerFlag = false;
        if (!Board.DefenderBuffListMain.WeaponBuffs.Any()) PutAway();
    }

    public void DoAttack()
    {
        if (!HasEquipedStick) return;
        var board = Board.BoardMain;
        // The bonus belongs to the first strike of a turn.
        var addPower = _addPowerFlag ? 0 : GamePlays.Ability.Defend_AdditionalStickAttackPower;
        _addPowerFlag = true;
        var strikesBuffs = board.MyBuffList.ContainsDamagableBuff();
        ShowStrike(strikesBuffs, addPower);
        board.CreatePopperTimer(OriginPositionTypes.None, PlayerSides.DefenderSide, StrikeTime, () =>
            Hit(board, _attackPower + addPower, strikesBuffs));
    }

    void Hit(QuorlBoard board, int power, bool strikesBuffs)
    {
        var rate = _petItem?.GetShieldAttackRate(PlayerSides.DefenderSide) ?? 1;
        if (!strikesBuffs) board.HandleStepAttackDamage(power, rate);
        else
        {
            for (var i = _attackSiblingCount; i >= 0; i--) board.MyBuffList.HandleBuffDamage(i, power, rate);
            board.CalculateAbility();
        }
        StartStickTouchEffect(power);
    }
}
