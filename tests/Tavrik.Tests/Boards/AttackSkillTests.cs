/*
 * Runs the skills of the player's pets on small boards that are written as text pictures, with "/"
 * between rows. Most theories go through Cast, which builds the board, fills the stick if asked,
 * requires Success and compares the picture afterwards. The other tests call SkillCast or the
 * skill itself, to look at statuses, timing, energy or the pets beside the board. The state lives
 * in the static TextBoard.Model and TextBoard.Game, so a test has to create its TextBoard before
 * it adds pets or casts a skill.
 */
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using static Tavrik.Model.AttackSkillTypes;
using static Tavrik.Model.SkillStatusCode;

namespace Tavrik.Tests.Boards;

/// <summary>Tests the skills of the player's pets. New foods are always tomatoes here.</summary>
public class AttackSkillTests
{
    /// <summary>
    /// The columns are the skill, its value, and the board before and after. A value may ask for
    /// more than there is: PopFood with 2 finds a single food in ". T ." and must still succeed.
    /// PopThick with 1 takes one layer, so "###" becomes "##". Where foods are created, the
    /// expected T relies on the tomato-only level that Cast sets up.
    /// </summary>
    [Theory]
    [InlineData(PopFood, 1, "T T #", "T T .")]
    [InlineData(PopFood, 2, ". T .", ". . .")]
    [InlineData(PopFoodBesideTarget, 1, "T C W P", "T C . P")]
    [InlineData(PopFoodLine3Hori, 1, "T / C / P", ". / . / .")]
    [InlineData(PopFoodLine3Vert, 1, "T C P", ". . .")]
    [InlineData(PopFoodLine3VertButtom, 1, "T / C / P / S / #", "T / . / . / . / .")]
    [InlineData(PopButtomRow, 1, "# / ### / T", ". / # / .")]
    [InlineData(PopTopRow, 1, ". . / T C / P S", ". . / . . / P S")]
    [InlineData(PopSide, 2, "W T W T", ". T W T")]
    [InlineData(PopTarget, 1, "T W T", "T . T")]
    [InlineData(PopTargetButtomUp, 1, "S / T / C / W", "S / . / . / .")]
    [InlineData(PopTargetOnDefendArea, 1, "W / T / W", ". / T / W")]
    [InlineData(PopThick, 1, "T ### C", "T ## C")]
    [InlineData(PopThickWithBlast, 1, "T # C", "T ++ C")]
    [InlineData(PopObstacle, 1, "T # C", "T . C")]
    [InlineData(Pop3x3, 1, "T C P / C WW C / P C T", ". . . / . W . / . . .")]
    [InlineData(Pop3x3Upper, 1, "T C P / C WW C / P C T", ". . . / . W . / . . .")]
    [InlineData(Blast, 1, "T- C P+", "T- C ++")]
    [InlineData(BlastPenetrate, 2, "T- C- #", "-- -- #")]
    [InlineData(BlastCurrent, 2, "T+ C #", "++ -- #")]
    [InlineData(BlastAll, 0, "T- C B", "-- C B")]
    [InlineData(DishToTop, 0, "T / C+ / P / S-", "C+ / S- / P / T")]
    [InlineData(DishBesideTarget, 1, "P+ . S- C W", "C . S- ++ W")]
    [InlineData(FillEmptyPlace, 0, "C . #", "C T #")]
    [InlineData(CreateDishLine, 1, "C ### P", "C T- P")]
    [InlineData(CreateDishCross, 2, "C #", "C+ T+")]
    [InlineData(CreateDishDonutLine, 1, "C #", "C D-")]
    [InlineData(CreateDishDonutCross, 1, "C #", "C D+")]
    [InlineData(CreateDonut, 1, "C #", "C D")]
    [InlineData(CreateDonutOnDish, 2, "C- P+ S", "D- P+ S")]
    [InlineData(CreateRainbow, 1, ". C .", ". R .")]
    [InlineData(CreateBomb, 3, ". C #", ". B #")]
    [InlineData(CreateAirDropBomb, 1, "C ## # .", ". # # .")]
    [InlineData(CreateBombRobot, 3, ". C #", ". RobotBlue #")]
    [InlineData(ReplaceSameFood, 2, "C+ P #", "T+ T #")]
    [InlineData(Shuffle, 2, "### #", "T T")]
    [InlineData(UpgradeLineDish, 2, "C- P| S", "C+ P+ S")]
    [InlineData(AbsorbAllFoodToEnergy, 2, "C P #", ". . #")]
    public void OnTheBoard(AttackSkillTypes type, int value, string before, string? after) => Cast(type, value, before, after);

