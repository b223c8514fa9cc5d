/*
 * Checks how a highlight or a locked dish position steers the board, and how developer calls end a
 * game. A test first builds a TextBoard, which restarts the shared game and waits until the player
 * can move. Only then does it act through Board, because that property asks for the game's current
 * board. Effects that need time are awaited with Settle, which also ends the step, or with
 * RunUntil, which only lets the game run on.
 */
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Game.PieceActions;
using Tavrik.Model;

namespace Tavrik.Tests.Boards;

/// <summary>Tests how lessons and developers can change a game.</summary>
public class TutorialTests
{
    static QuorlBoard Board => TextBoard.Model;

    [Fact]
    public void OnlyHighlightedCellsCanBeTappedUntilTheStepEnds()
    {
        var board = new TextBoard("T C P");
        // The position is column 1, row 0, so the corn becomes the one cell that answers to a tap.
        Board.HighlightPieces([new(1, 0)], LayerId.Main, multiple: false);
        Assert.Equal([false, true, false], Enumerable.Range(0, 3).Select(static u => Board.CanTutorialClickAt(u, 0)));
        Assert.True(Board.Config.PieceMoveDisabled);
        board.Settle();
        Assert.True(Board.CanTutorialClickAt(0, 0));
        Assert.False(Board.Config.PieceMoveDisabled);
    }

    [Fact]
    public void AHighlightEndsWithItsLastPiece()
    {
        _ = new TextBoard("T C P");
        Board.HighlightPieces([new(0, 0), new(1, 0), new(2, 0)], LayerId.Main, multiple: false);
        Board.LayerMain.DestroyPiece(1, 0);
        Board.LayerMain.DestroyPiece(2, 0);
        // Column 3 lies outside the three cells of the picture, so its answer depends only on
        // whether a highlight still limits taps. The tomato in column 0 is left, so the limit must
        // hold.
        Assert.False(Board.CanTutorialClickAt(3, 0));
        Board.LayerMain.DestroyPiece(0, 0);
        Assert.True(Board.CanTutorialClickAt(3, 0));
        // Taps are free as soon as the last highlighted piece is gone, but the ban on moves may be
        // lifted only while the game runs on.
        TextBoard.RunUntil(static () => !Board.Config.PieceMoveDisabled);

        // The corn of this cell was destroyed above and nothing falls in to replace it, so the
        // highlight finds no piece and must not limit taps.
        Board.HighlightPieces([new(1, 0)], LayerId.Main, multiple: false);
        Assert.True(Board.CanTutorialClickAt(0, 0));
    }

    [Fact]
    public void AHighlightOfAKindEndsWithTheStep()
    {
        var board = new TextBoard("T C P");
        Board.HighlightPiecesByTypeId("Piece_Corn", LayerId.None);
        // Unlike a highlight of cells, one by kind leaves the tomato open to taps and only stops
        // pieces from being moved.
        Assert.True(Board.CanTutorialClickAt(0, 0) && Board.Config.PieceMoveDisabled);
        board.Settle();
        Assert.False(Board.Config.PieceMoveDisabled);
    }

    /// <summary>Otherwise, the replay would end the step, because it doesn't repeat the highlight.</summary>
    [Fact]
    public void AStepThatCannotEndDuringAHighlightIsNotRecorded()
    {
        var board = new TextBoard("T C P").Skewer("C T");
        Board.HighlightPieces([new(1, 0)], LayerId.Main, multiple: false);
        // From the top, the stick holds a corn and a tomato, which don't match. The failed attempt
        // must leave the record of the game without a step.
        Assert.False(Board.StickMain.MatchPop(true));
        Assert.Empty(Board.Record!.Info.Steps);
        // With two more corns on top, the stick reads C C C T. This time the pop succeeds although
        // the highlight was not lifted, and exactly one step is recorded.
        board.Skewer("C C");
        Assert.True(Board.StickMain.MatchPop(true));
        Assert.Single(Board.Record.Info.Steps);
    }

    /// <summary>
    /// The drag goes from column 0 to column 1. In the second picture that target is empty, so
    /// neither the focus nor the ban on moves may begin.
    /// </summary>
    [Theory]
    [InlineData("T C .", true)]
    [InlineData("T . C", false)]
    public void ADragIsShownBetweenTwoPieces(string picture, bool isShown)
    {
        _ = new TextBoard(picture);
        Board.HighlightPieceDrag(new(0, 0), new(1, 0), LayerId.Main);
        Assert.Equal((isShown, isShown), (Board.HasTutorialFocusingPieces, Board.Config.PieceMoveDisabled));
    }

    [Fact]
    public void ALessonChoosesWhereTheNextDishComes()
    {
        var board = new TextBoard("T C P S");
        // Column 2 holds the pepper. The placer below names no cell itself, so the plus sign on
        // the P shows that the lock decided.
        Board.LockDishPosition(2, 0);
        Board.CreatePlacerDish(OriginPositionTypes.Step, PlayerSides.MySide, AreaModes.All, DishTypes.Cross, null, null, 0)!.Start();
        TextBoard.RunUntil(static () => !Board.IsAnythingUnderWay);
        board.ShouldBe("T C P+ S");
    }

    /// <summary>Otherwise, players whose runs make two dishes would lose one of them.</summary>
    [Fact]
    public void ALessonPutsOnlyOneDishIntoItsCell()
    {
        var board = new TextBoard("T C");
        Board.LockDishPosition(0, 0);
        // Both placers start before the game runs on, so the first dish hasn't arrived when the
        // second one looks for a place. One takes the locked tomato, and the other must move on to
        // the corn.
        for (var i = 0; i < 2; i++)
            Board.CreatePlacerDish(OriginPositionTypes.Step, PlayerSides.MySide, AreaModes.All, DishTypes.Cross, null, null, 0)!.Start();
        TextBoard.RunUntil(static () => !Board.IsAnythingUnderWay);
        board.ShouldBe("T+ C+");
    }

    [Fact]
    public void DevelopersEndAGameAsTheyLike()
    {
        Check(static board => board.DebugWin(), GameResults.Win);
        Check(static board => board.DebugBonus(), GameResults.Win);
        Check(static board => board.DebugLose(), GameResults.Lose);

        static void Check(Action<QuorlBoard> end, GameResults result)
        {
            // A new game is needed for each check, because the one before it has ended.
            _ = new TextBoard("T");
            end(Board);
            TextBoard.RunUntil(static () => TextBoard.Game.EndReason != null);
            Assert.Equal((result, true), (Board.GameResult, Board.IsDebugging));
        }
    }
}
