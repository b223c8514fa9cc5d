namespace Tavrik.Game;

/// <summary>Locks cells wherever the player can reach them.</summary>
public sealed class DSkill_CreateLockOnAttackArea(PieceFindOptions placeOption) : BaseDSkill_Lock
{
    protected override Int2[]? ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        (request.FindOption, request.AreaMode, request.Count) = (placeOption, OppositeAreaMode, SkillValue);
        return null;
    }
}
