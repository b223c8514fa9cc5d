/*
 * Runs the skills of the defender's pets on boards drawn as text, where Start makes tomatoes the
 * only new food and Draw evens out spaces and the direction of line dishes. Cast starts a board,
 * requires Success and returns the board, so that callers can compare either the main layer or the
 * locks above it. Further tests call SkillCast directly to check rules that a single picture can't
 * show, such as how many columns stay open or how full the stick may get.
 */
using Halvex;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using static Tavrik.Model.DefendSkillTypes;
using static Tavrik.Model.SkillStatusCode;

namespace Tavrik.Tests.Boards;

/// <summary>Tests the skills of the defender's pets. The boards leave no choice to skills that pick their targets at random.</summary>
public class DefendSkillTests
{
    /// <summary>
    /// The numbers are the skill's value and power. For created pieces the value limits how many
    /// appear and the power sets their layers: CreateStone with 2 and 3 turns "T C" into "### ###".
    /// CreateBombRobot with 4 finds only two foods and leaves the obstacle alone. The skills for
    /// all dishes are given 0 as their value.
    /// </summary>
    [Theory]
    [InlineData(CreateGarbage, 1, 2, "T .", "GG .")]
    [InlineData(CreateStone, 2, 3, "T C", "### ###")]
    [InlineData(CreateStoneHot, 1, 1, "T", "StoneHot")]
    [InlineData(CreateBubble, 1, 5, "T", "O")]
    [InlineData(CreateTianGou, 1, 2, "T", "TianGou")]
    [InlineData(CreateIce, 1, 1, "T", "I")]
    [InlineData(FreezeFood, 1, 1, "T", "T*")]
    [InlineData(CreateEggClosed, 1, 1, "T", "E")]
    [InlineData(CreateEggOpened, 1, 1, "T", "EggOpened")]
    [InlineData(CreateGarbageBomb, 2, 1, "T C", "BombGarbage BombGarbage")]
    [InlineData(CreateBombRobot, 4, 1, "T C #", "RobotRed RobotRed #")]
    [InlineData(CreateDishGarbage, 1, 1, "T", "G-")]
    [InlineData(CreateDishStone, 1, 2, "T", "##+")]
    [InlineData(CreateDishBubble, 1, 1, "T", "O-")]
    [InlineData(CreateDishStoneHotLine, 1, 1, "T", "StoneHot-")]
    [InlineData(CreateDishStoneHotCross, 1, 1, "T", "StoneHot+")]
    [InlineData(CreateStoneOnDish, 1, 1, "T- C", "#- C")]
    [InlineData(CreateGarbageOnDish, 2, 2, "T- C+ P", "T- G+ P")]
    [InlineData(CreateEggClosedOnDish, 2, 3, "T- C+ P", "E- E+ P")]
    [InlineData(RemoveDish, 1, 1, "T- C+ P", ". C+ P")]
    [InlineData(RemoveAllDish, 0, 1, "T- C+ P", ". . P")]
    [InlineData(RemoveLineDish, 1, 1, "T+ C- P-", "T+ . P-")]
    [InlineData(RemoveAllCrossDish, 0, 1, "T+ C- P+", ". C- .")]
    [InlineData(DownGradeDish, 0, 1, "T+ C- P+", "T- C- P-")]
    [InlineData(DishToBottom, 2, 1, "C+ / T / # / P / S-", "P / T / # / C+ / S-")]
    [InlineData(BlastAllOneLenghWithBubble, 1, 1, "T+ C # P", "++ C # P")]
    [InlineData(Blast, 2, 1, "T+ ## C #- / T T T T", "T+ ## C -- / T T T T")]
    [InlineData(PickUpFood, 3, 1, "T # C", ". # .")]
    [InlineData(Shuffle, 1, 1, "T+", "T")]
    public void OnTheBoard(DefendSkillTypes type, int value, int power, string before, string after) =>
        Assert.Equal(Draw(after), Draw(Cast(type, value, power, before).ToString()));

    /// <summary>
    /// The pictures of locks show the upper layer, where "." is a cell without a lock. The power is
    /// 2 throughout, hence "LL". LockUpper asks for three locks on "T # ." but covers only the T.
    /// </summary>
    [Theory]
    [InlineData(LockUpper, 3, "T # .", "LL . .", "")]
    [InlineData(LockSide, 1, "T C W", ". LL .", "")]
    [InlineData(LockOnAttackArea, 2, "T C", "LL LL", "")]
    [InlineData(LockTarget, 2, "W T C / T W C", "LL . . / . LL .", "")]
    [InlineData(LockThick, 1, "T ### C", ". LL .", "")]
    [InlineData(LockOnBoundaryCross, 1, "T C P / S F M / T C P", ". LL . / LL LL LL / . LL .", "a a a / a . a / a a a")]
    [InlineData(LockTargetButtomUp, 1, "C / C / C / W", ". / LL / LL / LL", ". / . / . / a")]
    public void LocksCover(DefendSkillTypes type, int value, string board, string locks, string area) =>
        Cast(type, value, 2, board, area).ShouldBe(Draw(locks), LayerId.Up);

