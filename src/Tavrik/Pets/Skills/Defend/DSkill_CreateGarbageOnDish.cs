/*
 * Replaces the food in dishes with the configured primary garbage.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateGarbageOnDish : BaseOnDishSkill
{
    protected override string? PieceKey => GameConfigInfo.Default.PrimaryGarbageKey;
}
