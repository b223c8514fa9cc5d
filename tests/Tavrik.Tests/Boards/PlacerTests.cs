/*
 * Runs placers and poppers on small boards and compares the pictures before and after. Makers maps
 * a short name to a function that creates the action for a given board, and OnTheBoard picks one
 * by name, waits for it through Finish and checks the result. The other tests build their requests
 * themselves, where a placer needs certain cells, repeated use or a level goal. The board must
 * exist before an action is created, since actions belong to the board they are created from.
 */
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Game.PieceActions;
using Tavrik.Model;
using static Tavrik.Game.OriginPositionTypes;
using static Tavrik.Model.PieceFindOptions;
using static Tavrik.Model.PlayerSides;
using static Tavrik.Model.SkillOpenAreaMode;

namespace Tavrik.Tests.Boards;

/// <summary>Tests how each placer and popper changes the board.</summary>
public class PlacerTests
{
    const string Tomato = "Piece_Tomato";

    /// <summary>
    /// The functions run only when they are called, so one table serves every board. Amounts in the
    /// calls show up in the pictures: garbage with 2 gives GG, and stone with 3 gives ###. The last
    /// entry returns null if the first cell is empty.
    /// </summary>
    internal static readonly Dictionary<string, Func<QuorlBoard, PieceAction?>> Makers = new()
    {
        ["garbage"] = board => board.CreatePlacerGarbage(Tower, DefenderSide, AreaModes.All, One, FoodAll, 2, 0),
        ["stone"] = board => board.CreatePlacerStone(Tower, DefenderSide, AreaModes.All, One, FoodAll, 3, 0.2f),
        ["ice"] = board => board.CreatePlacerIce(Tower, DefenderSide, AreaModes.All, One, FoodAll, 1, 0),
        ["bubble"] = board => board.CreatePlacerBubble(Tower, DefenderSide, AreaModes.All, One, FoodAll, 0),
        ["egg"] = board => board.CreatePlacerEgg(Tower, DefenderSide, AreaModes.All, One, PieceFindOptions.None, false, 0),
        ["hot stone"] = board => board.CreatePlacerStoneHot(Tower, DefenderSide, AreaModes.All, One, FoodAll, 2, 0),
        ["toadstool"] = board => board.CreatePlacerMushroom(Tower, DefenderSide, AreaModes.All, One, FoodAll, 2, 0),
        ["boss"] = board => board.CreatePlacerBossTianGou(Tower, DefenderSide, AreaModes.All, One, FoodAll, 5, 0),
        ["frost"] = board => board.CreateFreezeFood(Tower, DefenderSide, AreaModes.All, One, FoodAll, 1, 0),
        ["cross dish"] = board => board.CreatePlacerDish(Stick, MySide, AreaModes.All, DishTypes.Cross, Tomato, null, 0),
        ["round dish"] = board => board.CreatePlacerDish(Stick, MySide, AreaModes.All, DishTypes.Around, Tomato, null, 0),
        ["stone dish"] = board => board.CreatePlacerDish(Tower, DefenderSide, AreaModes.All, DishTypes.Cross, Tomato, "Piece_Stone1", 10),
        ["rainbow"] = board => board.CreatePlacerRainbow(Stick, MySide, AreaModes.All, 1, Tomato),
        ["donut"] = board => board.CreatePlacerDonut(Stick, MySide, AreaModes.All, One, 1, Tomato),
        ["bomb"] = board => board.CreatePlacerBomb(Stick, MySide, AreaModes.All, One, 1, Tomato),
        ["power"] = board => board.CreatePlacerPowerPiece(Stick, MySide, AreaModes.All, One, Tomato),
        ["removal"] = board => board.CreatePlacerPieceRemove(Tower, DefenderSide, AreaModes.All, One, 0, 0, false),
        ["piece"] = board => board.CreatePiecePlacer(new()
        {
            FindOption = PieceFindOptions.FixedPosition, FixedPosition = new(0, 0), TypeHint = "Piece_Shrimp",
        }),
        ["pop"] = board => board.CreatePopperPosition(Stick, MySide, new(0, 0), 2, PopSiblingMode.None),
        ["piece pop"] = board => board.LayerMain.GetPiece(0, 0) is { } piece
            ? board.CreatePopperFood(Stick, MySide, AreaModes.All, piece, PopSiblingMode.ByPiece, true)
            : null,
    };

