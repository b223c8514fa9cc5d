/*
 * Queues a blast for each dish in the area, in random order. The skill value only has to be at
 * least 1 and doesn't limit their number. Check and act share FindDishes, so both look for the
 * same dishes.
 */
namespace Tavrik.Game;

/// <summary>Triggers all dishes. Their blasts leave bubbles.</summary>
public sealed class DSkill_BlastAllBubble : QuorlSkill
{
    protected override SkillStatusCode OnCheckSkill(QuorlBoard board) =>
        SkillValue < 1 ? SkillStatusCode.ValueNotValid : FindDishes(board).Any() ? SkillStatusCode.Success : SkillStatusCode.NoDish;

    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        var dishes = FindDishes(board).ToArray();
        if (dishes.Length == 0) return SkillStatusCode.NoDish;
        dishes.Shuffle(Random);
        foreach (var dish in dishes)
        {
            // Copied so that the callback uses the cell found now, even if the dish moves before
            // it runs.
            var (u, v) = (dish.U, dish.V);
            FlyEffectTo(board, dish, () => board.QueueDish(dish.TypeId, u, v, dish.CompondDishType, BlastOptions.Skill_FullBubble, 1));
        }
        return SkillStatusCode.Success;
    }

    IEnumerable<QuorlPiece> FindDishes(QuorlBoard board) => board.FindMainPieces(static piece => piece.IsCompondDish, AreaMode);
}
