/*
 * Collects all fillable cells in the skill's area and sends a newly created random food from the
 * focus position to each.
 */
namespace Tavrik.Game;

/// <summary>Fills each free cell with a random food.</summary>
public sealed class ASkill_FillEmptyPlace : BaseSkill_ChosenCells
{
    protected override bool TakesAll => true;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoEmptyPlace;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindPositions(board.GetIsFillable, AreaMode);

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        // A cell stays empty if no piece comes back for it; the others are still filled.
        foreach (var cell in cells)
            if (ShowAtFocus(board, board.CreateRandomPiece(true, SpawnLibraryType.Default)) is { } food)
                MoveTo(board, food, cell, static () => Rexes.PlaySound.Invoke(Sounds.Game_PieceReplace));
    }
}