    /// <summary>The stick can only poke an obstacle at the bottom of a column. If all columns were closed, the player would lose turns.</summary>
    [Fact]
    public void ColumnsStayOpen()
    {
        // Read only for its effect: the content has to be loaded before the pet ids are listed,
        // and no board has been created yet.
        _ = Content.Game;
        foreach (var pet in DataStorage.GetDataIds<PetInfo>())
        {
            // Two rows repeated four times give a full board of 8 by 8 foods. It is new for each
            // pet but shared by both seeds, so the obstacles of two casts add up.
            Start(string.Join('/', Enumerable.Repeat("T C P S T C P S / C P S T C P S T", 4)));
            var skill = SkillManager.CreateSkill(PlayerSides.DefenderSide, new() { Pet = pet, Level = 10 })!;
            for (var seed = 0; seed < 2; seed++)
            {
                skill.UpdateSeed(seed);
                SkillCast.Cast(skill);
            }
            // Row 7 is the bottom one. A column counts as open if the stick touches no piece
            // there, and at least half of the eight must be.
            var open = Enumerable.Range(0, 8).Count(static u => TextBoard.Model.StickHints.FindTouched(u, 7).Piece == null);
            Assert.True(open >= 4, $"{pet} leaves {open} columns open.");
        }
    }

    [Fact]
    public void AShuffleLeavesFreeCellsOnFloorsFree()
    {
        // Of the three cells, only the free one above the floor "~" must stay free after the
        // shuffle, which leaves two pieces.
        _ = new TextBoard("T+ . .", below: ". ~ .");
        SkillCast.Cast(SkillCast.Make(Shuffle));
        Assert.Equal(2, TextBoard.Model.LayerMain.FindPieces().Count());
    }

    [Fact]
    public void NoLockTakesAHatchAway()
    {
        // The skill may lock two cells, but the hatch "^" occupies the one above T, so only C gets
        // a lock.
        var board = new TextBoard("T C", above: "^ .");
        SkillCast.Cast(SkillCast.Make(LockThick, 2, 2));
        board.ShouldBe("^ LL", LayerId.Up);
    }

    [Fact]
    public void FoodsArePushedOntoTheStickUpToTheLastPlace()
    {
        Start("C");
        var stick = TextBoard.Model.StickMain;
        Assert.Equal(Success, SkillCast.Cast(SkillCast.Make(ForcePushFoodToStick, 1)));
        Assert.Equal(1, stick.PieceCount);
        // Asking for 20 still succeeds, but the pushing stops with one place left. From then on
        // even a single food is refused with ValueNotValid.
        Assert.Equal(Success, SkillCast.Cast(SkillCast.Make(ForcePushFoodToStick, 20)));
        Assert.Equal(1, stick.RestSpace);
        Assert.Equal(ValueNotValid, SkillCast.Cast(SkillCast.Make(ForcePushFoodToStick, 1)));
    }

    [Fact]
    public void FoodsShrink()
    {
        Cast(MakeFoodSmall, 2, 1, "T # T+ C");
        // Only the plain foods in columns 0 and 3 shrink; the obstacle and the dish between them
        // don't.
        Assert.Equal([0, 3], TextBoard.Model.LayerMain.FindPieces(static piece => piece.IsSmall).Select(static piece => piece.U));
    }

    [Fact]
    public void APetStaysBesideTheBoardAndIsHealed()
    {
        Start("T");
        SkillCast.Cast(SkillCast.Make(CreateBuff, pet: "Pet_Bear"));
        var buff = Assert.Single(TextBoard.Model.DefenderBuffList.Buffs);
        // The buff is a live object that healing changes, so its old hit points are copied first.
        var hp = buff.Hp;
        SkillCast.Cast(SkillCast.Make(HealWithHolyShield, 1, 2));
        Assert.Equal((hp + 2, true), (buff.Hp, buff.HolyShield));
    }

    static TextBoard Cast(DefendSkillTypes type, int value, int power, string before, string area = "")
    {
        var board = Start(before, area);
        Assert.Equal(Success, SkillCast.Cast(SkillCast.Make(type, value, power)));
        return board;
    }

    // New foods are always tomatoes.
    static TextBoard Start(string before, string area = "") =>
        new(Draw(before), area: Draw(area), change: static level => level.Pieces = [new() { Piece = "Piece_Tomato" }]);

    // Line dishes can have either direction.
    static string Draw(string picture) => string.Join('\n', picture.Replace('/', '\n').Replace('|', '-').Split('\n')
        .Select(static row => string.Join(' ', row.Split(' ', StringSplitOptions.RemoveEmptyEntries))));
}