    /// <summary>
    /// Most boards offer a single fitting target, so that a random choice can't change the picture.
    /// Placers for food pass over the stone, and those with a tomato as their hint pass over the
    /// corn. A removal takes the food together with its cross dish, but leaves the line dish alone.
    /// The piece pop also takes the stone beside the food, while the plain pop with 2 thins ### to
    /// #.
    /// </summary>
    [Theory]
    [InlineData("garbage", "T #", "GG #")]
    [InlineData("stone", "T #", "### #")]
    [InlineData("ice", "T #", "I #")]
    [InlineData("bubble", "T #", "O #")]
    [InlineData("egg", "T #", "E #")]
    [InlineData("hot stone", "T #", "StoneHot #")]
    [InlineData("toadstool", "T #", "Toadstool #")]
    [InlineData("boss", "T #", "TianGou #")]
    [InlineData("frost", "T #", "T* #")]
    [InlineData("cross dish", "T C", "T+ C")]
    [InlineData("round dish", "T C", "To C")]
    [InlineData("stone dish", "T C", "#+ C")]
    [InlineData("rainbow", "T C", "R C")]
    [InlineData("donut", "T C", "D C")]
    [InlineData("bomb", "T C", "B C")]
    [InlineData("power", "T C", "T! C")]
    [InlineData("removal", "T+ C", ". C")]
    [InlineData("removal", "T- C", "T- C")]
    [InlineData("piece", "T C", "S C")]
    [InlineData("piece", ". C", "S C")]
    [InlineData("pop", "### C", "# C")]
    [InlineData("piece pop", "T # C", ". . C")]
    // There is nothing to replace.
    [InlineData("garbage", "# #", "# #")]
    [InlineData("rainbow", ". .", ". .")]
    public void OnTheBoard(string name, string before, string after)
    {
        var board = new TextBoard(before);
        Finish(Makers[name](TextBoard.Model)!);
        board.ShouldBe(after);
        // The picture doesn't show whether a piece is still held by an action, nor whether the
        // game has noted errors, so both are checked separately.
        Assert.All(TextBoard.Model.LayerMain.FindPieces(), static piece => Assert.False(piece.IsOperating));
        Assert.Empty(TextBoard.Game.Errors);
    }

    /// <summary>
    /// The thicker of the two locks wins, and they don't add up: 1 on L stays L, 1 on LL stays LL,
    /// and 2 on L gives LL.
    /// </summary>
    [Theory]
    [InlineData(1, "L .", "L .")]
    [InlineData(1, "LL .", "LL .")]
    [InlineData(2, "L .", "LL .")]
    public void AThickerLockStays(int power, string before, string after)
    {
        var board = new TextBoard("T C", above: before);
        var request = new PieceActionRequest { FindOption = PieceFindOptions.FixedPosition, FixedPosition = new(0, 0), Power = power };
        var locker = new LockPlacer(TextBoard.Model, request);
        // This placer comes from its constructor and not from a method of the board, so it has to
        // be added before Finish can wait for it.
        TextBoard.Model.AddPlacer(locker, true);
        Finish(locker);
        board.ShouldBe(after, LayerId.Up);
    }

    [Fact]
    public void AStoveComesUnderAFoodForSomeSteps()
    {
        var board = new TextBoard("T #");
        Finish(TextBoard.Model.CreatePlacerStove(Tower, DefenderSide, AreaModes.All, One, FoodAll, 1, 0));
        // The stove lies under the tomato and not under the stone. One settled step is enough to
        // remove it.
        board.ShouldBe("H .", LayerId.Down);
        board.Settle().ShouldBe(". .", LayerId.Down);
    }

