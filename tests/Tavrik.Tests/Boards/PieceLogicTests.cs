/*
 * Draws small boards as text, sets off one event or settles a step, and compares the board that
 * results with another drawing or with the state of a piece. Building a TextBoard comes first in
 * each test, because the static TextBoard.Model and TextBoard.Game then refer to that board. Films
 * hold successive pictures separated by arrows, and CheckPictures applies the given action once
 * for each arrow. Tests with random results match a pattern instead of an exact picture.
 */
using Tavrik.Data;
using Tavrik.Game.PieceLogic;

namespace Tavrik.Tests.Boards;

/// <summary>Tests the behaviour of individual kinds of pieces.</summary>
public class PieceLogicTests
{
    [Fact]
    public void FoodBurnsInItsFifthStepOnAStove()
    {
        // The opening already counts as the first step of heat, so OverHot is 1 before the loop
        // settles anything. Four settled steps follow, with OverHot read as 1, 2, 3 and 4, and the
        // last of them turns the food into garbage while its dish stays.
        var board = new TextBoard("T+ C", below: "H .", change: Opening);
        var food = TextBoard.Model.LayerMain.GetPiece(0, 0)!.GetLogic<PieceLogic_Food>()!;
        for (var heat = 1; heat < 5; heat++)
        {
            Assert.Equal(heat, food.OverHot);
            board.ShouldBe("T+ C");
            board.Settle();
        }
        board.ShouldBe("GG+ C");
    }

    [Fact]
    public void HeatMeltsTheIceFirst()
    {
        // The food isn't in the bottom row, because ice always melts there.
        var board = new TextBoard("""
            T* C
            #  P
            """, below: """
            H .
            . .
            """);
        var food = TextBoard.Model.LayerMain.GetPiece(0, 0)!.GetLogic<PieceLogic_Food>()!;
        // The count is read here instead of assumed, because only its change matters: the step
        // that melts the ice adds nothing, and the next one adds 1.
        var before = food.OverHot;
        board.Settle().ShouldBe("""
            T C
            # P
            """);
        Assert.Equal(before, food.OverHot);
        board.Settle();
        Assert.Equal(before + 1, food.OverHot);
    }

    [Fact]
    public void FoodFloatsAndShrinksWhereItLies()
    {
        _ = new TextBoard("T C P", below: "Kettle Plate .", change: Opening);
        // FindPieces returns the row from left to right, so each flag belongs to the cell at the
        // same place: the kettle lifts the tomato, and the plate shrinks the corn.
        Assert.Equal([true, false, false], TextBoard.Model.LayerMain.FindPieces().Select(static piece => piece.IsFloating));
        Assert.Equal([false, true, false], TextBoard.Model.LayerMain.FindPieces().Select(static piece => piece.IsSmall));
    }

    /// <summary>
    /// In the first film, the clones spread from the upper left corner through the free cell to its
    /// right, and from there down and over the tomato at the right, all in one pass. The tomato at
    /// the lower left keeps its place, because stones close off both of its sides.
    /// </summary>
    [Theory]
    // Clones immediately clone themselves again, as long as there is food or room beside them.
    [InlineData("""
        Mold . T      Mold Mold Mold
        #    . #  ->  #    Mold #
        T    # C      T    #    C
        """)]
    [InlineData("Sprout # -> Sprout #")]
    // This kind clones itself onto a random piece in another row, but there is none.
    [InlineData("Imp T -> Imp T")]
    [InlineData("# Sprout . -> # Sprout Sprout")]
    [InlineData("# Magnet T -> # T Magnet -> # Magnet T")]
    [InlineData("# Magnet Magnet # -> # Magnet Magnet #")]
    public void OnceInEachStep(string film) =>
        TextBoard.CheckPictures(film, static board => board.DoMainDownUpLayerAction(piece => piece.Send_OnPieceAction(board)));

    /// <summary>
    /// A second pass leaves the frozen food as it is, so ice doesn't build up. The plant likewise
    /// stops at its second stage although the water stays below it.
    /// </summary>
    [Theory]
    [InlineData("# Freezer T -> # Freezer T* -> # Freezer T*", "")]
    // The water notices the plant in one step, and the plant grows in the next.
    [InlineData("Herb1 # -> Herb1 # -> Herb2 # -> Herb2 #", "Pond .")]
    public void AtEachNewStep(string film, string below) =>
        TextBoard.CheckPictures(film, static board => board.DoMainDownUpLayerAction(piece => piece.Send_OnNewStep(board)), below);

