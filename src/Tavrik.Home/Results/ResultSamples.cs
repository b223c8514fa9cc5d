/*
 * Brings trial games to their end to show what follows on the screen. Show sets up the game from
 * CreateSetup, creates its scene and shortly afterwards passes the board to End, where each sample
 * causes its own ending. The win and the lost level go through the window handler and the board,
 * while the other two call their window directly.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>The end of a trial game, in front of its board.</summary>
abstract class ResultSample : ScreenSample
{
    protected const int Score = 24_600;

    public sealed override void Show()
    {
        GamePlays.SetupLevel(CreateSetup());
        var board = Make<BattleScene>().Board;
        new SceneObject("Door").Add(new DoorComponent { IsOpen = true });
        board.After(0.2f, () => End(board.BoardMain));
    }

    /// <summary>
    /// The target is 24,599, one point below Score, so a game that is given Score reaches it.
    /// </summary>
    protected virtual QuorlGameSetup CreateSetup() => (TrialGame.Create("Level_1_05") with { TargetScore = Score - 1 }).CreateSetup(1);
    protected abstract void End(QuorlBoard board);

    /// <summary>
    /// The window manager and the window must already exist, so call this from End and not from
    /// CreateSetup.
    /// </summary>
    protected static T Find<T>() where T : PopUpWindowComponent =>
        VuzMapper.Global.Get<WindowManagerComponent>()!.GetWindowComponent<T>()!;
}

sealed class WinSample : ResultSample
{
    public override string Name => "window-win";

    protected override QuorlGameSetup CreateSetup() => new NumberedLevel();

    protected override void End(QuorlBoard board)
    {
        // Score and goals are completed before the win is handled, because the report of the win
        // reads them from the board. The cast needs a level whose goal is to pop pieces.
        board.AddScore(Score);
        foreach (var goal in ((LevelGoalPopPieceComponent)board.LevelGoal!).Goals) goal.SetRestCount(0, true);
        VuzMapper.Global.Handle(WinVo.Empty);
    }

    sealed class NumberedLevel() : GameSetupDebug(new()
    {
        DebugLevel = "Level_1_05", StepLimit = 12, TargetScore = Score - 1,
        MyPetEnabled = true, MyPet1 = "Pet_Rabbit", MyPet2 = "Pet_Duck", MyPet3 = "Pet_Pig",
    })
    {
        public override int LevelNumber => 5;
    }
}

/// <summary>A lost level, which ends on the board.</summary>
sealed class LoseSample : ResultSample
{
    public override string Name => "board-lost";
    /// <summary>
    /// The loss comes 5 s after End, so the running board can be seen first.
    /// </summary>
    protected override void End(QuorlBoard board) => board.BoardView.After(5, board.DebugLose);
}

/// <summary>A lost battle. It isn't reported to the server.</summary>
sealed class LoseBattleSample : ResultSample
{
    public override string Name => "window-lose";

    protected override QuorlGameSetup CreateSetup()
    {
        // Otherwise, the time of the battle would be up and the board would lose it again.
        DataCache.Data!.PlayingEndTime = LocalTime.UtcNow.AddMinutes(3);
        return new GameSetupChallenge(new()
        {
            Level = "Level_B_01", PlayerId = 102, PlayerName = "Dabble", Seed = 1, Score = 1000, TowerCount = 6,
        });
    }

    /// <summary>
    /// Skipping Ask means that the board isn't ended and no settlement is created, so no request is
    /// sent.
    /// </summary>
    protected override void End(QuorlBoard board) => Find<LoseWindowComponent>().ShowReason();
}

sealed class StopSample : ResultSample
{
    public override string Name => "window-stop";
    protected override void End(QuorlBoard board) => Find<StopWindowComponent>().SettingWindowShow();
}
