/*
 * Strikes the nearest boss of the other side or, if there is none, that side's buffs. DoAttack
 * chooses the branch and returns as soon as one has done its work. AttackPiece and AttackOneBuff
 * strike first and then let the target strike back, while AttackStep is left for a defender that
 * has found neither a boss nor a player's piece.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>The attack of a fighting piece on the nearest boss of the other side or, if there is none, on its buffs.</summary>
public sealed class PieceAttacker : AttackAction
{
    readonly QuorlPiece _piece;

    public PieceAttacker(QuorlBoard board, PieceActionRequest request, QuorlPiece piece) : base(board, request)
    {
        ArgumentNullException.ThrowIfNull(piece);
        _piece = piece;
    }

    Int2 Cell => new(_piece.U, _piece.V);

    /// <summary>The damage of each strike, to which the floor below the piece contributes.</summary>
    int Attack => Board.GetPieceAttackValue(_piece.U, _piece.V);

    protected override void DoAttack()
    {
        if (FindOpponentBoss() is { } boss)
        {
            AttackPiece(new(boss.U, boss.V));
            return;
        }
        var targets = Board.GetBuffList(OtherSide);
        var groupAttack = _piece.Info.GroupAttack;
        // A shield takes all strikes of a group attack alone. With a GroupAttack of 2, the loop
        // runs for 0, 1 and 2, so it is struck three times.
        if (Rules.ShieldAbsorbGroupAttack && targets.GetShield() is { } shield)
        {
            for (var i = 0; i <= groupAttack; i++) AttackOneBuff(shield);
            return;
        }
        var hasOpenPlace = false;
        // GroupAttack is the highest index, not a count, so 0 still strikes the buff at index 0. A
        // weapon counts as an open place, just like an empty one.
        for (var i = groupAttack; i >= 0; i--)
        {
            if (targets.GetBuffAt(i) is { IsWeapon: false } buff) AttackOneBuff(buff);
            else hasOpenPlace = true;
        }
        // However many places were open, the rest of the attack makes a single strike.
        if (!hasOpenPlace || Side != PlayerSides.DefenderSide || !Rules.BuffRestAttackStep) return;
        if (FindPlayerPiece() is { } cell) StrikeCell(GetPlace(Cell), StrikeEffect, cell, Attack);
        else AttackStep();
    }

    QuorlPiece? FindOpponentBoss()
    {
        var side = Side == PlayerSides.MySide ? PieceSides.Defender : PieceSides.Attacker;
        var bosses = Board.FindMainPieces(piece => piece.IsBoss && piece.PieceSide == side, AreaModes.All).ToArray();
        // MinBy keeps the first of several equally near bosses, so this shuffle decides between
        // them.
        bosses.Shuffle(Board.Random);
        // Distance is columns plus rows: a boss 2 columns and 1 row away is at 3. Without bosses,
        // the result is null, which sends DoAttack to the buffs.
        return bosses.MinBy(boss => Math.Abs(boss.U - _piece.U) + Math.Abs(boss.V - _piece.V));
    }

    void AttackPiece(Int2 cell)
    {
        StrikeCell(GetPlace(Cell), StrikeEffect, cell, Attack);
        if (Board.GetCanCounterAttack(cell.U, cell.V))
            StrikeCell(GetPlace(cell), StrikeEffect, Cell, Board.GetPieceAttackValue(cell.U, cell.V));
    }

    void AttackOneBuff(QuorlBuff buff)
    {
        StrikeBuff(GetPlace(Cell), buff, Attack);
        if (buff.PetItem is { } card && card.HasPetAbility(AttackAbilities.CounterAttack))
            StrikeCell(GetPlace(buff), GetEffectKey(card), Cell, card.GetAttack(buff.Side, 0));
    }

    void AttackStep()
    {
        StrikeSteps(GetPlace(Cell), StrikeEffect, Attack, 1);
        StrikeCell(GetPlace(OriginPositionTypes.Step, PlayerSides.MySide), StrikeEffect, Cell, MyWeaponAttack);
    }
}
