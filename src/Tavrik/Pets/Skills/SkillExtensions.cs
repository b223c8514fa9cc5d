namespace Tavrik.Game;

public static class SkillExtensions
{
    /// <summary>Whether the cast took place; it may still have found nothing to act on.</summary>
    public static bool CanSkillCast(this SkillStatusCode code) =>
        code == SkillStatusCode.Success || code > SkillStatusCode.OtherSkillCasting && code != SkillStatusCode.BuffIsFull;
}
