namespace Tavrik.Game;

/// <summary>Takes dishes off the board.</summary>
/// <param name="all">Whatever the card's level; otherwise as many as that allows.</param>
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
