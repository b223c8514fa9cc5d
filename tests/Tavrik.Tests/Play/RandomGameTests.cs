using System.Globalization;

namespace Tavrik.Tests.Play;

public class RandomGameTests
{
    /// <summary>How many: <c>GAMES=2000 ./test RandomGame</c> tries more.</summary>
    static readonly int _games = int.Parse(System.Environment.GetEnvironmentVariable("GAMES") ?? "100", CultureInfo.InvariantCulture);

    /// <summary>
    /// Games of random play over all levels: each ends, nothing throws, nothing stays behind, and its record plays the same game again,
    /// also with another number of steps a frame.
    /// </summary>
    [Fact]
    public void EveryGameEndsAndCanBeRepeated()
    {
        var marathon = new RandomGames();
        try
        {
            for (var seed = 0; seed < _games; seed++) marathon.Play(seed);
        }
        finally
        {
            // The games have changed the pets.
            Content.LoadWorld();
        }
        Assert.True(marathon.Complaints.Count == 0, string.Join("\n\n", marathon.Complaints));
        Assert.True(marathon.Casts > _games / 10 && marathon.DefenderCasts > _games / 10);
        Assert.InRange(marathon.Wins, _games / 10, _games * 9 / 10);
    }
}
