using Halvex;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests.Results;

public class StoryTests : PlayedGameTest
{
    /// <summary>
    /// A good player can clear the first two series with the rewards of their levels. Only missing vitality is added, to save time. The
    /// later series require pets that have grown.
    /// </summary>
    [Fact]
    public void TheFirstTwoSeriesCanBeCleared()
    {
        LogIn();
        foreach (var level in DataStorage.GetCollection("MainLevel")!.DataIds.OfType<string>().TakeWhile(static level => level != "Level_3_01"))
            for (var game = 1; !Client.IsLevelCleared(level); game++)
            {
                // Boards are random, and nobody levels up the pets. The last level is lost about every second time.
                Assert.True(game <= 30, $"{level} is too hard.");
                if (Client.Data!.Vitality < Client.GetBattleVitiality())
                    Change(player => player.Earn(CurrencyTypes.Vitality, 100));
                Begin(() => Rexes.StartLevel.Invoke(level));
                var cook = new ThinkingPlayer(this, PlayStyle.Skilled, game);
                while (RunUntil(() => IsOver || Board.CanUserMove(), seconds: 60) && !IsOver) cook.PlayStep();
                GoHome();
                AssertSameData();
            }
        Assert.True(Client.IsLevelCleared("Level_2_06"));
    }
}
