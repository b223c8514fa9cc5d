namespace Tavrik.Game;

/// <summary>Takes dishes off the board: as many as the card can, or all.</summary>
public sealed class DSkill_RemoveDish(bool all) : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (!all && SkillValue < 1) return SkillStatusCode.ValueNotValid;
        var dishes = board.FindMainPieces(static piece => piece.IsCompondDish, AreaModes.All).ToArray();
        if (!all) dishes = [.. dishes.Take(GetPieceCountMax())];
        if (dishes.Length == 0) return SkillStatusCode.NoDish;
        foreach (var dish in dishes) TakeAway(board, dish, FocusPosition);
        return SkillStatusCode.Success;
    }
}