    /// <summary>
    /// The area picture "a" marks only the first cell, so the results show how far a skill reaches
    /// from there. PopFoodExpandArea takes C, the neighbour of the marked cell, while the Cross and
    /// 3x3 forms also take T and P on either side of it.
    /// </summary>
    [Theory]
    [InlineData(PopFoodOnDefendArea, 2, "T C P S", "T C . .")]
    [InlineData(PopFoodOnDefendAreaUp, 1, "T / C / P", "T / . / P")]
    [InlineData(PopFoodExpandArea, 1, "T C P S", "T . P S")]
    [InlineData(PopFoodExpandAreaCross, 1, "T C P S", ". . . S")]
    [InlineData(PopFoodExpandArea3x3, 1, "T C P S", ". . . S")]
    [InlineData(PopGarbageAndDownTarget, 2, "GG C G S", "G C G S")]
    public void BesideTheAttackArea(AttackSkillTypes type, int value, string before, string after) =>
        Cast(type, value, before, after, area: "a");

    /// <summary>
    /// Both the board and the stick are compared; an empty last column means that the stick ends up
    /// with nothing on it. In the first AbsorbSameFoodToStick case the plain T joins the T on the
    /// stick, giving "T T", while the dish T+ goes off as "++" instead of being added.
    /// </summary>
    [Theory]
    [InlineData(ClearStick, 2, "T", "T C P", "T", "T")]
    [InlineData(AbsorbSameFoodToStick, 0, "T C T+", "T", ". C ++", "T T")]
    [InlineData(AbsorbSameFoodToStick, 0, "C C", "T T", "C C", "")]
    [InlineData(PopStickFirstAndBoard, 1, "C P", "C P C", ". P", "P")]
    [InlineData(PopStickFirstAndBoardWithBlast, 1, "C P", "C", "++ P", "")]
    [InlineData(StickFoodAttack, 3, "C P #", "C", ". P #", "")]
    [InlineData(StickFoodAttackTarget, 3, "C P # C W", "C", "C P . . .", "")]
    [InlineData(StickFoodBack, 1, "C C P+ S", "C S", "C C C+ S", "S")]
    [InlineData(StickFoodBack, 2, "T T ## C", "", "T T T T", "")]
    public void WithTheStick(AttackSkillTypes type, int value, string before, string stick, string after, string stickAfter) =>
        Assert.Equal(stickAfter, Cast(type, value, before, after, stick: stick).Stick);

    [Theory]
    [InlineData(CreateDishCross, "", "C ###", "C T+")]
    [InlineData(Shuffle, "", "C ###", null)]
    [InlineData(StickFoodBack, "C", "C C ###", "C C C")]
    public void EveryLayerThatGivesWayCounts(AttackSkillTypes type, string stick, string before, string? after)
    {
        // The "###" has three layers and disappears in one go, so the goal must fall from 4 to 4 -
        // 3 = 1. A goal of 4 stays open afterwards, which makes counting too few layers as visible
        // as counting too many.
        Cast(type, 1, before, after, stick, change: static level =>
            level.WinCondition = new LevelWinCondition_PopPiece { Pieces = [new() { Piece = "Piece_Stone1", Count = 4 }] });
        Assert.Equal(1, TextBoard.Model.LevelGoal!.RestTargetCount);
    }

