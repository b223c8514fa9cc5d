namespace Tavrik.Game;

/// <summary>Locks cells on the whole board, in spite of its name.</summary>
public sealed class DSkill_CreateLockOnAttackArea(PieceFindOptions placeOption) : BaseDSkill_Lock
{
    protected override Int2[]? ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        (request.FindOption, request.AreaMode, request.Count) = (placeOption, OppositeAreaMode, SkillValue);
        return null;
    }
}
