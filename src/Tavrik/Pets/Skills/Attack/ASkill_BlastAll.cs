/*
 * Finds the energy pieces and floating pieces in the skill's area, without a limit from
 * SkillValue. Act sends an effect to each of them and leaves the triggering and the score to the
 * effect's callback.
 */
namespace Tavrik.Game;

/// <summary>Triggers all dishes and rainbows. Bombs, power pieces and floating pieces only give points.</summary>
public sealed class ASkill_BlastAll : BaseSkill_ChosenCells
{
    protected override bool TakesAll => true;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoDish;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) =>
        board.FindMainPieces(static piece => piece.IsEnergyPiece || piece.IsFloating, AreaMode).Select(GetCell);

    /// <summary>
    /// Highlights only dishes and rainbows, although Act sends effects to the other cells found as
    /// well.
    /// </summary>
    protected override void Aim(QuorlBoard board, Int2[] cells) => base.Aim(board,
        [.. cells.Where(cell => board.LayerMain.GetPiece(cell.U, cell.V) is { IsCompondDish: true } or { IsRainbow: true })]);

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        foreach (var (u, v) in cells)
        {
            // Fetched before the effect starts, so the callback works with this piece even if the
            // cell has changed since.
            var piece = board.LayerMain.GetPiece(u, v)!;
            FlyEffectTo(board, piece, () =>
            {
                if (piece.IsRainbow) board.QueueRainbow(piece, null, BlastOptions.Skill);
                else board.QueueDish(piece.TypeId, u, v, piece.CompondDishType, BlastOptions.Skill, 1);
                board.HandleSimplePopScore(1, u, v);
            });
        }
    }
}
