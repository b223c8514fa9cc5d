/*
 * Moves pieces along chains, belts and whole-board rotations and checks where they end up. Chains
 * and belts are described by a film, a row of pictures joined by "->", which
 * TextBoard.CheckPictures compares after each move. FallingFish makes F the only new piece, so
 * refilled cells can be foretold.
 */
using Tavrik.Data;
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

/// <summary>Tests pieces on chains and belts. New pieces are always fish.</summary>
public class DirectionTests
{
    /// <summary>
    /// On a straight chain a new F enters at the start and the last piece falls off: "T C P"
    /// becomes "F T C" and P is lost. In the closed ring the four pieces only change places, so
    /// nothing is lost or added.
    /// </summary>
    [Theory]
    [InlineData("T C P -> F T C", "→ → →", "P")]
    // A piece at the end of a chain is pushed off the board.
    [InlineData("T C P -> F T C", "→ → .", "P")]
    [InlineData("T C . -> F T C", "→ → .", "")]
    [InlineData("""
        T C  -> P T
        P S     S C
        """, """
        → ↓
        ↑ ←
        """, "")]
    public void ChainsMoveTheirPiecesByOneCell(string film, string chains, string pushedOff)
    {
        var lost = new List<string>();
        TextBoard.CheckPictures(film, board => board.LayerMain.DoDirectionMove(true, piece => lost.Add(Words.Of(piece))),
            directions: chains, change: FallingFish);
        Assert.Equal(pushedOff, string.Join(' ', lost));
    }

    [Fact]
    public void OnlyTheMainLayerIsRefilled()
    {
        // The lock moves to the second cell, and the first must stay empty instead of getting a
        // fish.
        _ = new TextBoard("T C", above: "L .", directions: "→ →", change: FallingFish);
        TextBoard.Model.LayerUp.DoDirectionMove(true, null);
        Assert.Equal([".", "L"], Enumerable.Range(0, 2).Select(u => Words.Of(TextBoard.Model.LayerUp.GetPiece(u, 0))));
    }

    /// <summary>
    /// Each slide moves the pieces one cell on and brings one F. With X below the middle cell,
    /// nothing moves or arrives.
    /// </summary>
    [Theory]
    [InlineData("T . . -> F T . -> F F T", "⇒ ⇒ ⇒", "")]
    [InlineData("T . . -> T . .", "⇒ ⇒ ⇒", ". X .")]
    [InlineData("""
        T .     F T     F F
        . .  -> . .  -> . T
        """, """
        ⇒ ⇓
        . ⇓
        """, "")]
    public void BeltsBringNewPieces(string film, string belts, string below) =>
        TextBoard.CheckPictures(film, board => board.DirectionLines.DoSlide(board), below, directions: belts, change: FallingFish);

    [Fact]
    public void ARotationMovesEveryPieceOnce()
    {
        var row = string.Join(' ', Enumerable.Repeat("T C", 4));
        _ = new TextBoard(string.Join('\n', Enumerable.Repeat(row, 8)));
        var layer = TextBoard.Model.LayerMain;
        foreach (var mode in Enum.GetValues<RotationModes>())
        {
            // Comparing the pieces as sets ignores their places, but shows if a rotation loses one
            // or puts one in two cells.
            var pieces = layer.FindPiecesToArray();
            layer.DoRotation(mode);
            Assert.Equal(pieces.ToHashSet(), layer.FindPiecesToArray().ToHashSet());
        }
        AssertMoves(RotationModes.Clockwise, new(0, 0), new(7, 0));
        AssertMoves(RotationModes.InCCOutC, new(2, 2), new(2, 5));
        AssertMoves(RotationModes.Clockwise4x4, new(5, 1), new(5, 5));
        AssertMoves(RotationModes.Clockwise13CounterClockwise24, new(1, 1), new(6, 1));
        AssertMoves(RotationModes.UpDown4, new(2, 1), new(2, 5));

        void AssertMoves(RotationModes mode, Int2 from, Int2 to)
        {
            // The piece is looked up just before the turn, because the earlier rotations have
            // already mixed the board.
            var piece = layer.GetPiece(from.U, from.V)!;
            layer.DoRotation(mode);
            Assert.Equal((mode, to), (mode, new Int2(piece.U, piece.V)));
        }
    }

    static void FallingFish(LevelInfo level) => level.Pieces = [new() { Piece = "Piece_Fish" }];
}