    /// <summary>Some skills let the card decide how long its effect flies. The rabbit's takes half a second.</summary>
    [Theory]
    [InlineData(PopFood, 0.5)]
    [InlineData(PopFoodLine3, 0.75)]
    [InlineData(Blast, 0.75)]
    [InlineData(Pop3x3, 1)]
    public void AnEffectFliesAsLongAsItsSkillSays(AttackSkillTypes type, double seconds)
    {
        // The skill is cast by hand instead of through SkillCast.Cast, because the test needs the
        // moment between the start of the effect and its end.
        _ = new TextBoard("T C P / C P T / P T C".Replace('/', '\n'));
        var skill = SkillCast.Make(type);
        Assert.Equal(Success, skill.CastSkill(TextBoard.Model));
        var start = TextBoard.Game.Theatre.Time;
        // The condition also does the work: each check advances the cast through
        // UpdateSkillCasting. Without that call nothing here would move the skill on to its end.
        TextBoard.RunUntil(() =>
        {
            skill.UpdateSkillCasting(TextBoard.Model);
            return !skill.IsSkillCasting;
        });
        // The end is only noticed at the next check of the loop, so the measured time may be off
        // by up to 0.05 seconds.
        Assert.Equal(seconds, TextBoard.Game.Theatre.Time - start, 0.05);
    }

    [Theory]
    [InlineData(Blast, NoDish)]
    [InlineData(CreateBomb, PlaceNotFound)]
    [InlineData(StickFoodAttack, PlaceNotFound)]
    [InlineData(PickupFoodForEnergy, NoFood)]
    public void WithoutAnythingToActOnACastEndsAtOnce(AttackSkillTypes type, SkillStatusCode status)
    {
        // The board offers no food and no dish, only an obstacle and a free cell. The duck is
        // there so that PickupFoodForEnergy has a pet to feed and its NoFood comes from the board.
        var board = new TextBoard("## .", below: ". X");
        AddPet("Pet_Duck");
        Assert.Equal(status, SkillCast.Cast(SkillCast.Make(type, 2)));
        board.ShouldBe("## .");
    }

    [Fact]
    public void AThickCellCanBeOneWhereNothingPops()
    {
        _ = new TextBoard(". .");
        Assert.Equal(Success, SkillCast.Make(PopThick).CheckSkill(TextBoard.Model));
    }

    [Fact]
    public void TheWholeStickCanBePutBack()
    {
        // C and S are replaced, while the obstacle and the dish P+ keep their places. Three
        // tomatoes minus two used leaves one on the stick.
        var board = new TextBoard("C # P+ S").Skewer("T T T");
        var skill = (ASkill_StickFoodBack)SkillCast.Make(StickFoodBack);
        Assert.True(skill.RandomPlaceBack(TextBoard.Model));
        TextBoard.RunUntil(static () => !TextBoard.Model.IsAnythingUnderWay);
        board.ShouldBe("T # P+ T");
        // Only two foods could be replaced.
        Assert.Equal("T", board.Stick);
        // The same skill object is used again, on a new board whose stick was never filled. With
        // nothing to put back, the method must return false.
        board = new TextBoard("C");
        Assert.False(skill.RandomPlaceBack(TextBoard.Model));
    }

    [Fact]
    public void OtherPetsGetWhatTheyLike()
    {
        // The duck takes only the two C, although the skill could pick up three foods, so its
        // energy becomes 2.
        var board = new TextBoard("T C C P");
        AddPet("Pet_Duck");
        Assert.Equal(Success, SkillCast.Cast(SkillCast.Make(PickupFoodForEnergy, 3)));
        board.ShouldBe("T . . P");
        Assert.Equal(2, Pets.GetQuorlPet(0)!.Energy);
    }

    [Fact]
    public void FoodsBecomeEnergyBalls()
    {
        var board = new TextBoard("T C #");
        AddPet("Pet_Duck");
        // The number of balls is read first so that only the gain counts: T and C give one each,
        // the obstacle none.
        var balls = Pets.EnergyBall;
        Assert.Equal(Success, SkillCast.Cast(SkillCast.Make(AbsorbAllFoodToEnergy, 2)));
        board.ShouldBe(". . #");
        Assert.Equal(balls + 2, Pets.EnergyBall);
    }

