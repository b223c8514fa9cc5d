namespace Tavrik.Game;

/// <summary>Locks the cells that are already the hardest to clear.</summary>
public sealed class DSkill_CreateLockThick : BaseDSkill_Lock
{
    protected override Int2[] ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        request.OpenAreaMode = SkillAreaMode;
        return [.. board.FindPositions(cell => !board.GetIsInvincible(cell.U, cell.V))
            .OrderByDescending(cell => board.GetTotalStackCount(cell.U, cell.V)).Take(SkillValue)];
    }
}
