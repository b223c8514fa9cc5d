/*
 * Creates dishes that contain bubbles, as crosses above power 1.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateDishBubble : DSkill_BaseDishSkill
{
    protected override string ContentKey => GameConfigInfo.Default.BubblePiece;
}