    [Theory]
    [InlineData(FoodFloating, "", 2)]
    [InlineData(FoodFloatingUpper, "", 2)]
    [InlineData(SameFoodFloating, "C", 1)]
    public void FoodsFloat(AttackSkillTypes type, string stick, int count)
    {
        // No picture is compared, as floating is read from the pieces' flag. Both foods float, but
        // SameFoodFloating affects only the C that matches the stick.
        Cast(type, 2, "T C #", null, stick);
        Assert.Equal(count, TextBoard.Model.LayerMain.FindPieces(static piece => piece.IsFloating).Count());
    }

    [Fact]
    public void APetStaysBesideTheBoardAndIsHealed()
    {
        _ = new TextBoard("T");
        SkillCast.Cast(SkillCast.Make(CreateBuff, pet: "Pet_Frog"));
        Assert.Empty(Buffs.Buffs);
        SkillCast.Cast(SkillCast.Make(CreateBuff, pet: "Pet_Panda"));
        var buff = Assert.Single(Buffs.Buffs);
        // The hit points are copied before healing because the same buff object is read again
        // afterwards. The last argument of Make, 2, is the amount healed.
        var hp = buff.Hp;
        SkillCast.Cast(SkillCast.Make(HealWithHolyShield, 1, 2));
        Assert.Equal((hp + 2, true), (buff.Hp, buff.HolyShield));
    }

    [Fact]
    public void ADragonBecomesTheStick()
    {
        var board = new TextBoard("T").Skewer("T C");
        // The default pet is refused. The dragon then replaces what was on the stick, so "T C"
        // becomes empty, and the same pet is also listed among the buffs as a weapon.
        Assert.Equal(ValueNotValid, SkillCast.Cast(SkillCast.Make(CreateWeapon)));
        Assert.Equal(Success, SkillCast.Cast(SkillCast.Make(CreateWeapon, pet: "Pet_Dragon")));
        Assert.Equal(("Pet_Dragon", ""), (TextBoard.Model.StickMain.PetItem?.Pet, board.Stick));
        Assert.True(Assert.Single(Buffs.Buffs).IsWeapon);
    }

    /// <summary>
    /// These read the model anew at each use, so they follow the board that was created last.
    /// </summary>
    static QuorlPetList Pets => TextBoard.Model.MyPetList;
    static QuorlBuffList Buffs => TextBoard.Model.MyBuffList;

    static void AddPet(string pet) => Pets.AddGamePet(new() { Pet = pet, Level = 1 }, false);

    /// <summary>
    /// Passing null for the picture afterwards skips the comparison. Only the actual picture has
    /// "|" turned into "-", so an expected one must write line dishes with "-" or it can't match.
    /// </summary>
    static TextBoard Cast(AttackSkillTypes type, int value, string before, string? after, string stick = "",
        string area = "", Action<LevelInfo>? change = null)
    {
        // The caller's change runs after the tomato setting, so it can add to the level or
        // override its pieces.
        var board = new TextBoard(before.Replace('/', '\n'), area: area, change: level =>
        {
            level.Pieces = [new() { Piece = "Piece_Tomato" }];
            change?.Invoke(level);
        });
        if (stick != "") board.Skewer(stick);
        Assert.Equal(Success, SkillCast.Cast(SkillCast.Make(type, value)));
        // Line dishes can have either direction.
        if (after != null) Assert.Equal(Trim(after.Replace('/', '\n')), Trim(board.ToString().Replace('|', '-')));
        return board;
    }

    /// <summary>
    /// Drops surplus spaces in each row. ". . / T C" splits into ". . " and " T C", which would
    /// otherwise differ from the board's own rows by their outer spaces.
    /// </summary>
    static string Trim(string picture) =>
        string.Join('\n',
            picture.Split('\n').Select(static row => string.Join(' ', row.Split(' ', StringSplitOptions.RemoveEmptyEntries))));
}
