using Tavrik;
using Tavrik.Data;
using Tavrik.Simulation;
using Tavrik.Tests;

/// <summary>Prints checksums of random games. Compare them before and after a change that shouldn't affect the rules.</summary>
static class Checksums
{
    public static void Print(int games)
    {
        var game = Content.Game;
        string[] levels = [.. LevelInfoManager.Global.ToArray().Select(static level => level.Key).Order(StringComparer.Ordinal)];
        for (var seed = 0; seed < games; seed++)
        {
            var level = levels[seed % levels.Length];
            game.Start(TrialGame.Create(level).CreateSetup(seed));
            // The moves that the game suggests for the stick are chosen at random.
            game.Board.SetStickHintEnabled(false);
            var player = new RandomPlayer(game, seed);
            while (game.EndReason == null)
            {
                player.Act();
                game.Theatre.Step();
            }
            game.Theatre.Run(5);
            Console.WriteLine(
                $"{level} {seed} {game.EndReason} {game.Board.GetChecksum()} {game.Board.TotalScore} {game.Board.Random.NextInt()}");
        }
    }
}
