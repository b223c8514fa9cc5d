/*
 * Lets the base class act on cross dishes only.
 */
namespace Tavrik.Game;

public sealed class DSkill_RemoveCrossDish(bool all) : BaseDSkill_RemoveDish(all)
{
    protected override bool IsRight(DishTypes dishType) => dishType == DishTypes.Cross;
}
