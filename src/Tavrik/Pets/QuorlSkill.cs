namespace Tavrik.Game;

/// <summary>What a pet can do.</summary>
public abstract partial class QuorlSkill;

public static partial class SkillExtensions
{
    public static bool CanSkillCast(this SkillStatusCode code) => throw new NotImplementedException();
}
