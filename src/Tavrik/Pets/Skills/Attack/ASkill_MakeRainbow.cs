/*
 * Picks cells for rainbow pieces by row, without a separate test for obstacles, and marks the
 * request as a skill's before the placer receives it.
 */
namespace Tavrik.Game;

public sealed class ASkill_MakeRainbow : BaseSkill_PlacePieces
{
    protected override string PieceKey => GameConfigInfo.Default.RainbowPiece;

    /// <summary>
    /// V 3 passes the first test and V 4 the second, so no row is left out.
    /// </summary>
    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) =>
        board.FindPiecesToReplaceEnergy(Random, SkillValue, AreaMode, null,
            static piece => piece.V < 4, static piece => piece.V > 3).Select(GetCell);

    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request)
    {
        request.Intent = MakeIntent.Skill;
        request.WrapType = SleepIf(GameConfigInfo.Default.EnergyPieceSleepOneStep);
        return new RainbowPlacer(board, request);
    }
}
