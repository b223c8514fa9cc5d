namespace Tavrik.Game;

/// <summary>Locks targets on the whole board like <see cref="DSkill_LockTarget"/>, in spite of its name.</summary>
public sealed class DSkill_LockTargetOnAttackArea : BaseDSkill_Lock
{
    public IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindTargetPositionsForLockFar(Random, SkillPower).Distinct();

    protected override Int2[] ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        request.AreaMode = OppositeAreaMode;
        return [.. FindPositions(board).Take(GetPieceCountMax())];
    }
}
