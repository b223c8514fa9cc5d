namespace Tavrik.Game.PieceLogic;

/// <summary>Closes the attack area around its piece.</summary>
public sealed class PieceLogic_StoneHot : QuorlPieceLogic
{
    public override void OnPieceAction(QuorlBoard board) => board.RemoveAttackArea(U, V);
}
