/*
 * Pins down what searches on the main layer return, in which order, and how many random numbers
 * they use. Draws are counted by comparison: a generator with the same seed makes a known number
 * of draws in AfterDraws, and both must then give the same next number. The later tests cover
 * connected pieces, borders, shuffling, placing pieces and reading a map. Pieces are compared by
 * their words in the drawings, which Words.Of returns.
 */
using Halvex;
using Tavrik.Data;
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

/// <summary>Tests the order of searches and the number of their random draws, because recorded games depend on both.</summary>
public class SearchTests
{
    static BoardLayer Main => TextBoard.Model.LayerMain;

    /// <summary>
    /// The draws follow from the candidates and not from the places. For 3 places, the first
    /// condition has 2 candidates and the second has 4, which makes 6 draws although one of the 4
    /// is taken. For 9 places, the 6 of the third condition are added, which makes 12.
    /// </summary>
    [Theory]
    [InlineData(0, "", 0)]
    [InlineData(2, "ab", 2)]
    // The second condition only fills the places that the first one has left.
    [InlineData(3, "ab?", 6)]
    [InlineData(9, "ab????gggggg", 12)]
    public void AFilterDrawsOnceForEachCandidateItReaches(int count, string expected, int draws)
    {
        var random = new SeededRandom(5);
        var found = LayerdFilter.Filter<char>(static condition => "abcdefgggggg".Where(letter => condition(letter)), random, count,
            static letter => letter < 'c', static letter => letter is > 'b' and < 'g', static letter => letter == 'g').ToArray();

        Assert.Equal(Math.Min(count, 12), found.Length);
        // Zip ends with the shorter sequence, so for 9 places only three of the last six letters
        // are compared.
        Assert.All(found.Zip(expected), static pair =>
            Assert.True(pair.Second == '?' ? pair.First is > 'b' and < 'g' : pair.First is 'a' or 'b' or 'g'));
        Assert.Equal(AfterDraws(draws), random.NextInt());
    }

    /// <summary>
    /// Gives the number that follows after so many draws from seed 5. Callers must use the same
    /// seed, or the comparison means nothing.
    /// </summary>
    static int AfterDraws(int count)
    {
        var random = new SeededRandom(5);
        for (; count > 0; count--) random.Range(0, 2);
        return random.NextInt();
    }

    [Fact]
    public void SearchesGoColumnByColumn()
    {
        _ = new TextBoard("""
            T C
            P .
            """);
        Assert.Equal(["T", "P", "C"], Main.FindPieces().Select(Words.Of));
        Assert.Equal([new(1, 1)], Main.FindEmptyPositions());
        // Neighbours have an order of their own: the one on the right comes before the one below.
        Assert.Equal(["C", "P"], Main.GetNeignbors(0, 0).Select(Words.Of));
    }

    [Fact]
    public void APickAmongNoneTakesNoDraw()
    {
        _ = new TextBoard("T C P");
        // The seed is set after the board has been built, so that draws made while building don't
        // count.
        TextBoard.Model.Random.Seed = 5;
        Assert.Null(Main.GetRandomPiece(static piece => piece.IsRainbow));
        Assert.NotNull(Main.GetRandomPiece(static piece => piece.IsFood));
        Assert.Equal(AfterDraws(1), TextBoard.Model.Random.NextInt());
    }

    [Fact]
    public void ConnectedPiecesTouchWithTheirSides()
    {
        _ = new TextBoard("""
            # ## T
            T C  ##
            """);
        // The stones connect although their thickness differs. The one at the lower right touches
        // the upper one only at a corner and is left out.
        Assert.Equal(["#", "##"], Main.FindConnectedPieces(0, 0).Select(Words.Of));
    }

    [Fact]
    public void TwoCellsHaveSixBorders()
    {
        _ = new TextBoard("T T C");
        // Two cells have eight sides. The side they share would count once for each, and without
        // those two, six remain.
        Assert.Equal(
            [
                new(0, 0, DirectionType.Dir_Left), new(0, 0, DirectionType.Dir_Up), new(0, 0, DirectionType.Dir_Down),
                new(1, 0, DirectionType.Dir_Right), new(1, 0, DirectionType.Dir_Up), new(1, 0, DirectionType.Dir_Down),
            ],
            Main.FindBorders("Piece_Tomato"));
    }

    [Fact]
    public void AShuffleLeavesObstaclesWhereTheyAre()
    {
        _ = new TextBoard("""
            T T C #
            . T C P
            """);
        var foods = Main.FindPieces(static piece => piece.IsFood).ToHashSet();
        Main.Shuffle(Stage.Ease.Linear, 0.1f, 0, true);
        // The sets hold the pieces themselves, so a shuffle must move the same foods and not
        // create new ones.
        Assert.Equal(foods, Main.FindPieces(static piece => piece.IsFood).ToHashSet());
        Assert.Equal(("#", "."), (Words.Of(Main.GetPiece(3, 0)), Words.Of(Main.GetPiece(0, 1))));
        Assert.False(Main.CalculateMatches().HasPop);
    }

    [Fact]
    public void AFailingActionDoesntBlockTheNextOne()
    {
        _ = new TextBoard("T C");
        Assert.Throws<FormatException>(() => Main.DoPiecesAction(static _ => throw new FormatException()));
        // The search after the exception must still see both pieces.
        Assert.Equal(2, Main.FindPiecesToArray().Length);
    }

    [Fact]
    public void APieceLiesOnlyOnItsOwnLayer()
    {
        var board = new TextBoard("T C");
        var error = Assert.Throws<InvalidOperationException>(() => TextBoard.Model.LayerDown.SetPiece(0, 0, Main.GetPiece(1, 0)));
        Assert.Equal("Piece_Corn belongs to another layer than Down.", error.Message);

        // Placing a piece that already lies on this layer moves it: its old cell becomes empty,
        // and the tomato in the new cell is replaced.
        Main.SetPiece(0, 0, Main.GetPiece(1, 0));
        board.ShouldBe("C .");
    }

    [Fact]
    public void AMapNamesThePiecesOfALayer()
    {
        var board = new TextBoard(". . . .");
        // Three names for four cells change nothing at all. With four, E leaves its cell empty,
        // and so does num1, because upper and lower case matter.
        Main.FillMapCode("E,Num1,Stone1", false, false);
        board.ShouldBe(". . . .");
        Main.FillMapCode("E,Num1,Stone1,num1", false, false);
        board.ShouldBe(". T # .");
    }
}
