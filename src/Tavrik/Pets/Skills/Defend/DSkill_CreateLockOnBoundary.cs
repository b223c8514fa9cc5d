namespace Tavrik.Game;

/// <summary>Locks cells that the card's <see cref="PetInfo.DefendFindOption"/> selects.</summary>
public sealed class DSkill_CreateLockOnBoundary : BaseDSkill_Lock
{
    protected override Int2[]? ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        (request.FindOption, request.Count) = (Info.DefendFindOption, SkillValue);
        return null;
    }
}
