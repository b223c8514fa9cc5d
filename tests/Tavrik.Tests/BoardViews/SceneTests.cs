/*
 * Starts a level 30 times, lets a random player act for a growing number of steps, and then loads
 * an empty scene. After each round the stage, the time factor, the global mapper and the listeners
 * have to be free of the old game. All rounds share one game and theatre, so whatever a round
 * leaves behind would show up in this check or a later one.
 */
using Halvex.EngineVuz;
using Halvex.Vuz;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;
using Stage;
using Tavrik.Game;
using Tavrik.Simulation;

namespace Tavrik.Tests.BoardViews;

public class SceneTests
{
    /// <summary>Leaves a running game, a bit later each time. There is much more on the stage while somebody is watching.</summary>
    [Theory]
    [InlineData(false, "Level_1_02")]
    [InlineData(true, "Level_1_02")]
    // This level has belts that carry food.
    [InlineData(true, "Level_S_05")]
    public void ItCanBeLeftAtAnyMoment(bool isWatched, string level)
    {
        var game = Content.Game;
        var theatre = game.Theatre;
        theatre.Scenes.Add("nothing", static () => { });
        theatre.IsWatched = isWatched;
        try
        {
            int? listeners = null;
            for (var moment = 0; moment < 30; moment++)
            {
                game.Start(TrialGame.Create(level).CreateSetup(moment));
                var player = new RandomPlayer(game, moment);
                // The rounds leave after 0, 37, 74 and up to 29 * 37 = 1073 steps.
                for (var step = moment * 37; step > 0; step--)
                {
                    player.Act();
                    theatre.Step();
                }
                theatre.Scenes.Load("nothing");
                theatre.Step(3);

                Assert.Equal([], game.Errors);
                // Inactive components count as well, so a hidden leftover fails the test, too.
                Assert.Equal([typeof(EngineVuzSingleton)], theatre.FindAll<Component>(alsoInactive: true)
                    .Select(static component => component.GetType()));
                Assert.Equal((1, null), (theatre.TimeFactor, VuzMapper.Global.Get<QuorlBoard>()));
                // The first round sets the number that later rounds are compared with, so a
                // listener that stays behind shows from the second round on.
                Assert.Equal(listeners ??= CountListeners(), CountListeners());
            }
        }
        finally
        {
            theatre.IsWatched = false;
        }
    }

    static int CountListeners()
    {
        VuzPath[] paths = [Rexes.TimeScale.Path, Rexes.TutorialHoldOn.Path, Rexes.ClosePopupWindows.Path, Rexes.HandleAdRespawn.Path];
        return paths.Sum(static path => VuzTree.Global.EnsureListener(path).ListenerCount);
    }
}
