/*
 * Replaces the food in dishes with bubbles, except where the type already matches.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateBubbleOnDish : BaseOnDishSkill
{
    protected override string? PieceKey => GameConfigInfo.Default.BubblePiece;
}
