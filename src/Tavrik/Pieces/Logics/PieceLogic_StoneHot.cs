namespace Tavrik.Game.PieceLogic;

/// <summary>Removes its piece's cell from the attack area in each step.</summary>
public sealed class PieceLogic_StoneHot : QuorlPieceLogic
{
    public override void OnPieceAction(QuorlBoard board) => board.RemoveAttackArea(U, V);
}
