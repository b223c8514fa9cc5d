/*
 * Finds the lowest food of each column, picks up to SkillValue of these columns at random and
 * yields at most three foods from each, which the base class turns into cells to pop.
 */
namespace Tavrik.Game;

/// <summary>Pops the lowest food of some columns, and up to two foods above it.</summary>
public sealed class ASkill_PopFoodLine3VertBottom : BaseASkill_PopPiece
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    public override int GetPieceCountMax() => 3 * SkillValue;

    protected override IEnumerable<QuorlPiece> FindPieces(QuorlBoard board)
    {
        var layer = board.LayerMain;
        // Last gives the lowest food only as long as FindPieces yields each column with V rising.
        var lowest = layer.FindPieces(static piece => piece.IsFood).GroupBy(static piece => piece.U)
            .Select(static column => column.Last()).ToArray();
        lowest.Shuffle(Random);
        // With the lowest food at V 7, this looks at V 7, 6 and 5. A cell without food is dropped,
        // and the search doesn't go further up to make up for it.
        return lowest.Take(SkillValue)
            .SelectMany(piece => Enumerable.Range(0, 3).Select(i => layer.GetPiece(piece.U, piece.V - i)))
            .OfType<QuorlPiece>().Where(static piece => piece.IsFood);
    }
}
