/*
 * Shuffles obstacle dishes and garbage bombs separately, takes as many as the skill value allows,
 * and pops each cell from the callback of its flying effect.
 */
namespace Tavrik.Game;

/// <summary>Triggers the defender's dishes and bombs.</summary>
public sealed class DSkill_Blast : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        var dishes = board.FindMainPieces(static piece => piece is { IsObstacle: true, IsEnergyPiece: true }, AreaModes.All).ToArray();
        var bombs = board.FindMainPieces(static piece => piece.BombType == BombTypes.GarbageBomb, AreaModes.All).ToArray();
        dishes.Shuffle(Random);
        bombs.Shuffle(Random);
        // Dishes come before bombs: with a skill value of 3, two dishes and four bombs, both
        // dishes and one bomb are triggered.
        Int2[] cells = [.. dishes.Concat(bombs).Take(SkillValue).Select(static piece => new Int2(piece.U, piece.V))];
        foreach (var cell in cells)
            FlyEffectTo(board, cell, () => board.PopPosition(cell.U, cell.V, PopIntent.Normal, PopSiblingMode.ByPiece));
        return cells.Length > 0 ? SkillStatusCode.Success : SkillStatusCode.NoDish;
    }
}
