namespace Tavrik.Game.PieceActions;

/// <summary>Heals a side's own buffs, starting with the first.</summary>
/// <param name="maxLimit">Whether buffs can't get more hit points than they had at the start.</param>
/// <param name="holyShield">Whether the next hit on the healed buffs does no damage.</param>
public sealed class BuffHealer(QuorlBoard board, PieceActionRequest request, bool maxLimit, bool holyShield) : AttackAction(board, request)
{
    protected override void DoAttack()
    {
        var buffs = Board.GetBuffList(Side);
        var effect = string.IsNullOrEmpty(Request.EffectActorKey) ? ClientEffectConfig.Default?.FloatFoodEachStep : Request.EffectActorKey;
        foreach (var buff in buffs.Buffs.Where(static buff => buff.PetItem != null).Take(Request.Count).ToArray())
            Shoot(GetPlace(Request.OriginPosition, Side), GetPlace(buff), effect, () =>
            {
                if (buffs.HandleBuffHeal(buff, Request.Power, maxLimit) && holyShield) buff.SetHolyShield(true);
            });
    }
}
