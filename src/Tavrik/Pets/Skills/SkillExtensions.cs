namespace Tavrik.Game;

public static class SkillExtensions
{
    /// <summary>Whether the code allows the cast. The skill may still have nothing to act on.</summary>
    public static bool CanSkillCast(this SkillStatusCode code) =>
        code == SkillStatusCode.Success || code > SkillStatusCode.OtherSkillCasting && code != SkillStatusCode.BuffIsFull;
}
