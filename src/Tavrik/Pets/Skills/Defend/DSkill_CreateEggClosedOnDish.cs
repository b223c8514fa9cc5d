/*
 * Replaces the food in dishes with closed eggs.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateEggClosedOnDish : BaseOnDishSkill
{
    protected override string? PieceKey => GameConfigInfo.Default.EggClosedPiece;
}
