namespace Tavrik.Game;

/// <summary>Bombs come beside bosses, else beside targets, else anywhere on a food.</summary>
/// <param name="detonate">They explode as they land.</param>
public sealed class ASkill_CreateBomb(bool detonate) : BaseSkill_PlacePieces
{
    protected override string PieceKey => GameConfigInfo.Default.BombPiece;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        return board.FindPositions(SkillValue, Random, AreaMode,
            cell => IsFree(cell) && board.GetIsBesideBoss(cell.U, cell.V),
            cell => IsFree(cell) && board.GetIsBesideTarget(cell.U, cell.V),
            cell => IsFree(cell) && !board.GetIsBesideTarget(cell.U, cell.V));

        bool IsFree(Int2 cell) => board.GetCanPlaceAttackerPiece(cell.U, cell.V, false, false);
    }

    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request)
    {
        (request.Power, request.WrapType) = (SkillPower, SleepIf(GameConfigInfo.Default.BombPieceSleepOneStep));
        return new BombPlacer(board, request, detonate);
    }
}
