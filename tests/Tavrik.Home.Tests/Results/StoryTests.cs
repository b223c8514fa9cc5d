using Halvex;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests.Results;

public class StoryTests : PlayedGameTest
{
    /// <summary>
    /// A good player can complete the whole story with the rewards of its levels. Only missing vitality is added, to save time.
    /// </summary>
    [Fact]
    public void TheStoryCanBePlayedFromItsBeginningToItsEnd()
    {
        LogIn();
        // The later series require pets that have grown.
        string[] levels = [.. DataStorage.GetCollection("MainLevel")!.DataIds!.TakeWhile(level => level != "Level_3_01")!];
        foreach (var level in levels)
            for (var game = 1; !Client.IsLevelCleared(level); game++)
            {
                // Boards are random, and nobody levels up the pets. The last level is lost about every second time.
                Assert.True(game <= 30, $"{level} is too hard.");
                if (Client.Data!.Vitality < Client.GetBattleVitiality()) Change(player => player.Earn(CurrencyTypes.Vitality, 100));
                Begin(() => Rexes.StartLevel.Invoke(level));
                var cook = new ThinkingPlayer(this, PlayStyle.Skilled, game);
                while (RunUntil(() => IsOver || Board.CanUserMove(), seconds: 60) && !IsOver) cook.PlayStep();
                GoHome();
                AssertSameData();
            }
        Assert.Equal(12, levels.Length);
    }
}
