namespace Tavrik.Game.PieceActions;

/// <summary>Base class of attacks with projectiles, which do their damage when they land.</summary>
public abstract class AttackAction(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    /// <summary>The minimum damage of a strike against a buff, and of the player's weapon when it strikes back.</summary>
    protected const int BaseCounterDamage = 1;

    protected static string? StrikeEffect => ClientEffectConfig.Default?.PopFoodEachStep;

    /// <summary>Returns the effect of a card's attacks, which is the usual one if the card has none of its own.</summary>
    protected static string? GetEffectKey(PlayerPetItem card) =>
        card.GetPetObject()?.AttackEffectActor is { Length: > 0 } key ? key : StrikeEffect;

    protected PlayerSides Side => Request.Side;
    protected PlayerSides OtherSide => QuorlHelper.Opposite(Request.Side);

    protected sealed override void OnStart() => After(Request.Delay, DoAttack);

    protected abstract void DoAttack();

    protected Vector3 GetPlace(OriginPositionTypes position, PlayerSides side) => Board.BoardView.GetOriginPosition(position, side, false);
    protected Vector3 GetPlace(QuorlBuff buff) => GetPlace(buff.PositionType, buff.Side);
    protected Vector3 GetPlace(Int2 cell) => Board.BoardView.GetPiecePositionCenter(cell.U, cell.V, false);

    protected void Shoot(Vector3 from, Vector3 to, string? effectKey, Action hit)
    {
        var effect = EffectHelper.CreateProjectileAtLocalPosition(Board, effectKey, from, true);
        FlyTo(to, effect, Request.Duration, () =>
        {
            Impact(effect);
            hit();
        });
    }

    /// <summary>Strikes a cell once for each point of damage.</summary>
    protected void StrikeCell(Vector3 from, string? effectKey, Int2 cell, int damage) => Shoot(from, GetPlace(cell), effectKey, () =>
    {
        for (var i = 0; i < damage; i++) Board.PopPosition(cell.U, cell.V, PopIntent.Attack);
        Board.BoardView.PlaySound_Compo();
    });

    protected void StrikeSteps(Vector3 from, string? effectKey, int damage, float shieldRate) =>
        Shoot(from, GetPlace(OriginPositionTypes.Step, PlayerSides.MySide), effectKey,
            () => Board.HandleStepAttackDamage(damage, shieldRate));

    /// <summary>Strikes a buff, or the shield in front of it.</summary>
    protected void StrikeBuff(Vector3 from, QuorlBuff? buff, int damage)
    {
        if (buff == null) return;
        var target = Board.GetBuffList(buff.Side).GetShield() ?? buff;
        Shoot(from, GetPlace(target), StrikeEffect, () => Hit(target, Math.Max(damage, BaseCounterDamage), 1));
    }

    /// <summary>Applies the damage of a strike that has landed. Nothing happens if the buff has already left.</summary>
    protected void Hit(QuorlBuff? buff, int damage, float shieldRate)
    {
        if (buff == null || !Board.GetBuffList(buff.Side).HandleBuffDamage(buff, damage, shieldRate)) return;
        Board.CalculateAbility();
        Board.HandleBuffDamaged(buff);
        if (buff.Hp < 1) Board.HandleBuffDefeated(buff);
    }

    /// <summary>
    /// Returns a random cell that meets the first condition, or else one that meets the next. Returns null if there is none.
    /// </summary>
    protected Int2? FindCell(params Func<int, int, bool>[] conditions) =>
        Board.FindPositions(1, Board.Random, AreaModes.All, [.. conditions.Select(static condition =>
            (Predicate<Int2>)(cell => condition(cell.U, cell.V)))]).ToArray() is [var found, ..] ? found : null;

    /// <summary>Returns the cell of a bomb or of another special piece of the player, which the defender can strike.</summary>
    protected Int2? FindPlayerPiece() => FindCell(Board.LayerMain.GetIsAttackerBomb, Board.GetIsAttackerPiece);

    protected int MyWeaponAttack => Math.Max(Board.MyBuffList.GetWeapon()?.Attack ?? 0, BaseCounterDamage);
}
