/*
 * Plays games in a headless game and disturbs them with restarts, departures, a failing setup,
 * late replies and steps outside the board. Simulated time passes only while a test runs the
 * theatre, so each disturbance comes at a chosen moment. Replies to the game's questions are kept
 * as callbacks, which the tests call late, twice or after a restart. The small setups at the end
 * share OneStep and override just what their test needs.
 */
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;
using Stage.Hosting;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.Play;

/// <summary>Tests whole games, and everything that can interrupt them.</summary>
public class GameTests
{
    readonly HeadlessGame _game = Content.Game;

    QuorlBoard Board => _game.Board;

    [Fact]
    public void ARestartedGameIsTheSameGame()
    {
        _game.Start(TrialGame.Create("Level_1_03").CreateSetup(7));
        var first = Begin();
        PlayFor(seconds: 40);
        // If the 40 seconds had changed nothing, the comparison after the restart would prove
        // nothing.
        Assert.NotEqual(first, State());
        Board.Restart();
        Assert.Equal(first, Begin());

        (ulong, float, int, int) Begin()
        {
            Assert.True(_game.RunUntil(() => Board.CanUserMove()));
            return State();
        }

        (ulong, float, int, int) State() => (Board.GetChecksum(), Board.TotalScore, Board.LastRandomValue, Board.StepRest);
    }

    [Fact]
    public void NothingPopsBeforeTheFirstStep() =>
        Assert.All(LevelInfoManager.Global.ToArray().Select(static level => level.Key), level =>
        {
            for (var seed = 0; seed < 10; seed++)
            {
                _game.Start(TrialGame.Create(level).CreateSetup(seed));
                Assert.True(_game.RunUntil(() => Board.CanUserMove()));
                // The seed stands on both sides so that a failure shows it.
                Assert.Equal((seed, 0), (seed, Board.StatsLevel.BoardPopTimes));
            }
        });

    [Fact]
    public void TheBoardCanBeLeftAtAnyMoment()
    {
        // The first game is played just to be left, so that listeners which stay after any first
        // game are part of the count.
        _game.Start(TrialGame.Create("Level_2_06").CreateSetup(1));
        _game.Leave();
        var listeners = CountListeners(VuzTree.Global.RootNode);
        for (var seed = 0; seed < 40; seed++)
        {
            _game.Start(TrialGame.Create("Level_2_06").CreateSetup(seed));
            // Each round leaves a little later: seed 0 at once, seed 1 after 46 steps, seed 39
            // after about 30 seconds.
            PlayFor(seconds: seed * 0.77);
            _game.Leave();
            // Gives delayed actions of the abandoned board the time to show up as errors.
            _game.Theatre.Run(5);
            Assert.Empty(_game.Errors);
            Assert.Equal(listeners, CountListeners(VuzTree.Global.RootNode));
        }
    }

    [Fact]
    public void AGameThatCannotGoOnOffersTheWayBack()
    {
        _game.Start(new BrokenSetup());
        Assert.True(_game.RunUntil(() => _game.EndReason != null));
        Assert.Equal(ClientText.Game_Notice_Halted, _game.EndReason);
        Assert.Single(_game.Errors);
        Assert.False(Board.CanUserMove());
    }

    [Fact]
    public void AFullSkewerWaitsAndCanBeUndone()
    {
        _game.Start(TrialGame.Create("Level_1_05").CreateSetup(11));
        _game.RunUntil(() => Board.CanUserMove());
        var before = Board.GetChecksum();
        var corn = _game.View.GetPiecePositionCenter(1, 0, true);
        _game.Theatre.ClickAt(new(corn.X, corn.Y));
        _game.Theatre.Run(5);
        // The click has filled the stick, but even five seconds later no step is used up. This is
        // what leaves time for the undo.
        Assert.Equal((true, 0), (Board.StickMain.IsFull, Board.StepUsed));
        Board.PerformUndo();
        _game.Theatre.Run(2);
        Assert.Equal((0, before), (Board.StickMain.PieceCount, Board.GetChecksum()));
    }

