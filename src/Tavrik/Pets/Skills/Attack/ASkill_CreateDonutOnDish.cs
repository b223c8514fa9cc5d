/*
 * Supplies BaseOnDishSkill with the donut piece and its flying sound.
 */
namespace Tavrik.Game;

public sealed class ASkill_CreateDonutOnDish : BaseOnDishSkill
{
    protected override string PieceKey => GameConfigInfo.Default.DonutPiece;
    protected override string SoundKey => Sounds.Game_PieceFly;
}
