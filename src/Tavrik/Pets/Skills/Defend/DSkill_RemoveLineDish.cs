/*
 * Accepts both line directions and rejects crosses and other types.
 */
namespace Tavrik.Game;

public sealed class DSkill_RemoveLineDish(bool all) : BaseDSkill_RemoveDish(all)
{
    protected override bool IsRight(DishTypes dishType) => dishType is DishTypes.Horizontal or DishTypes.Vertical;
}
