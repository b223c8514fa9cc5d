namespace Tavrik.Game;

/// <summary>Locks targets that the player can reach.</summary>
public sealed class DSkill_LockTargetOnAttackArea : BaseDSkill_Lock
{
    public IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindTargetPositionsForLockFar(Random, SkillPower).Distinct();

    protected override Int2[] ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        request.AreaMode = OppositeAreaMode;
        return [.. FindPositions(board).Take(GetPieceCountMax())];
    }
}
