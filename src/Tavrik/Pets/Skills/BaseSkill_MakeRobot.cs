/*
 * Ranks free cells in three groups and leaves the choice, the aiming preview and the placing to
 * the base classes. When the skill acts, CreatePlacer puts power and sleep into the request before
 * the derived class builds its placer from it.
 */
namespace Tavrik.Game;

/// <summary>Turns foods into robots: first beside bosses, then beside targets, then anywhere.</summary>
public abstract class BaseSkill_MakeRobot : BaseSkill_PlacePieces
{
    protected override string PieceKey => GameConfigInfo.Default.RobotPieceBlue;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        // Each condition excludes the ones before it, so a cell fits only one group: a free cell
        // beside both a boss and a target counts only for the boss.
        return board.FindPositions(SkillValue, Random, AreaMode,
            cell => IsFree(cell) && IsBesideBoss(cell),
            cell => IsFree(cell) && !IsBesideBoss(cell) && IsBesideTarget(cell),
            cell => IsFree(cell) && !IsBesideBoss(cell) && !IsBesideTarget(cell));

        bool IsFree(Int2 cell) => board.GetCanPlaceAttackerPiece(cell.U, cell.V, false, false);
        bool IsBesideBoss(Int2 cell) => board.GetIsBesideBoss(cell.U, cell.V);
        bool IsBesideTarget(Int2 cell) => board.GetIsBesideTarget(cell.U, cell.V);
    }

    protected sealed override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request)
    {
        (request.Power, request.WrapType) = (SkillPower, PieceWrapType.SleepOneStep);
        return CreateRobotPlacer(board, request);
    }

    protected abstract PieceAction CreateRobotPlacer(QuorlBoard board, PieceActionRequest request);
}
