/*
 * Plays headless games against a fake server and checks what the settlement handlers send and how
 * they react to errors. The test class itself acts as the win window, the lose window and the
 * error handler, and its callbacks write to _done, while the requests collect in the server. Begin
 * brings a game to the point where the player can move. Win and Lose then let the handler of the
 * mode build and send its request, and Describe turns that into words. The sender, the mapper and
 * the events are shared by the process, so the state is reset before and after a test.
 */
using Halvex;
using Halvex.Vuz.Mapping;
using Tavrik.ClientModel;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Simulation;
using Tavrik.Tests.Services;
using TavrikScripts.GuiGeneral.GameSettlements;

namespace Tavrik.Tests.Results;

/// <summary>Tests the report that the client sends after a game of each mode, and its reaction to the reply.</summary>
public class SettlementTests : IWinWindow, ILoseWindow, IVuzHandler<ErrorResultVo>, IDisposable
{
    const string Level = "Level_1_04", BattleLevel = "Level_B_01";
    const int Score = 500;

    /// <summary>
    /// Functions, so that a setup is created only when a test starts its game. Some values return
    /// in the expected texts: index 2 as "adventure 2", the tower counts as "of 6" and "of 10", and
    /// the island's id as "island".
    /// </summary>
    static readonly Dictionary<GameModeEnum, Func<QuorlGameSetup>> _setups = new()
    {
        [GameModeEnum.Level] = static () => new GameSetupLevel(Level, LevelHeroMode.Normal, 4),
        [GameModeEnum.ChallengeBattle] = static () =>
            new GameSetupChallenge(new() { Level = BattleLevel, Seed = 4, Score = 1000, TowerCount = 6 }),
        [GameModeEnum.ResourceIsland] = static () => new GameSetupResourceIsland(new()
        {
            Id = "island", Level = BattleLevel, PlayerIdA = 1, PlayerIdB = 2, PlayerSetupA = new(), PlayerSetupB = new(), TowerCount = 6,
        }),
        [GameModeEnum.BlackIronActivity] = static () => new GameSetupBlackIronActivity(Level),
        [GameModeEnum.SoloAdventure] = static () => new GameSetupSoloAdventure(2, new() { Level = Level }),
        [GameModeEnum.GuildAdventure] = static () =>
            new GameSetupGuildAdventure(new() { Level = BattleLevel, Record = new() { TowerRest = 10 } }),
    };

    readonly FakeServer _server = new();
    readonly HeadlessGame _game;
    /// <summary>
    /// What the windows and handlers were told, in order. Joined with spaces, it is compared with
    /// texts such as "ask ask".
    /// </summary>
    readonly List<string> _done = [];

    public SettlementTests()
    {
        // Comes first, because the lines below register this instance in shared objects.
        ProcessState.Reset();
        _game = Content.Game;
        TavrikClientGlobal.DataCache.SetData(new() { Id = 1, CharacterLevel = 2, PlayingEndTime = DateTime.MaxValue });
        TavrikClientGlobal.Sender.SetRequester(_server);
        VuzMapper.Global.ProvideHandler<ErrorResultVo>(this);
        Rexes.CloseDoorToMainScene.AddActionListener(page => _done.Add($"{page}"));
    }

    public QuorlBoard Board => _game.Board;
    public bool GiveUp { get; private set; }

    // A developer's command wins a level perfectly. In battles, the command reports the real result.
    [Theory]
    [InlineData(GameModeEnum.Level, "score 500 all left", "perfect score goals towers", "score 500 all left given up")]
    [InlineData(GameModeEnum.ChallengeBattle,
        "score 500 all left 12 steps of 6", "score 500 all left 12 steps of 6", "score 500 all left 12 steps of 6 given up")]
    [InlineData(GameModeEnum.ResourceIsland,
        "island score 500 all left 12 steps of 6", "island score 500 all left 12 steps of 6",
        "island score 500 all left 12 steps of 6 given up")]
    [InlineData(GameModeEnum.BlackIronActivity, "score 500 all left", "perfect score goals towers", "")]
    [InlineData(GameModeEnum.SoloAdventure,
        "adventure 2 score 500 all left", "adventure 2 perfect score goals towers", "adventure 2 score 500 all left given up")]
    [InlineData(GameModeEnum.GuildAdventure,
        "score 500 all left of 10", "perfect score goals towers all left of 10", "score 500 all left 12 steps of 10 given up")]
    public void TheServerLearnsHowAGameEnded(GameModeEnum mode, string won, string wonByCommand, string givenUp)
    {
        Begin(mode);
        // The three reports come from one game, settled three times from left to right. An empty
        // text means that no request was sent, as when a BlackIronActivity is given up.
        Assert.Equal((won, wonByCommand, givenUp), (Win(mode, false), Win(mode, true), Lose(mode, true)));
    }

    /// <summary>
    /// The client only offers to send the report again if it may not have arrived. All other errors lead back to the main
    /// screen. After a win, they are shown first.
    /// </summary>
    [Theory]
    [InlineData("TimeOut", "ask ask")]
    [InlineData("ChannelNotIdle", "ask ask")]
    [InlineData("NotLoggedIn", "ask ask")]
    [InlineData("BadRequest", "BadRequest Home Home")]
    [InlineData("DataNotFound", "DataNotFound Home Home")]
    [InlineData("LevelNotStarted", "LevelNotStarted Home Home")]
    [InlineData("unheard of", "unheard of Home Home")]
    public void AnErrorIsAskedAboutOrLeadsHome(string code, string expected)
    {
        Begin(GameModeEnum.Level);
        _server.Answer = _ => new ErrorResult { StatusCode = code };
        Win(GameModeEnum.Level, false);
        Lose(GameModeEnum.Level, false);
        // For BadRequest, the win adds the code and then Home through the callback, and the loss
        // adds just Home.
        Assert.Equal(expected, string.Join(' ', _done));
    }

