using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using static Tavrik.Model.AttackSkillTypes;
using static Tavrik.Model.SkillStatusCode;

namespace Tavrik.Tests.Boards;

/// <summary>What the skills of the player's pets do. New foods are always tomatoes here.</summary>
public class AttackSkillTests
{
    [Theory]
    [InlineData(PopFoodBesideTarget, 1, "T C W P", "T C . P")]
    [InlineData(PopFoodLine3, 1, "T C P / C P T / P T C", null)]
    [InlineData(PopFoodLine3Hori, 1, "T / C / P", ". / . / .")]
    [InlineData(PopFoodLine3Vert, 1, "T C P", ". . .")]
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
    [InlineData(CreateBomb, 3, ". C #", ". B #")]
    [InlineData(CreateAirDropBomb, 1, "C ## # .", ". # # .")]
    [InlineData(CreateBombRobot, 3, ". C #", ". RobotBlue #")]
    [InlineData(ReplaceSameFood, 2, "C+ P #", "T+ T #")]
    [InlineData(Shuffle, 2, "### #", "T T")]
    [InlineData(UpgradeLineDish, 2, "C- P| S", "C+ P+ S")]
    [InlineData(AbsorbAllFoodToEnergy, 2, "C P #", ". . #")]
    public void OnTheBoard(AttackSkillTypes type, int value, string before, string? after) => Cast(type, value, before, after);

    [Theory]
    [InlineData(PopFoodOnDefendArea, 2, "T C P S", "T C . .")]
    [InlineData(PopFoodOnDefendAreaUp, 1, "T / C / P", "T / . / P")]
    [InlineData(PopFoodExpandArea, 1, "T C P S", "T . P S")]
    [InlineData(PopFoodExpandAreaCross, 1, "T C P S", ". . . S")]
    [InlineData(PopFoodExpandArea3x3, 1, "T C P S", ". . . S")]
    [InlineData(PopGarbageAndDownTarget, 2, "GG C G S", "G C G S")]
    public void BesideTheAttackArea(AttackSkillTypes type, int value, string before, string after) => Cast(type, value, before, after, area: "a");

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

    static TextBoard Cast(AttackSkillTypes type, int value, string before, string? after, string stick = "", string area = "")
    {
        var board = new TextBoard(before.Replace('/', '\n'), area: area, change: static level => level.Pieces = [new() { Piece = "Piece_Tomato" }]);
        if (stick != "") board.Skewer(stick);
        Assert.Equal(Success, SkillCast.Cast(SkillCast.Make(type, value)));
        // Line dishes lie in any direction.
        if (after != null) Assert.Equal(Trim(after.Replace('/', '\n')), Trim(board.ToString().Replace('|', '-')));
        return board;
    }

    static string Trim(string picture) =>
        string.Join('\n', picture.Split('\n').Select(static row => string.Join(' ', row.Split(' ', StringSplitOptions.RemoveEmptyEntries))));
}
