/*
 * Has a neighbour win a level on the server, then lets the player open that level's start window
 * and watch the win as a replay. The neighbour's result is kept, because the replay on the
 * player's board has to end with the same outcome and score.
 */
using Halvex.Vuz.Mapping;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Results;

namespace Tavrik.Tests.Battles;

public class WatchedWinTests : PlayedGameTest
{
    /// <summary>The script of this level changes the board, so it has to run in the replay as well.</summary>
    [Fact]
    public void ThePlayerWatchesHowANeighbourHasWonTheSameLevel()
    {
        const string Level = "Level_1_02";
        LogIn();
        Change(static player =>
        {
            player.ClearLevel("Level_1_01", star: 1, score: 1);
            player.OpenNextLevel();
        });
        Begin(() => Start(GameModeEnum.Level, Level));
        Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
        Until(() => IsLoggedIn);

        var game = Servers.NeighbourBattles.Next!;
        // Seeds 1, 2, 3 and so on are played until one gives a win, so its score isn't known
        // beforehand and has to be taken from win.
        var (win, seed) = (new FinishLevelInfo(), 0);
        while (!win.IsWon) win = PlayNeighbour(game, ++seed);
        Servers.NeighbourBattles.Finish(game, win);
        Ask(static () => TavrikClientGlobal.Sender.SendHeartBeat(new()));

        var window = VuzMapper.Global.Get<GameBeginWindowComponent>()!;
        window.SetupWindow(Level);
        window.PopUp();
        Press("GameBegin_Watch");
        Until(() => IsAtBoard && CanPress("OkDialog_Ok"));
        // A win alone isn't enough: the score must be the neighbour's own, and BreakMessage must
        // be null, so nothing broke the replay off.
        Assert.Equal((GameResults.Win, win.Score, null), (Board.GameResult, (int)Board.SecuredScore, Board.Replayer!.BreakMessage));
    }
}
