using Stage;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;
using Tavrik.SubSystems;

namespace Tavrik.Tests.Results;

/// <summary>The base of tests that play games on the board, from the main screen and back.</summary>
public abstract class PlayedGameTest() : GameTest(new() { Developer = true }), IPlayedGame
{
    // Whatever may wait for the player on his way home.
    protected static readonly string[] WaysOn =
    [
        "Reconnect_Relogin", "CommonDialog_Ok", "SimpleLogin_Login", "YesNoDialog_Yes", "OkDialog_Ok",
        "Levelup_Next", "ChestGet_Next", "Win_Ok", "Lose_Back",
    ];

    public QuorlBoard Board => Theatre.Find<BoardComponent>()!.BoardMain;
    public bool IsOver => !IsAtBoard || Board.GameResult != GameResults.None;
    Theatre IPlayedGame.Theatre => Theatre;

    protected bool IsAtBoard => Theatre.Scenes.Current == AppSubSystem.GameScene;

    public bool RunUntil(Func<bool> condition, double seconds)
    {
        for (var steps = (int)(seconds * 60); steps > 0 && !condition(); steps--) Theatre.Step();
        return condition();
    }

    /// <summary>Starts a game and waits until the player can move.</summary>
    protected void Begin(Action start)
    {
        start();
        Until(() =>
        {
            // There may be no place for another hotpot.
            if (!IsAtBoard && CanPress("YesNoDialog_Yes")) Press("YesNoDialog_Yes");
            return IsAtBoard && Theatre.Find<BoardComponent>() != null && Board.CanUserMove();
        });
    }

    /// <summary>To be called by <see cref="Begin"/>. The level counts only in the main line.</summary>
    protected void Start(GameModeEnum mode, string level = "Level_1_01")
    {
        switch (mode)
        {
            case GameModeEnum.SoloAdventure:
                Change(static player => player.RefreshSoloAdventures());
                var index = Client.Data!.SoloAdventureItems.FindIndex(static item => item != null);
                LevelStarter.StartSoloAdventure(index, Client.Data.SoloAdventureItems[index]);
                break;
            case GameModeEnum.BlackIronActivity: LevelStarter.StartBlackIronActivity(); break;
            default: Rexes.StartLevel.Invoke(level); break;
        }
    }

    /// <summary>Presses whatever leads on until the player is on the main screen, and connected; tells what he has pressed.</summary>
    protected List<string> GoHome()
    {
        var pressed = new List<string>();
        Until(() =>
        {
            if (WaysOn.FirstOrDefault(CanPress) is { } way)
            {
                Press(way);
                pressed.Add(way);
            }
            if (TavrikClientGlobal.GameClient!.IsConnected) return IsLoggedIn;
            // A lost connection comes back after a while. At the gate a login would be given up before its answer comes.
            if (Theatre.Scenes.Current != AppSubSystem.BeginScene) Pass(TimeSpan.FromSeconds(1));
            return false;
        });
        return pressed;
    }
}