    [Fact]
    public void ALostGameGoesOnOnce()
    {
        Action<bool>? answer = null;
        using var listening = Rexes.HandleAdRespawn.AddActionListener(ask => answer = ask);
        _game.Start(new RespawnSetup());
        NobodyOffersMoreSteps();
        _game.RunUntil(() => Board.CanUserMove());
        // Uses up the single step of OneStep far below the target score, which makes the game ask
        // whether it may go on.
        Board.FinishStep();
        Assert.True(_game.RunUntil(() => answer != null));
        Assert.True(_game.View.Indicator.BigNotice.Active);
        answer!(true);
        Assert.False(_game.View.Indicator.BigNotice.Active);
        Assert.Equal((5, 0, GameResults.None), (Board.StepRest, Board.StepBonus, Board.GameResult));
        // The question has been answered, so a second reply must change nothing.
        answer(false);
        Assert.True(_game.RunUntil(() => Board.CanUserMove()));
        Assert.Null(_game.EndReason);

        // A reply that arrives after a restart belongs to the previous game.
        answer = null;
        Board.Restart();
        _game.RunUntil(() => Board.CanUserMove());
        Board.FinishStep();
        _game.RunUntil(() => answer != null);
        Board.Restart();
        answer!(true);
        // One step is the limit of OneStep. If the late reply counted, there would be more.
        Assert.Equal(1, Board.StepRest);
    }

    /// <summary>
    /// Uses the same setup as the test above, but nobody listens to HandleAdRespawn, so the game
    /// must end by itself.
    /// </summary>
    [Fact]
    public void WhereNobodyOffersMoreStepsTheGameIsLost()
    {
        _game.Start(new RespawnSetup());
        NobodyOffersMoreSteps();
        _game.RunUntil(() => Board.CanUserMove());
        Board.FinishStep();
        Assert.True(_game.RunUntil(() => _game.EndReason != null, seconds: 10));
    }

    /// <summary>
    /// Destroys the lose window of the running game, so it must be called after Start.
    /// </summary>
    void NobodyOffersMoreSteps() =>
        _game.Theatre.Find<WindowManagerComponent>()!.GetWindowComponent<LoseWindowComponent>()!.Object.Destroy();

    [Fact]
    public void ABattleAsksForTimeOnceAtATimeAndEndsWhenItIsRefused()
    {
        var clock = new Clock();
        using var provided = VuzMapper.Global.Provide<IBattleClock>(clock);
        _game.Start(new BattleSetup());
        Assert.True(_game.RunUntil(() => Board.ActionState == BoardActionStates.BattleAssessment));
        Board.HandleAssessmentStart();
        _game.Theatre.Run(10);
        var cell = _game.View.GetPiecePositionCenter(3, 6, true);
        _game.Theatre.ClickAt(new(cell.X, cell.Y));
        _game.Theatre.Run(0.5);
        // The click came while the request was open, so it must not have become a step.
        Assert.Empty(Board.Record!.Info.Steps);
        var ask = Assert.Single(clock.Requests);

        // False grants more time, but this clock stays at zero, so the next request follows within
        // 1.1 seconds.
        ask(false);
        _game.Theatre.Run(1.1);
        Assert.Equal(2, clock.Requests.Count);
        Board.Restart();
        // This refusal answers a request from before the restart, so it must not end the new game.
        // The third one belongs to the current game and ends it at once.
        clock.Requests[1](true);
        Assert.Equal(GameResults.None, Board.GameResult);

        _game.RunUntil(() => Board.ActionState == BoardActionStates.BattleAssessment);
        Board.HandleAssessmentStart();
        _game.RunUntil(() => clock.Requests.Count == 3);
        clock.Requests[2](true);
        Assert.Equal(GameResults.Lose, Board.GameResult);
    }

