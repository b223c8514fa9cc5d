/*
 * Offers the board three tests for cells to turn into donuts: obstacles, the upper rows 0 to 3,
 * and the rows from 4 down. The request gets its wrap type before the placer receives it.
 */
namespace Tavrik.Game;

public sealed class ASkill_MakeDonut : BaseSkill_PlacePieces
{
    protected override string PieceKey => GameConfigInfo.Default.DonutPiece;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) =>
        board.FindPiecesToReplaceEnergy(Random, SkillValue, AreaMode, null,
            static piece => piece.IsObstacle, static piece => piece.V < 4, static piece => piece.V > 3).Select(GetCell);

    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request)
    {
        request.WrapType = SleepIf(GameConfigInfo.Default.EnergyPieceSleepOneStep);
        return new DonutPlacer(board, request);
    }
}