    [Fact]
    public void WhatIsSentAgainIsTheSame()
    {
        Begin(GameModeEnum.Level);
        var settlement = GameSettlementHandler.GetSettlement(GameModeEnum.Level);
        // The request is built once here and sent twice below, as when the player agrees to send
        // it again.
        settlement.SetupWinRequest(this);
        settlement.HandleWinRequest(this);
        // The board continues after the report.
        Board.StatsLevel.StickPopTimes++;
        Board.GetRecordInfo()!.Steps.Add(new());
        settlement.HandleWinRequest(this);
        // The same object alone would not be enough. If it shared the board's live statistics or
        // record, the counts below would be 1 instead of 0.
        Assert.Same(_server.Requests[0], _server.Requests[1]);
        var info = ((FinishLevel)_server.Requests[1]).Info;
        Assert.Equal((0, 0), (info.Stats.StickPopTimes, info.Record.Steps.Count));
    }

    public void Dispose() => ProcessState.Reset();

    void Begin(GameModeEnum mode)
    {
        _game.Start(_setups[mode]());
        // Some games stop at an assessment before the first move, others don't. Waiting for either
        // one keeps this method the same for all modes.
        _game.RunUntil(() => Board.CanUserMove() || Board.ActionState == BoardActionStates.BattleAssessment);
        Board.HandleAssessmentStart();
        _game.RunUntil(() => Board.CanUserMove());
        // Added once the player can move, so that the reports of a normal end contain "score 500".
        Board.AddScore(Score);
    }

    string Win(GameModeEnum mode, bool byCommand)
    {
        Board.IsDebugging = byCommand;
        return Settle(mode, settlement =>
        {
            settlement.SetupWinRequest(this);
            settlement.HandleWinRequest(this);
        });
    }

    /// <summary>
    /// Debugging is switched off again, because an earlier win by command leaves it on for the same
    /// board.
    /// </summary>
    string Lose(GameModeEnum mode, bool giveUp)
    {
        (GiveUp, Board.IsDebugging) = (giveUp, false);
        return Settle(mode, settlement =>
        {
            settlement.SetupLoseRequest(this);
            settlement.HandleLoseRequest(this);
        });
    }

    /// <summary>
    /// Forgets earlier requests, so that the text covers this end alone. The requests are read
    /// right after the handler returns, so they must have reached the fake server by then. A second
    /// request would show up after a comma.
    /// </summary>
    string Settle(GameModeEnum mode, Action<IGameSettlementHandler> end)
    {
        _server.Requests.Clear();
        end(GameSettlementHandler.GetSettlement(mode));
        return string.Join(", ", _server.Requests.Select(Describe));
    }

    /// <summary>
    /// Names just what is set or above zero. An island battle with 500 points, untouched goals, 12
    /// steps left and 6 towers becomes "island score 500 all left 12 steps of 6". A request of
    /// another type throws.
    /// </summary>
    string Describe(object request)
    {
        var (name, info) = request switch
        {
            FinishLevel level => ("", level.Info),
            FinishBattle battle => ("", battle.Info),
            FinishResIslandBattle island => (island.Id, island.Info),
            FinishSoloAdventure adventure => ($"adventure {adventure.Index}", adventure.Info),
            FinishGuildAdventure adventure => ("", adventure.Info),
            FinishBlackIronActivity activity => ("", activity.Info),
            _ => throw new ArgumentException($"{request.GetType().Name} settles nothing."),
        };
        // A perfect win reports one point more than three stars need.
        List<string> said = [name, info.Score == GamePlays.Setup.GetStarScore(3) + 1 ? "perfect score" : $"score {info.Score}"];
        if (info.TargetCleared) said.Add("goals");
        if (info.TowerCleared) said.Add("towers");
        if (info.TargetRests > 0) said.Add(info.TargetRests == Board.RestTargetCount ? "all left" : $"{info.TargetRests} left");
        if (info.StepRest > 0) said.Add($"{info.StepRest} steps");
        if (info.TowerCount > 0) said.Add($"of {info.TowerCount}");
        if (info.Cancelled) said.Add("given up");
        // Most requests have no name, and the empty first part would leave a space at the start.
        return string.Join(' ', said).Trim();
    }

    /// <summary>
    /// Confirms the error at once. The callback leads on to the main screen, so the code is noted
    /// before the page.
    /// </summary>
    void IVuzHandler<ErrorResultVo>.Handle(ErrorResultVo value)
    {
        _done.Add(value.StatusCode!);
        value.CallBack!();
    }

    void IWinWindow.Show(WinResult won) => _done.Add($"{won.Star} stars, {won.Rewards.Count} rewards");
    void IWinWindow.AskForResending() => _done.Add("ask");
    void ILoseWindow.AskForResend() => _done.Add("ask");
    /// <summary>
    /// Goes on without a pause, so a lost game needs no waiting here.
    /// </summary>
    void ILoseWindow.Finish(Action goOn) => goOn();
}
