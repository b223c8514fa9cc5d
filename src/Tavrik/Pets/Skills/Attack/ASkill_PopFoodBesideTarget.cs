namespace Tavrik.Game;

/// <summary>Pops bosses first, then obstacles, then locks, then foods beside a tower or another target, then any foods.</summary>
public sealed class ASkill_PopFoodBesideTarget : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;
    protected override bool MultipleSiblingPop => true;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindMainPieces(SkillValue, Random, AreaMode,
        piece => board.GetIsBoss(piece.U, piece.V),
        piece => board.GetIsObstacle(piece.U, piece.V),
        piece => board.GetIsLockedPoppable(piece.U, piece.V),
        piece => board.GetIsFood(piece.U, piece.V) && board.GetIsBesideBattleGoal(piece.U, piece.V),
        piece => board.GetIsFood(piece.U, piece.V)).Select(GetCell);
}
