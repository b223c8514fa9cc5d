/*
 * Leaves the whole job to a single placer, which gets the skill value and power, instead of
 * starting one placer per bomb.
 */
namespace Tavrik.Game;

/// <param name="detonate">Whether the bombs explode when they land.</param>
public sealed class DSkill_CreateBombGarbage(bool detonate) : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        Start(board.CreatePlacerBombGarbage(FocusPosition, Side, AreaModes.All, SkillAreaMode, SkillValue, SkillPower, detonate, null));
        DelayFinishSkill(board, 0.7f);
        return SkillStatusCode.Success;
    }
}
