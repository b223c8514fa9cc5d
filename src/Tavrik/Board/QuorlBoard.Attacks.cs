namespace Tavrik.Game;

public partial class QuorlBoard
{
    public bool ContainsAttackableBuff(PlayerSides side) => throw new NotImplementedException();
    public bool ContainsDamagableBuff(PlayerSides side) => throw new NotImplementedException();
    public bool ContainsAttackablePiece(PlayerSides side) => throw new NotImplementedException();
    public bool BuffAttackOne(QuorlBuff? buff, float delay) => throw new NotImplementedException();
    public bool PieceAttackOne(PlayerSides side, QuorlPiece? piece, float delay) => throw new NotImplementedException();
    public void HandleBuffDamaged(QuorlBuff buff) => throw new NotImplementedException();
    public void HandleBuffDefeated(QuorlBuff buff) => throw new NotImplementedException();
    public void HandleReduceBuffHp(AttackAbilities ability) => throw new NotImplementedException();
    public void HandleReduceBuffHp(DefendAbilities ability) => throw new NotImplementedException();
    public void HandleStepAttackDamage(int amount, float shieldAttackRate) => throw new NotImplementedException();
    public void HandleCrystalActivated(CrystalColor color) => throw new NotImplementedException();
    public OriginPositionTypes FindOriginPosition(AttackAbilities ability, bool highlight) => throw new NotImplementedException();
    public OriginPositionTypes FindOriginPosition(DefendAbilities ability, bool highlight) => throw new NotImplementedException();
}
