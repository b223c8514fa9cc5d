/*
 * Starts a separate placer for each cross dish on the whole board, whatever the skill value is.
 */
namespace Tavrik.Game;

/// <summary>Turns all cross dishes into line dishes.</summary>
public sealed class DSkill_DownGradeDish : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        // Collected first, so that starting the placers can't disturb the search.
        var dishes = board.FindMainPieces(static piece => piece.CompondDishType == DishTypes.Cross, AreaModes.All).ToArray();
        if (dishes.Length == 0) return SkillStatusCode.NoDish;
        foreach (var dish in dishes)
            Start(board.CreatePlacerDishDownGrade(FocusPosition, Side, AreaModes.All, SkillAreaMode, dish.U, dish.V));
        return SkillStatusCode.Success;
    }
}
