namespace Tavrik.Game;

/// <summary>What a pet can do once it is fed.</summary>
public abstract class QuorlSkill
{
    /// <summary>What was skewered in this step goes back before the skill acts.</summary>
    public virtual bool RequireUndoStickAction => true;
}

public static class SkillExtensions
{
    /// <summary>Whether the cast took place; it may still have found nothing to act on.</summary>
    public static bool CanSkillCast(this SkillStatusCode code) =>
        code == SkillStatusCode.Success || code > SkillStatusCode.OtherSkillCasting && code != SkillStatusCode.BuffIsFull;
}
