/*
 * Hands the board and the request unchanged to a new blue robot placer.
 */
namespace Tavrik.Game;

public sealed class ASkill_MakeRobotBlue : BaseSkill_MakeRobot
{
    protected override PieceAction CreateRobotPlacer(QuorlBoard board, PieceActionRequest request) => new RobotBluePlacer(board, request);
}
