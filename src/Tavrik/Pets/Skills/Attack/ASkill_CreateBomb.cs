/*
 * Chooses up to SkillValue cells that can take an attacker's piece and has a BombPlacer put the
 * configured bomb piece there. FindPositions sets the preference, and CreatePlacer completes the
 * request.
 */
namespace Tavrik.Game;

/// <summary>Turns foods into bombs: first beside bosses, then beside targets, then anywhere.</summary>
/// <param name="detonate">Whether the bombs explode when they land.</param>
public sealed class ASkill_CreateBomb(bool detonate) : BaseSkill_PlacePieces
{
    protected override string PieceKey => GameConfigInfo.Default.BombPiece;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        // The last filter excludes what the second one already covers, so it only adds cells away
        // from targets.
        return board.FindPositions(SkillValue, Random, AreaMode,
            cell => IsFree(cell) && board.GetIsBesideBoss(cell.U, cell.V),
            cell => IsFree(cell) && board.GetIsBesideTarget(cell.U, cell.V),
            cell => IsFree(cell) && !board.GetIsBesideTarget(cell.U, cell.V));

        bool IsFree(Int2 cell) => board.GetCanPlaceAttackerPiece(cell.U, cell.V, false, false);
    }

    /// <summary>
    /// The power and the wrap type must be in the request before the placer is built from it.
    /// </summary>
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request)
    {
        (request.Power, request.WrapType) = (SkillPower, SleepIf(GameConfigInfo.Default.BombPieceSleepOneStep));
        return new BombPlacer(board, request, detonate);
    }
}
