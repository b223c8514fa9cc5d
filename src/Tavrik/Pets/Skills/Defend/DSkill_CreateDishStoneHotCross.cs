/*
 * Creates dishes with hot stones, which are crosses at any power.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateDishStoneHotCross : DSkill_BaseDishSkill
{
    protected override string ContentKey => GameConfigInfo.Default.StoneHotPiece;
    protected override DishTypes DishType => DishTypes.Cross;
}
