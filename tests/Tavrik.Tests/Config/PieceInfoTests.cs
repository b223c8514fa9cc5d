/*
 * Checks what the loaded piece tables answer: the neighbours in a family of stacked pieces, the
 * stone for a thickness, and the drawing for a resource name. The first two read the global tables
 * that the constructor loads. The last builds a piece by hand and gives the theatre an index of
 * just two pictures.
 */
using Stage;
using Stage.Hosting;
using Tavrik.Data;

namespace Tavrik.Tests.Config;

public class PieceInfoTests
{
    public PieceInfoTests() => Content.LoadBoard();

    [Theory]
    [InlineData("Stone1", null, "Stone2", "Stone1")]
    [InlineData("Stone2", "Stone1", "Stone3", "Stone1")]
    [InlineData("Stone3", "Stone2", null, "Stone1")]
    [InlineData("EggClosed", "EggOpened", null, "EggClosed")]
    [InlineData("Corn", null, null, "Corn")]
    public void AFamilyStepsFromThickToThin(string name, string? thinner, string? thicker, string primary)
    {
        var piece = PieceInfoManager.Global.GetInfo(Key(name), true)!;

        Assert.Equal((Key(thinner), Key(thicker), Key(primary)), (piece.NextStackPiece, piece.PrevStackPiece, piece.PrimaryStackPiece));
    }

    /// <summary>
    /// A thickness outside the range is moved to its nearer end, so -5 gives the thinnest stone and
    /// 99 the thickest.
    /// </summary>
    [Theory]
    [InlineData(-5, "Stone1")]
    [InlineData(2, "Stone2")]
    [InlineData(99, "Stone3")]
    public void TheNearestThicknessIsTaken(int stack, string name) => Assert.Equal(Key(name), GameConfigInfo.Default.GetStoneKey(stack));

    [Theory]
    [InlineData("Corn", "Pieces/Corn")]
    [InlineData("../../secret", "Pieces/Piece_Miss")]
    [InlineData("", "Pieces/Piece_Miss")]
    public void AShapeShowsItsDrawingOrThatItIsMissing(string resource, string drawing)
    {
        var pictures = new PictureIndex();
        foreach (var key in new[] { "Pieces/Corn", "Pieces/Piece_Miss" }) pictures.Add(new Picture(key, new(50, 50)));
        // The shape isn't handed the pictures, so the theatre that offers them has to exist before
        // the shape is created.
        _ = new Theatre(new HostServices { Pictures = pictures });

        var shape = new PieceInfo { Key = "Piece_X", ResourceKey = resource }.CreatePieceShape();

        Assert.Equal(drawing, shape.FindBelow<Sprite>()?.Picture?.Key);
    }

    static string? Key(string? name) => name == null ? null : "Piece_" + name;
}
