namespace Tavrik.Game;

/// <summary>Pops cells at the border of the attack area together with their four neighbours.</summary>
public sealed class ASkill_PopFoodExpandAreaCross : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    public override int GetPieceCountMax() => 5 * SkillValue;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindToExpandArea(Random, SkillValue)
        .SelectMany(middle => SiblingHelper.GetSibling4AndSelf(middle.U, middle.V)
            .Where(cell => cell == middle || board.LayerMain.GetPiece(cell.U, cell.V) != null))
        .Distinct();
}
