namespace Tavrik.Game.PieceActions;

/// <summary>
/// The attack of a buff, or of a card that is being cast, on the other side's buffs. Where there are none, it strikes
/// what they protect: pieces on the board or the player's steps.
/// </summary>
public sealed class BuffAttacker : AttackAction
{
    readonly QuorlBuff? _buff;
    readonly PlayerPetItem _petItem;
    readonly int _attack, _groupAttack;
    readonly float _shieldAttackRate;

    public BuffAttacker(QuorlBoard board, PieceActionRequest request, QuorlBuff buff)
        : this(board, request, GetCard(buff), GetCard(buff).GetAttack(request.Side, 0), GetCard(buff).GetGroupAttack(0)) => _buff = buff;

    /// <param name="groupAttack">The number of buffs that are struck in addition to the first.</param>
    public BuffAttacker(QuorlBoard board, PieceActionRequest request, PlayerPetItem petItem, int damage, int groupAttack)
        : base(board, request)
    {
        ArgumentNullException.ThrowIfNull(petItem);
        (_petItem, _attack, _groupAttack) = (petItem, damage, groupAttack);
        _shieldAttackRate = petItem.GetShieldAttackRate(request.Side);
    }

    static PlayerPetItem GetCard(QuorlBuff buff)
    {
        ArgumentNullException.ThrowIfNull(buff);
        return buff.PetItem ?? throw new ArgumentException("A shield doesn't attack.", nameof(buff));
    }

    string? EffectKey => GetEffectKey(_petItem);
    Vector3 Origin => GetPlace(Request.OriginPosition, Side);

    protected override void DoAttack()
    {
        var targets = Board.GetBuffList(OtherSide);
        if (Rules.ShieldAbsorbGroupAttack && targets.GetShield() is { } shield)
        {
            for (var i = 0; i <= _groupAttack; i++) AttackOneBuff(targets, shield.Index);
            return;
        }
        var open = 0;
        for (var i = _groupAttack; i >= 0; i--)
        {
            if (targets.GetBuffAt(i) is null or { IsWeapon: true }) open++;
            else AttackOneBuff(targets, i);
        }
        if (open == 0) return;
        if (Side == PlayerSides.MySide)
        {
            if (Rules.BuffRestAttackTower)
                for (; open > 0; open--) AttackPiece(FindOpponentPiece());
        }
        else if (Rules.BuffRestAttackStep && !AttackPiece(FindPlayerPiece())) AttackStep();
    }

    /// <summary>Strikes the position of a buff. The damage goes to the buff that is there when the strike lands.</summary>
    void AttackOneBuff(QuorlBuffList targets, int index)
    {
        ShowReady();
        Shoot(Origin, GetPlace(QuorlBuff.GetPositionType(index), OtherSide), EffectKey,
            () => Hit(targets.GetBuffAt(index), _attack, _shieldAttackRate));
        if (_buff == null || targets.GetBuffAt(index) is not { PetItem: { } card } defender) return;
        if (!card.HasPetAbility(AttackAbilities.CounterAttack)) return;
        Logs.LogDebug("Counter attack : " + card.Pet);
        StrikeBuff(GetPlace(defender), _buff, Rules.BuffHalfAttackCounter ? defender.Attack / 2 : defender.Attack);
    }

    Int2? FindOpponentPiece() => FindCell(Board.GetBuffTargets(_buff));

    bool AttackPiece(Int2? target)
    {
        if (target is not { } cell) return false;
        ShowReady();
        StrikeCell(Origin, EffectKey, cell, _attack);
        if (Board.GetCanCounterAttack(cell.U, cell.V))
            StrikeBuff(GetPlace(cell), _buff, Board.GetPieceAttackValue(cell.U, cell.V));
        return true;
    }

    void AttackStep()
    {
        ShowReady();
        StrikeSteps(Origin, EffectKey, _attack, _shieldAttackRate);
        StrikeBuff(GetPlace(OriginPositionTypes.Step, PlayerSides.MySide), _buff, MyWeaponAttack);
    }

    void ShowReady() => _buff?.BuffView.ReadyAttackEffect(2, 0.3f);
}
