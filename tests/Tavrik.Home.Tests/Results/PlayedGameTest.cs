using Stage;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;
using Tavrik.SubSystems;

namespace Tavrik.Tests.Results;

/// <summary>The base class of tests that play games on the board.</summary>
public abstract class PlayedGameTest() : GameTest(new() { Developer = true }), IPlayedGame
{
    // All buttons that can lead the player on after a game.
    protected static readonly string[] WaysOn =
    [
        "Reconnect_Relogin", "CommonDialog_Ok", "SimpleLogin_Login", "YesNoDialog_Yes", "OkDialog_Ok",
        "Levelup_Next", "ChestGet_Next", "Win_Ok", "Lose_Back", "Assessment_Exit",
    ];

    /// <summary>All game modes, as arguments of a test.</summary>
    public static IEnumerable<object[]> Modes =>
        from mode in Enum.GetValues<GameModeEnum>()
        where mode != GameModeEnum.None
        select new object[] { mode };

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
            // The game asks this if there is no free slot for another hotpot.
            if (!IsAtBoard && CanPress("YesNoDialog_Yes")) Press("YesNoDialog_Yes");
            if (CanPress("Assessment_Start")) Press("Assessment_Start");
            return IsAtBoard && Theatre.Find<BoardComponent>() != null && Board.CanUserMove();
        });
    }

    /// <summary>Starts a game of any mode. Call this within <see cref="Begin"/>. The level is only used in the main line.</summary>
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
            case GameModeEnum.ChallengeBattle:
                Change(static player => player.UnlockGameSystem(GameSystemEnum.ChallengeMode));
                Rexes.RequestStartChallenge.Invoke();
                break;
            case GameModeEnum.ResourceIsland:
                Change(static player =>
                {
                    player.UnlockGameSystem(GameSystemEnum.ResourceIsland);
                    player.RefreshIslands();
                });
                LevelStarter.OpenAssessment(Client.GetResourceIsland(0)!);
                break;
            case GameModeEnum.GuildAdventure:
                Ask(static () => TavrikClientGlobal.Sender.SendCreateGuild(new() { Name = "The Ladles", FlagKey = "Cat" }));
                Ask(static () => TavrikClientGlobal.Sender.SendStartGuildAdventure(new()));
                LevelStarter.OpenAssessment(Client.Guild!.GuildAdventure);
                break;
            default: Rexes.StartLevel.Invoke(level); break;
        }
    }

    /// <summary>Plays a neighbour's game here instead of in another process, and returns to the main screen.</summary>
    /// <param name="givesUp">Whether the neighbour gives up after a single step.</param>
    protected FinishLevelInfo PlayNeighbour(BattleNotifyItem battle, int seed, bool givesUp = false)
    {
        Begin(() =>
        {
            GamePlays.SetupTrial(new GameSetupNeighbour(battle, seed));
            Rexes.CloseDoorToGameScene.Invoke();
        });
        var cook = new ThinkingPlayer(this, PlayStyle.Skilled, seed);
        if (givesUp) Board.FinishStep();
        else
        {
            while (RunUntil(() => IsOver || Board.CanUserMove(), seconds: 60) && !IsOver) cook.PlayStep();
            Until(() => Board.ActionState is BoardActionStates.Win_Final or BoardActionStates.Lose_Final);
        }
        Theatre.Step(2);
        var result = NeighbourGame.Report(Board);
        Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
        Until(() => IsLoggedIn);
        return result;
    }

    /// <summary>
    /// Presses every button that leads on until the player is on the main screen and connected. Returns the ids of these buttons.
    /// </summary>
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
            // After a lost connection, the client waits before it reconnects. In the first scene, the clock must not
            // move, or the login would time out.
            if (Theatre.Scenes.Current != AppSubSystem.BeginScene) AdvanceClock(TimeSpan.FromSeconds(1));
            return false;
        });
        return pressed;
    }
}
