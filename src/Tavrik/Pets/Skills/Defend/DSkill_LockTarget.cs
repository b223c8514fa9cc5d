namespace Tavrik.Game;

/// <summary>Locks targets from the bottom up. Targets without a lock come first.</summary>
public sealed class DSkill_LockTarget : BaseDSkill_Lock
{
    public IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindTargetPositionsForLock(Random, SkillPower).Distinct();

    protected override Int2[] ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        request.AreaMode = OppositeAreaMode;
        return [.. FindPositions(board).Take(GetPieceCountMax())];
    }
}
