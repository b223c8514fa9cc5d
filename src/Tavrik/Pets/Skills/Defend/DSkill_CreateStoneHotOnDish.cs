/*
 * Replaces the food in dishes with hot stones.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateStoneHotOnDish : BaseOnDishSkill
{
    protected override string? PieceKey => GameConfigInfo.Default.StoneHotPiece;
}
