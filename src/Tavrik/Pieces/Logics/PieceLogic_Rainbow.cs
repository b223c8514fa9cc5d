/*
 * Gives its piece a back light when OnPieceInfo is called.
 */
namespace Tavrik.Game.PieceLogic;

public sealed class PieceLogic_Rainbow : QuorlPieceLogic
{
    public override void OnPieceInfo() => PieceMain.PieceView.BackLightEffect(2);
}
