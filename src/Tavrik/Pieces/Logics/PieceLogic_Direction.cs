/*
 * DirectionMove finds the target cell from the piece's own direction, then reads the direction on
 * the Direction layer in that cell. GetRotation combines both, so the view gets its rotation from
 * the next link of the chain and not from this piece alone.
 */
namespace Tavrik.Game.PieceLogic;

/// <summary>Shows the direction in which a cell of a direction chain moves pieces.</summary>
public sealed class PieceLogic_Direction : QuorlPieceLogic
{
    const float Size = 0.8f;

    public override void OnPieceInfo() => PieceMain.PieceView.HideDirectionLight();
    public override void DirectionIndicate() => PieceMain.PieceView.DirectionIndicate();

    public override void DirectionMove(QuorlBoard board)
    {
        var target = GetTargetUV();
        var next = board.LayerDirection.GetPieceDirection(target.U, target.V);
        PieceMain.PieceView.DirectionMove(board, target, GetRotation(next), Size);
    }

    public Int2 GetTargetUV() => BoardMathHelper.GetTargetPosition(PieceMain.Info.Direction, U, V);

    public float GetRotation(DirectionType next) => BoardMathHelper.GetRotation(PieceMain.Info.Direction, next);
}
