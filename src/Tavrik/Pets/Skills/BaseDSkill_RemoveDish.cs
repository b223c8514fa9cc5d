namespace Tavrik.Game;

/// <summary>Removes dishes from the board.</summary>
/// <param name="all">Whether to remove all of them. Otherwise, their number depends on the card's level.</param>
public abstract class BaseDSkill_RemoveDish(bool all) : QuorlSkill
{
    protected abstract bool IsRight(DishTypes dishType);

    protected sealed override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (!all && SkillValue < 1) return SkillStatusCode.ValueNotValid;
        var dishes = board.FindMainPieces(piece => piece.IsCompondDish && IsRight(piece.CompondDishType), AreaModes.All).ToArray();
        if (!all) dishes = [.. dishes.Take(GetPieceCountMax())];
        if (dishes.Length == 0) return SkillStatusCode.NoDish;
        foreach (var dish in dishes) TakeAway(board, dish, FocusPosition);
        return SkillStatusCode.Success;
    }
}
