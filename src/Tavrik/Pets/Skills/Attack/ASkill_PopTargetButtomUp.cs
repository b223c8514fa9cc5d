namespace Tavrik.Game;

/// <summary>Pops bosses and targets together with the two cells above them.</summary>
public sealed class ASkill_PopTargetButtomUp : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoTargetOnAttackArea;

    public override int GetPieceCountMax() => 3 * SkillValue;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindTargetPositions(Random)
        .SelectMany(static cell => new[] { cell, cell.Add(0, -1), cell.Add(0, -2) })
        .Where(static cell => cell.V >= 0)
        .Distinct();
}