    [Fact]
    public void ASeedlingIsCollectedWhereItReachesWater()
    {
        var board = new TextBoard("""
            Seedling #
            .        T
            """, below: """
            .        .
            Pond     .
            """);
        board.Settle();
        Assert.DoesNotContain("Seedling", board.ToString());
        // The lower layer is compared as a whole, so the pond must have gone together with the
        // seedling.
        board.ShouldBe("""
            . .
            . .
            """, LayerId.Down);
    }

    [Fact]
    public void AFanBlowsAnotherFoodIn()
    {
        var board = new TextBoard("T+ C", below: "Fan .");
        TextBoard.Model.LayerDown.GetPiece(0, 0)!.Send_OnDirectionAction(TextBoard.Model);
        Assert.True(TextBoard.Game.RunUntil(() => !TextBoard.Model.HasPoppers));
        // The tomato must have given way to another food, and the dish must still be there.
        Assert.Matches(@"^[CPS]\+", board.ToString());
    }

    /// <summary>
    /// A tray hands over the shrimp from the stick only when its cell is free. The wheel turns its
    /// square of four cells clockwise and moves with it: the tomato goes down, the stone left, the
    /// corn up and the wheel right.
    /// </summary>
    [Theory]
    [InlineData("O C -> . C", "")]
    [InlineData(". C -> S C", "Tray .")]
    [InlineData("T C -> T C", "Tray .")]
    [InlineData("""
        Wheel T     C Wheel
        C     #  -> # T
        """, "")]
    public void Tapped(string film, string below) => TextBoard.CheckPictures(film, static board =>
    {
        board.StickMain.InternalInsert(board.CreatePiece("Piece_Shrimp")!, false);
        board.DoClickInteraction(0, 0);
    }, below);

    [Fact]
    public void FoodOnATrayIsThereForTheStick()
    {
        _ = new TextBoard("T .", below: "Tray Tray");
        Assert.Null(TextBoard.Model.GetClickInteractionPiece(0, 0));
        Assert.Equal("Piece_Tray", TextBoard.Model.GetClickInteractionPiece(1, 0)?.TypeId);
    }

    [Fact]
    public void ABellBringsFoodToTheFreeCellsAround()
    {
        var board = new TextBoard("""
            Bell . .
            .    T .
            """);
        TextBoard.Model.DoClickInteraction(0, 0);
        // The bell fills the free cells to its right and below it with some food. The tomato keeps
        // its cell, and the last column is out of reach.
        Assert.Matches("""
            ^Bell \w   \.
            \w   T   \.
            """, board.ToString());
    }

    [Fact]
    public void APressMakesTheFoodsAroundSmall()
    {
        _ = new TextBoard("Press T C");
        TextBoard.Model.DoClickInteraction(0, 0);
        Assert.Equal([false, true, false], TextBoard.Model.LayerMain.FindPieces().Select(static piece => piece.IsSmall));
    }

    [Fact]
    public void HeatPopsButterAndLeavesCorn() => new TextBoard("Butter T", below: "H .").Settle().ShouldBe("C T");

    /// <summary>
    /// The first pass only uses up time, and the second removes the fuse without touching the stone
    /// beside it.
    /// </summary>
    [Theory]
    [InlineData("Fuse # -> Fuse # -> . #")]
    public void AtTheEndOfEachStep(string film) =>
        TextBoard.CheckPictures(film, static board => board.DoMainDownUpLayerAction(piece => piece.Send_OnNextStep(board)));

    [Fact]
    public void APressedStakeGivesWayUntilTheNextStep()
    {
        _ = new TextBoard("Stake #");
        var stake = TextBoard.Model.LayerMain.GetPiece(0, 0)!;
        Assert.True(stake is { IsBlockingStickUp: true, BlockPiece: true });
        TextBoard.Model.DoClickInteraction(0, 0);
        // Both flags must be off, since a single one that is still set makes the condition true.
        Assert.False(stake.IsBlockingStickUp || stake.BlockPiece);
        Assert.True(TextBoard.Game.RunUntil(() => TextBoard.Model.CanUserMove()));
        Assert.True(stake.BlockPiece);
    }

    // Pieces are only initialised after a first fall, which needs random food.
    static void Opening(LevelInfo level) => level.FillRandomFood = true;
}
