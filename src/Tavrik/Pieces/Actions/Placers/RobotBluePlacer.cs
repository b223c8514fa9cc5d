/*
 * Supplies BaseEnergyPiecePlacer with the blue robot piece and the sounds for its start and its
 * placement.
 */
namespace Tavrik.Game.PieceActions;

public sealed class RobotBluePlacer(QuorlBoard board, PieceActionRequest request) : BaseEnergyPiecePlacer(board, request)
{
    protected override string PieceKey => Rules.RobotPieceBlue;
    protected override string SoundStart => Sounds.Game_PieceFly;
    protected override string SoundPlaced => Sounds.Game_PieceReplace;
}
