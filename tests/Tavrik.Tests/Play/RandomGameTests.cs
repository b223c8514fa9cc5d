namespace Tavrik.Tests.Play;

public class RandomGameTests
{
    /// <summary>The number of games. To test more of them, run <c>GAMES=2000 ./test RandomGame</c>.</summary>
    static readonly int _games = int.Parse(System.Environment.GetEnvironmentVariable("GAMES") ?? "100");

    /// <summary>
    /// Plays random games on all levels. Each must end without an error and leave nothing behind, and its replay must
    /// be the same game, even with another number of steps per frame.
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
            // The games have changed the pets, so the content is loaded again.
            Content.LoadWorld();
        }
        Assert.True(marathon.Complaints.Count == 0, string.Join("\n\n", marathon.Complaints));
        Assert.True(marathon.Casts > _games / 10 && marathon.DefenderCasts > _games / 10);
        Assert.InRange(marathon.Wins, _games / 10, _games * 9 / 10);
    }
}
