/*
 * Checks how a level picks a random piece from its weighted library: which piece comes out, and
 * how many random numbers the pick uses up. The tests write a library as text such as "Corn:100
 * Fish:300" and turn it into a level with one entry per word. To count draws, they compare the
 * next number of the used generator with that of a fresh one that has been advanced by hand. The
 * board tables must be loaded before a pick, which the constructor sees to.
 */
using Halvex;
using Tavrik.Data;

namespace Tavrik.Tests.Config;

public class LevelLibraryTests
{
    public LevelLibraryTests() => Content.LoadBoard();

    // Tests the number of random draws that a pick needs, because the rest of a game depends on it.
    [Theory]
    [InlineData("", null, 0)]
    [InlineData("Corn:100", "Corn", 1)]
    [InlineData("Corn:0", "Corn", 1)]
    [InlineData("Corn:0 Fish:0 Shrimp:0", "Shrimp", 3)]
    [InlineData("Corn:0 Fish:100 Shrimp:0", "Fish", 2)]
    public void APickDrawsAsOftenAsItsPlaceSays(string library, string? picked, int draws)
    {
        var random = new SeededRandom(7);

        Assert.Equal(Key(picked), Level(library).GetRandomPieceTypeId(SpawnLibraryType.Default, random));
        AssertDrawn(draws, random);
    }

    /// <summary>
    /// With a limit of 4 attempts, a library that holds only an unwanted piece costs 4 draws and
    /// gives null. An empty library gives null without a draw.
    /// </summary>
    [Theory]
    [InlineData("Stone1:100", true, null, null, 4)]
    [InlineData("Corn:100", true, "Corn", null, 4)]
    [InlineData("Corn:100", false, "Corn", null, 4)]
    [InlineData("Corn:100", true, "Fish", "Corn", 1)]
    [InlineData("", true, null, null, 0)]
    public void AnUnwantedPickIsThrownAway(string library, bool mustFood, string? except, string? picked, int draws)
    {
        var random = new SeededRandom(7);

        Assert.Equal(Key(picked), Level(library).GetRandomPieceTypeId(SpawnLibraryType.Default, random, mustFood, Key(except), 4));
        AssertDrawn(draws, random);
    }

    [Fact]
    public void WeightsAreKept()
    {
        var random = new SeededRandom(7);
        var level = Level("Corn:100 Fish:300");

        // Corn has 100 of 400 parts, so about 1000 of 4000 picks should be corn. The fixed seed
        // makes the count the same on each run.
        var corn = Enumerable.Range(0, 4000).Count(_ => level.GetRandomPieceTypeId(SpawnLibraryType.Default, random) == "Piece_Corn");

        Assert.InRange(corn, 900, 1100);
    }

    static LevelInfo Level(string library) => new()
    {
        Pieces = [.. from entry in library.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                     let parts = entry.Split(':')
                     select new PieceSetup { Piece = "Piece_" + parts[0], Rate = int.Parse(parts[1]) }],
    };

    static string? Key(string? name) => name == null ? null : "Piece_" + name;

    static void AssertDrawn(int draws, SeededRandom random)
    {
        // The seed must be the one that the tests use, or the two sequences would differ from the
        // start.
        var fresh = new SeededRandom(7);
        for (var i = 0; i < draws; i++) fresh.NextInt();
        Assert.Equal(fresh.NextInt(), random.NextInt());
    }
}
