using Tavrik.Game;
using Tavrik.Model;

namespace Tavrik.Tests.Boards;

/// <summary>Casts single skills on a <see cref="TextBoard"/>, without pets and energy.</summary>
static class SkillCast
{
    public static QuorlSkill Make(AttackSkillTypes type, int value = 1, int power = 1, string pet = "Pet_Rabbit") =>
        Initialize(SkillManager.CreateSkill(type), PlayerSides.MySide, value, power, pet);

    public static QuorlSkill Make(DefendSkillTypes type, int value = 1, int power = 1, string pet = "Pet_Rabbit") =>
        Initialize(SkillManager.CreateSkill(type), PlayerSides.DefenderSide, value, power, pet);

    static QuorlSkill Initialize(QuorlSkill? skill, PlayerSides side, int value, int power, string pet)
    {
        Assert.NotNull(skill);
        skill.Initialize(new() { Pet = pet, Level = 1 }, side, SkillOpenAreaMode.One, value, power);
        skill.UpdateSeed(7);
        return skill;
    }

    /// <summary>
    /// Casts a skill and waits until the board is at rest. Dishes and rainbows that were hit only blast at the end of the step.
    /// </summary>
    public static SkillStatusCode Cast(QuorlSkill skill)
    {
        var board = TextBoard.Model;
        var status = skill.CastSkill(board);
        TextBoard.RunUntil(() =>
        {
            if (!board.HasPoppers) skill.UpdateSkillCasting(board);
            return !skill.IsSkillCasting && !board.IsAnythingUnderWay;
        });
        Assert.All(board.LayerMain.FindPieces(static piece => !piece.IsRainbow), static piece => Assert.False(piece.IsOperating));
        return status;
    }
}
