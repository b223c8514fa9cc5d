/*
 * Places red robots on the cells that the base class ranks.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateRobotRed : BaseSkill_MakeRobot
{
    protected override PieceAction CreateRobotPlacer(QuorlBoard board, PieceActionRequest request) => new RobotRedPlacer(board, request);
}
