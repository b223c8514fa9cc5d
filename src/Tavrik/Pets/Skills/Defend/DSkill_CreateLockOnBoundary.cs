namespace Tavrik.Game;

/// <summary>Locks cells where the card wants them.</summary>
public sealed class DSkill_CreateLockOnBoundary : BaseDSkill_Lock
{
    protected override Int2[]? ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        (request.FindOption, request.Count) = (Info.DefendFindOption, SkillValue);
        return null;
    }
}
