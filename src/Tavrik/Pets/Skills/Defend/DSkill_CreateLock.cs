/*
 * Locks as many cells as the skill value says; returning null leaves the search to the placer.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateLock(PieceFindOptions placeOption) : BaseDSkill_Lock
{
    protected override Int2[]? ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        (request.FindOption, request.Count, request.OpenAreaMode) = (placeOption, SkillValue, SkillAreaMode);
        return null;
    }
}
