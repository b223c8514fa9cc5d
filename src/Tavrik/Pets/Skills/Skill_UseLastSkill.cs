namespace Tavrik.Game;

/// <summary>Repeats the last skill that its side has cast.</summary>
public sealed class Skill_UseLastSkill : QuorlSkill
{
    QuorlSkill? _copy;

    public override bool RequireUndoStickAction => false;

    protected override SkillStatusCode OnCheckSkill(QuorlBoard board) =>
        CreateCopy(board)?.CheckSkill(board) ?? SkillStatusCode.NoLastSkill;
    protected override void OnShowSkillAiming(QuorlBoard board) => CreateCopy(board)?.ShowSkillAiming(board);
    protected override void OnHideSkillAiming(QuorlBoard board) => CreateCopy(board)?.HideSkillAiming(board);

    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        _copy = CreateCopy(board);
        if (_copy == null) return SkillStatusCode.NoLastSkill;
        WaitUntil(() => !_copy.IsSkillCasting);
        return _copy.CastSkill(board);
    }

    protected override void OnUpdateSkillCasting(QuorlBoard board)
    {
        if (_copy == null) return;
        _copy.SkillCastDoBlast = SkillCastDoBlast;
        _copy.UpdateSkillCasting(board);
    }

    /// <summary>
    /// Creates a copy of the last skill with the random numbers of this one. Returns null if the last skill was a
    /// repetition itself, because that would never end.
    /// </summary>
    QuorlSkill? CreateCopy(QuorlBoard board)
    {
        if (board.GetPetList(Side).LastUsedSkill is not { } last || last is Skill_UseLastSkill) return null;
        var copy = SkillManager.CreateSkill(Side, last.PetItem);
        if (copy == null) return null;
        copy.PositionType = PositionType;
        copy.UpdateSeed(Seed);
        return copy;
    }
}