    [Theory]
    [InlineData(ReplayActionType.Click, 200, 3, true)]
    [InlineData(ReplayActionType.StickPierce, 3, 8, true)]
    [InlineData(ReplayActionType.StickPierce, 3, 5, false)]
    // There is nothing on the stick yet.
    [InlineData(ReplayActionType.Fire, 0, 0, false)]
    public void OnlyActionsOutsideTheBoardBreakAReplay(ReplayActionType action, byte u, byte v, bool breaks)
    {
        // The record has a single step, so a break is reported for step 1. The cells (200, 3) and
        // (3, 8) lie outside the board, while (3, 5) lies inside.
        var record = new ReplayInfo { Level = "Level_1_01", Seed = 5, Steps = [new() { Action = (byte)action, U = u, V = v }] };
        _game.Start((TrialGame.Create("Level_1_01") with { Recorded = record }).CreateSetup());
        _game.Theatre.Run(10);
        var reason = ClientText.GetReplayBroken.GetTextFormat(1, action.GetText(), ClientText.ReplayBroken_Cell);
        Assert.Equal((breaks ? reason : null, breaks), (Board.Replayer!.BreakMessage, _game.EndReason == reason));
        Assert.Empty(_game.Errors);
    }

    // Otherwise, the result would depend on the player's speed, and a replay would end differently.
    [Fact]
    public void ThePlayerCannotGoOnWhileTheLastPieceFliesToTheGoal()
    {
        // Creating the TextBoard sets up the board, so the object itself is not needed. The goal
        // is two tomatoes, at 0 and 2: after the first the player can go on, after the second the
        // board is locked until the level is cleared.
        _ = new TextBoard("T C T", change: static level =>
            level.WinCondition = new LevelWinCondition_PopPiece { Pieces = [new() { Piece = "Piece_Tomato", Count = 2 }] });
        Pop(0);
        Assert.True(Board.CanUserMove());
        Pop(2);
        Assert.False(Board.CanUserMove());
        Assert.True(_game.RunUntil(() => Board.GameResult == GameResults.LevelClear, seconds: 5));

        void Pop(int u) => Board.PopPosition(u, 0, PopIntent.Normal, PopSiblingMode.None,
            PopOptions.NoEnergy | PopOptions.WholeStack | PopOptions.SkipDefend);
    }

    void PlayFor(double seconds)
    {
        var player = new RandomPlayer(_game, 1);
        // A second has 60 steps, and a fraction of a step is dropped. Zero seconds means that the
        // player never acts.
        for (var steps = (int)(seconds * 60); steps > 0; steps--)
        {
            player.Act();
            _game.Theatre.Step();
        }
    }

    /// <summary>
    /// Adds up the listeners of the node and of its whole subtree.
    /// </summary>
    static int CountListeners(VuzNode node) => node.ListenerCount + node.ChildNodes.Sum(CountListeners);

    /// <summary>
    /// Creates a new component at each call, so no two setups share one.
    /// </summary>
    static LevelTestComponent OneStep => new() { DebugLevel = "Level_1_01", StepLimit = 1, TargetScore = 1000 };

    sealed class BrokenSetup() : GameSetupDebug(OneStep)
    {
        /// <summary>
        /// Throws as soon as the property is read, which stands for any failure inside a setup.
        /// </summary>
        public override bool RequireAssessment => throw new InvalidOperationException("This set-up is broken.");
    }

    sealed class BattleSetup() : GameSetupDebug(OneStep)
    {
        public override GameModeEnum GameMode => GameModeEnum.ChallengeBattle;
        public override bool RequireAssessment => true;
        public override TimeSpan BattleTimeSpan => TimeSpan.FromMinutes(3);
        public override bool CanProlongBattleTime => true;
    }

    sealed class Clock : IBattleClock
    {
        public TimeSpan RestTime => TimeSpan.Zero;
        /// <summary>
        /// Keeps all requests, so that a test can still answer an old one after a newer one has
        /// come.
        /// </summary>
        public List<Action<bool>> Requests { get; } = [];
        public void Prolong(BattleBriefInfo brief, Action<bool> onAnswer) => Requests.Add(onAnswer);
    }

    sealed class RespawnSetup() : GameSetupDebug(OneStep)
    {
        public override bool SupportAdRespawn => true;
    }
}
