using Halvex;
using Tavrik.Game;
using Tavrik.Game.PieceActions;
using Tavrik.Model;

namespace Tavrik.Tests.Boards;

public class PieceFinderTests
{
    const int Seed = 7;

    [Theory]
    // Pieces that are made to be replaced come first: garbage, then ice, then stones.
    [InlineData("T # I G", 3, null, "G I #", 3)]
    // Foods of the hinted kind come next, and then all other foods. Pieces that are special already are never replaced.
    [InlineData("T T+ R C", 1, "Piece_Corn", "C", 1)]
    [InlineData("T T+ R .", 1, "Piece_Corn", "T", 1)]
    // If a group contains enough pieces, there are no draws for the next group.
    [InlineData("G G T C", 2, null, "G G", 2)]
    [InlineData("G G T T", 3, null, "G G T", 4)]
    [InlineData("T C P S", 0, null, "", 0)]
    public void SpecialPiecesTakeThePlaceOfWhatIsReadiest(string picture, int count, string? hint, string expected, int draws)
    {
        _ = new TextBoard(picture);
        var random = new SeededRandom(Seed);
        Assert.Equal(expected, Name(TextBoard.Model.FindPiecesToReplaceEnergy(random, count, AreaModes.All, hint)));
        AssertDraws(draws, random);
    }

    [Fact]
    public void RanksOfConditionsDrawForTheirInnerSearchAndForItsResult()
    {
        _ = new TextBoard("T T G");
        var random = new SeededRandom(Seed);
        var found = TextBoard.Model.FindPiecesToReplaceEnergy(random, 2, AreaModes.All, null,
            static piece => piece.IsGarbage, static piece => piece.IsFood);
        Assert.Equal("G T", Name(found));
        // Each of the three pieces needs two draws: one for the search in its group, and one for the result.
        AssertDraws(6, random);
    }

    [Fact]
    public void LocksGoToFreeTargetsThenToThinlyLockedOnes_FromTheBottom()
    {
        _ = new TextBoard("""
            W T .
            T W W
            W T T
            """, above: """
            . . .
            . L LL
            . . .
            """);
        var random = new SeededRandom(Seed);
        Int2[] expected = [new(0, 2), new(0, 0), new(0, 2), new(1, 1), new(0, 0)];
        Assert.Equal(expected, TextBoard.Model.FindTargetPositionsForLock(random, 2));
        AssertDraws(5, random);
    }

    [Fact]
    public void GrowingTheAreaStartsBesideIt()
    {
        _ = new TextBoard("""
            T C T
            C T C
            T C T
            """, area: """
            . . .
            . . .
            a . .
            """);
        Assert.Equal([new(1, 2), new(0, 1)], TextBoard.Model.FindToExpandArea(new(Seed), 5));
    }

    [Fact]
    public void FoodsOfTheStickStrikeTheirOwnKindBesideSomethingWorthHitting()
    {
        new TextBoard("""
            T C T T
            # # P C
            """).Skewer("T C");
        Assert.Equal([new(0, 0), new(1, 0)], TextBoard.Model.FindStickFoodAttackPositions(new(Seed), false, 2));
    }

    static string Name(IEnumerable<QuorlPiece> pieces) => string.Join(' ', pieces.Select(Words.Of));

    static void AssertDraws(int count, SeededRandom random)
    {
        var expected = new SeededRandom(Seed);
        for (var i = 0; i < count; i++) expected.NextInt();
        Assert.Equal(expected.NextInt(), random.NextInt());
    }
}
