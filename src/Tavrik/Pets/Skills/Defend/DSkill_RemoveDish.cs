/*
 * Accepts each dish type, so the type never excludes a dish.
 */
namespace Tavrik.Game;

public sealed class DSkill_RemoveDish(bool all) : BaseDSkill_RemoveDish(all)
{
    protected override bool IsRight(DishTypes dishType) => true;
}
