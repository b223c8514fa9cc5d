/*
 * Supplies BaseEnergyPiecePlacer with the red robot piece and a start sound.
 */
namespace Tavrik.Game.PieceActions;

public sealed class RobotRedPlacer(QuorlBoard board, PieceActionRequest request) : BaseEnergyPiecePlacer(board, request)
{
    protected override string PieceKey => Rules.RobotPieceRed;
    protected override string SoundStart => Sounds.Game_Garbage;
}
