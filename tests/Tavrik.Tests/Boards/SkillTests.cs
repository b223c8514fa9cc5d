/*
 * Casts defence skills on boards drawn as text and compares the result. Each skill comes from
 * SkillCast.Make, and the local Cast takes it through checking, aiming and casting, while
 * SkillCast.Cast waits until the board is at rest.
 */
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using static Tavrik.Model.SkillStatusCode;

namespace Tavrik.Tests.Boards;

/// <summary>What each skill does to a board. Where it has a choice the board leaves it none.</summary>
public class SkillTests
{
    [Theory]
    [InlineData(DefendSkillTypes.CreateGarbage, 1, 2, "T .", "GG .")]
    [InlineData(DefendSkillTypes.CreateDishGarbage, 1, 2, "T", "G+")]
    [InlineData(DefendSkillTypes.CreateStoneOnDish, 1, 1, "T- C", "#- C")]
    [InlineData(DefendSkillTypes.RemoveDish, 1, 1, "T- C+ P", ". C+ P")]
    [InlineData(DefendSkillTypes.RemoveAllDish, 0, 1, "T- C+ P", ". . P")]
    public void Defence(DefendSkillTypes type, int value, int power, string before, string after) =>
        Cast(() => SkillCast.Make(type, value, power), before, after);

    [Fact]
    public void LocksCoverFoods()
    {
        var board = new TextBoard("T # .");
        Assert.Equal(Success, SkillCast.Cast(SkillCast.Make(DefendSkillTypes.LockUpper, 3, 2)));
        // Three locks are allowed, but there is only one food to cover. The power of 2 makes its
        // lock double.
        board.ShouldBe("LL . .", LayerId.Up);
    }

    /// <summary>
    /// Takes a function so that the skill is made after the board. A slash in a drawing starts a
    /// new row.
    /// </summary>
    static void Cast(Func<QuorlSkill> make, string before, string after)
    {
        var board = new TextBoard(before.Replace('/', '\n'));
        var skill = make();
        Assert.Equal(Success, skill.CheckSkill(TextBoard.Model));
        skill.ShowSkillAiming(TextBoard.Model);
        Assert.Equal(Success, SkillCast.Cast(skill));
        board.ShouldBe(after.Replace('/', '\n'));
    }
}