    [Fact]
    public void GivenCellsGetTheirOwnDishes()
    {
        var board = new TextBoard("T C P");
        var dishes = new DishPlacer(TextBoard.Model, new(), null)
        {
            MultipleRequest = new() { Positions = [new(2, 0), new(0, 0)], DishTypes = [DishTypes.Vertical, DishTypes.Cross] },
        };
        TextBoard.Model.AddPlacer(dishes, true);
        Finish(dishes);
        board.ShouldBe("T+ C P|");
    }

    [Fact]
    public void ALightClearsTheDarkOrMakesFoodShine()
    {
        _ = new TextBoard("T");
        var food = TextBoard.Model.LayerMain.GetPiece(0, 0)!;
        food.SetWrap(PieceWrapType.Dark, false);
        // Both rounds work on the same food, and the second depends on the first. The first light
        // only takes the dark away and leaves no wrap, and the second finds a bare food and makes
        // it shine.
        foreach (var wrap in (ReadOnlySpan<PieceWrapType>)[PieceWrapType.None, PieceWrapType.Light])
        {
            var light = new LightSourcePlacer(TextBoard.Model,
                new() { FindOption = PieceFindOptions.FixedPosition, FixedPosition = new(0, 0) });
            TextBoard.Model.AddPlacer(light, true);
            Finish(light);
            Assert.Equal(wrap, food.WrapType);
        }
    }

    [Fact]
    public void ATimerHoldsTheBoardAndCallsBackWhenItHasFinished()
    {
        _ = new TextBoard("T");
        // The callback uses the variable that receives the timer, so it has to be declared before
        // the call. It is read only when the callback runs, and by then the timer must already
        // count as finished.
        PieceAction? timer = null;
        var wasFinished = false;
        timer = TextBoard.Model.CreatePopperTimer(Stick, MySide, 0.25f, () => wasFinished = timer!.IsFinished);
        Assert.False(TextBoard.Model.CanUserMove());
        // The two waits add up: after 0.2 the timer of 0.25 is still running, and another 0.1
        // takes it past its end.
        Assert.False(TextBoard.Game.RunUntil(() => wasFinished, 0.2));
        Assert.True(TextBoard.Game.RunUntil(() => wasFinished, 0.1));
        Assert.True(TextBoard.Model.CanUserMove());
    }

    /// <summary>
    /// Fails if the action hasn't finished within the limit of 5, so a stuck action can't hang the
    /// test.
    /// </summary>
    static void Finish(PieceAction action) => Assert.True(TextBoard.Game.RunUntil(() => action.IsFinished, 5));

    /// <summary>Otherwise, the level couldn't be won any more.</summary>
    [Fact]
    public void WhateverAnObstacleReplacesCountsForTheGoal()
    {
        var board = new TextBoard("TianGou", change: static level =>
            level.WinCondition = new LevelWinCondition_PopPiece { Pieces = [new() { Piece = "Piece_TianGou", Count = 1 }] });
        // The boss still has five hit points when the garbage takes its place, and it counts for
        // the goal all the same.
        TextBoard.Model.LayerMain.GetPiece(0, 0)!.SetHp(5);
        TextBoard.Model.CreatePlacerGarbage(new PieceActionRequest()).Start();
        TextBoard.RunUntil(static () => !TextBoard.Model.IsAnythingUnderWay);
        board.ShouldBe("G");
        Assert.Equal(0, TextBoard.Model.LevelGoal!.RestTargetCount);
    }

    [Fact]
    public void NoLockHangsOverAHole()
    {
        var board = new TextBoard(". W T", below: "X . .", change: static level =>
            level.WinCondition = new LevelWinCondition_PopPiece { Pieces = [new() { Piece = "Piece_Wall1", Count = 1 }] });
        // Two locks are requested beside the wall, which is the goal. The cell on its left has X
        // below it and gets none, so a single lock appears, over the tomato.
        var locker = TextBoard.Model.CreatePlacerLock(new() { FindOption = BesideTarget, Count = 2, Power = 1 });
        locker.Start();
        Finish(locker);
        board.ShouldBe(". . L", LayerId.Up);
    }
}
