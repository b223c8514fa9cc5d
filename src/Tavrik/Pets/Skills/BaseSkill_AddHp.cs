namespace Tavrik.Game;

/// <summary>Heals the side's own buffs.</summary>
/// <param name="holyShield">Whether the next hit on them does no damage.</param>
public abstract class BaseSkill_AddHp(bool holyShield) : QuorlSkill
{
    protected override SkillStatusCode OnCheckSkill(QuorlBoard board) =>
        SkillValue < 1 || SkillPower < 1 ? SkillStatusCode.ValueNotValid : SkillStatusCode.Success;

    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1 || SkillPower < 1) return SkillStatusCode.ValueNotValid;
        WaitFor(board.CreateBuffHeal(Side, SkillValue, SkillPower, maxLimit: false, holyShield, 0));
        DelayFinishSkill(board, 0.7f);
        return SkillStatusCode.Success;
    }
}
