/*
 * Checks what pieces do on their own when a step begins, runs or ends, and when heat or a click
 * reaches them. The static constructor registers the extra kinds once, before any test builds a
 * board. Some tests let whole steps pass with Settle, while the films send a single event to the
 * pieces, so that only the reaction to that event shows. Pieces are then read from
 * TextBoard.Model.
 */
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Game.PieceLogic;
using Tavrik.Model;

namespace Tavrik.Tests.Boards;

/// <summary>What pieces do by themselves.</summary>
public class PieceConductTests
{
    /// <summary>
    /// Pictures name these kinds without the prefix, so Mold stands for Piece_Mold.
    /// </summary>
    const string Kinds = """
        <data><Piece>
          <Kind Key="Piece_Mold" Layer="Main" CloneMode="EmptyAll4" CloneTarget="Piece_Mold" CloneInDefenseArea="False"/>
          <Kind Key="Piece_Sprout" Layer="Main" CloneMode="EmptyNeignborOne" CloneTarget="Piece_Sprout"/>
          <Kind Key="Piece_Magnet" Layer="Main" DoSwapAction="True"/>
          <Kind Key="Piece_Freezer" Layer="Main" FoodFreeze="True"/>
          <Kind Key="Piece_Butter" Layer="Main" CanPop="True" PopByHeat="True" PopByHeatReplacement="Piece_Corn"/>
          <Kind Key="Piece_Fuse" Layer="Main" StepLife="2" StepLifeTurnSmall="True"/>
          <Kind Key="Piece_Stake" Layer="Main" SpecialType="Stake" ClickInteraction="True"/>
          <Kind Key="Piece_Pond" Layer="Down" SpecialType="Water"/>
          <Kind Key="Piece_Plate" Layer="Down" Sizer="Small"/>
          <Kind Key="Piece_Kettle" Layer="Down" MakeFloating="True"/>
        </Piece></data>
        """;

    static PieceConductTests()
    {
        // The board content is loaded first and the extra kinds are read on top of it. They go
        // into the global manager and are not removed after the tests.
        Content.LoadBoard();
        PieceInfoManager.Global.ReadXml(BoardSources.Combine(Kinds).Element("Piece"), true);
    }

    [Fact]
    public void FoodBurnsInItsFifthStepOnAStove()
    {
        var board = new TextBoard("T+ C", below: "H .", change: Opening);
        var food = TextBoard.Model.LayerMain.GetPiece(0, 0)!.GetLogic<PieceLogic_Food>()!;
        // The opening already counts as the first heat, so OverHot starts at 1. Four settled steps
        // follow, and the last of them turns the food into thick garbage that keeps its plus.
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
        // Not in the bottom row, where ice melts anyway.
        var board = new TextBoard("""
            T* C
            #  P
            """, below: """
            H .
            . .
            """);
        var food = TextBoard.Model.LayerMain.GetPiece(0, 0)!.GetLogic<PieceLogic_Food>()!;
        // The count is compared with its starting value, so the test does not depend on whether
        // the start already heated the food.
        var before = food.OverHot;
        board.Settle().ShouldBe("""
            T C
            # P
            """);
        // The step that melts the ice adds no heat; only the next one does.
        Assert.Equal(before, food.OverHot);
        board.Settle();
        Assert.Equal(before + 1, food.OverHot);
    }

    [Fact]
    public void FoodFloatsAndShrinksWhereItLies()
    {
        // The third food lies on nothing special and shows that neither effect spreads to its
        // neighbours.
        _ = new TextBoard("T C P", below: "Kettle Plate .", change: Opening);
        Assert.Equal([true, false, false], TextBoard.Model.LayerMain.FindPieces().Select(static piece => piece.IsFloating));
        Assert.Equal([false, true, false], TextBoard.Model.LayerMain.FindPieces().Select(static piece => piece.IsSmall));
    }

    /// <summary>
    /// In the first film the Mold fills the gap to its right. That clone then takes the T beside it
    /// and the gap below, all in one pass. The T at the lower left survives because only stones
    /// touch it. A Magnet swaps with food but not with a stone or another Magnet, and the next pass
    /// swaps it back.
    /// </summary>
    [Theory]
    // Each clone clones at once, as far as there is food or room.
    [InlineData("""
        Mold . T      Mold Mold Mold
        #    . #  ->  #    Mold #
        T    # C      T    #    C
        """)]
    [InlineData("Sprout # -> Sprout #")]
    [InlineData("# Sprout . -> # Sprout Sprout")]
    [InlineData("# Magnet T -> # T Magnet -> # Magnet T")]
    [InlineData("# Magnet Magnet # -> # Magnet Magnet #")]
    public void OnceInEachStep(string film) => TextBoard.Play(film, static board => board.DoMainDownUpLayerAction(piece => piece.Send_OnPieceAction(board)));

    /// <summary>
    /// The second pass changes nothing, as the food is frozen already.
    /// </summary>
    [Theory]
    [InlineData("# Freezer T -> # Freezer T* -> # Freezer T*")]
    public void AtEachNewStep(string film) => TextBoard.Play(film, static board => board.DoMainDownUpLayerAction(piece => piece.Send_OnNewStep(board)));

    [Fact]
    public void HeatPopsButterAndLeavesCorn() => new TextBoard("Butter T", below: "H .").Settle().ShouldBe("C T");

    /// <summary>
    /// A StepLife of 2 survives the first end of a step and runs out at the second.
    /// </summary>
    [Theory]
    [InlineData("Fuse # -> Fuse # -> . #")]
    public void AtTheEndOfEachStep(string film) => TextBoard.Play(film, static board => board.DoMainDownUpLayerAction(piece => piece.Send_OnNextStep(board)));

    [Fact]
    public void APressedStakeGivesWayUntilTheNextStep()
    {
        _ = new TextBoard("Stake #");
        var stake = TextBoard.Model.LayerMain.GetPiece(0, 0)!;
        Assert.True(stake is { IsBlockingStickUp: true, BlockPiece: true });
        TextBoard.Model.DoClickInteraction(0, 0);
        // The click clears both flags at once, before any game time passes.
        Assert.False(stake.IsBlockingStickUp || stake.BlockPiece);
        Assert.True(TextBoard.Game.RunUntil(() => TextBoard.Model.CanUserMove()));
        // By the time the player can move again, the stake blocks its cell as before.
        Assert.True(stake.BlockPiece);
    }

    // Pieces are told of the opening once food has fallen in.
    static void Opening(LevelInfo level) => level.FillRandomFood = true;
}
