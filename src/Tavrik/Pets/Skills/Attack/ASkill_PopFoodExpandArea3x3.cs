namespace Tavrik.Game;

/// <summary>Pops squares of nine cells at the border of the attack area.</summary>
public sealed class ASkill_PopFoodExpandArea3x3 : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    public override int GetPieceCountMax() => 9 * SkillValue;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindToExpandArea(Random, SkillValue)
        .SelectMany(static middle => SiblingHelper.GetSibling8AndSelf(middle.U, middle.V))
        .Where(cell => board.LayerMain.IsInBoardUV(cell.U, cell.V))
        .Distinct();
}
