/*
 * Plays games until their goal is reached, disturbs them in some way, and then checks what the
 * player got for them. A test logs in, starts a game with Begin and calls ReachGoal, after which
 * the game is won but not yet rewarded. Interrupt or GoHome then brings the win to the server, and
 * AskAgain repeats the finish request to read the stars and the gold from its reply.
 * Rexes.LocalLevelRequest holds a win that is still on its way, and null means that none is
 * waiting. Gold has to be noted before ReachGoal, because AssertWonOnce compares its growth with
 * that reply.
 */
using Halvex;
using Halvex.Vuz.Mapping;
using Stage;
using Tavrik.ClientModel;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Protocol;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Results;

/// <summary>
/// Interrupts games after their goal was reached. In every mode and at every moment until the rewards, the game counts
/// as won, and the player is rewarded exactly once.
/// </summary>
public class WonGameTests : PlayedGameTest
{
    /// <summary>
    /// Gives 4 moments times 4 interruptions, so 16 cases for each mode. The value mode[0] is taken
    /// out of its own row and is an object, which makes each new row an object[] as MemberData
    /// needs it.
    /// </summary>
    public static IEnumerable<object[]> Interruptions =>
        from mode in Modes
        from moment in new[] { "goal", "show", "win window", "chest" }
        from interruption in new[] { "closed", "killed", "disconnected", "asleep" }
        select new[] { mode[0], moment, interruption };

    [Theory, MemberData(nameof(Interruptions))]
    public void AWonGameStaysWon(GameModeEnum mode, string moment, string interruption)
    {
        LogIn();
        Begin(() => Start(mode));
        var gold = Client.Data!.Gold;
        // One point above the limit for three stars, which is the number that AssertWonOnce
        // expects.
        ReachGoal(GamePlays.Setup.GetStarScore(3) + 1);
        // The moment "goal" has no case here: the interruption then follows directly on the single
        // step that ReachGoal makes.
        switch (moment)
        {
            case "show": Until(() => Board.ActionPhase == BoardActionPhase.Win); break;
            case "win window": Until(() => Board.HasEnded); break;
            case "chest":
                // A turn in a guild adventure has no chest.
                Until(() =>
                {
                    if (CanPress("Win_Ok")) Press("Win_Ok");
                    return CanPress("ChestGet_Next") || !IsAtBoard;
                });
                break;
        }
        // From here on the board may be gone, so the checks only use the player's data and the
        // server's replies.
        Interrupt(interruption);
        AssertWonOnce(mode, gold);
    }

    /// <summary>All times that were stored until then lie in the future.</summary>
    [Theory, MemberData(nameof(Modes))]
    public void AWinCountsEvenIfTheClockIsSetBack(GameModeEnum mode)
    {
        LogIn();
        Begin(() => Start(mode));
        var gold = Client.Data!.Gold;
        ReachGoal(GamePlays.Setup.GetStarScore(3) + 1);
        Interrupt("killed", days: -365);
        AssertWonOnce(mode, gold);
        // The entry of the finished adventure must be empty. Its index comes from the saved game,
        // which can still be read after the win.
        if (mode == GameModeEnum.SoloAdventure) Assert.Null(Client.Data!.SoloAdventureItems[Player.Saved.Game.Index]);
    }

    /// <summary>The show still brings points. They only get lost if the program ends without being asked.</summary>
    [Theory]
    [InlineData("killed", false)]
    [InlineData("closed", true)]
    public void TheShowCountsIfThePlayerClosesTheProgram(string interruption, bool bringsStars)
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        // The score is 500 points short of the second star, so only the points of the show can
        // bring it. After "closed" there must be more than one star, after "killed" one at most.
        ReachGoal(GamePlays.Setup.GetStarScore(2) - 500);
        Interrupt(interruption);
        Assert.Equal(bringsStars, AskAgain(GameModeEnum.Level).Star > 1);
    }

    [Theory]
    [InlineData("Escape")]
    [InlineData("settings")]
    [InlineData("open window")]
    public void AWonGameCantBeGivenUp(string way)
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        var pause = Theatre.Find<WindowManagerComponent>()!.GetWindowComponent<StopWindowComponent>()!;
        // This window has to be opened before the goal is reached, because afterwards it no longer
        // appears, as the "Escape" case checks.
        if (way == "open window") pause.SettingWindowShow();
        ReachGoal(GamePlays.Setup.GetStarScore(3) + 1);
        switch (way)
        {
            case "Escape":
                pause.SettingWindowShow();
                Assert.False(pause.IsPoppedUp());
                break;
            case "settings":
                VuzMapper.Global.Handle(SettingVo.Empty);
                Press("Setting_Quit");
                break;
            default: Press("Stop_Leave"); break;
        }
        // The game must still run to its end after the attempt to leave. Three stars in the reply
        // show that the win wasn't dropped on the way.
        GoHome();
        Assert.Equal(3, AskAgain(GameModeEnum.Level).Star);
    }

    [Theory]
    [InlineData("another target")]
    [InlineData("too few points")]
    public void AGameThatIsntWonAfterAllIsForgotten(string reason)
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        ReachGoal(GamePlays.Setup.GetStarScore(3) + 1);
        // The win is already noted here. Without this check, the null at the end could also mean
        // that nothing was ever stored.
        Assert.NotNull(Rexes.LocalLevelRequest.Value);
        // Either change takes back a condition of the win: the new goal wants a piece that hasn't
        // been popped yet, or the score falls far below what is needed.
        if (reason == "another target") GameFunction.SetLevelGoal_Boss(null, ["Piece_Tomato"], 1);
        else Board.AddScore(-1_000_000);
        // The game may go on or be lost, depending on what was taken back. Both end the wait.
        Until(() => Board.CanUserMove() || Board.GameResult == GameResults.Lose);
        Theatre.Step();
        Assert.Null(Rexes.LocalLevelRequest.Value);
    }

    [Fact]
    public void AnAdvertisementDoublesTheRewardOfALevel()
    {
        LogIn();
        SocialConfig.Default!.Platform = AdsPlatforms.Custom;
        DataStorage.GetObject<LevelBasicInfo>("Level_1_01")!.Ads = true;
        // Nothing more is offered if the reward also brings a new level.
        Change(static player => player.UpdateCharacterLevel(8));
        Rexes.RequireCharacterLevelUpPop.Value = false;
        Begin(() => Start(GameModeEnum.Level));
        var gold = Client.Data!.Gold;
        ReachGoal(GamePlays.Setup.GetStarScore(3) + 1);
        Until(() =>
        {
            // The condition itself presses the buttons on the way, whichever can be pressed at the
            // moment. If there is none, FirstOrDefault returns null and nothing is pressed in this
            // round.
            if (new[] { "Win_Ok", "ChestGet_Next" }.FirstOrDefault(CanPress) is { } next) Press(next);
            return CanPress("ChestGet_Additional");
        });
        // The simple reward is already paid when the advertisement is offered. With 100 gold
        // before and 130 now, won is 30, and 160 are expected after the advertisement.
        var won = Client.Data.Gold - gold;
        Press("ChestGet_Additional");
        GoHome();
        Assert.Equal((gold + 2 * won, 1), (Client.Data!.Gold, Client.Data.AdViewTimesDaily));
    }

    [Fact]
    public void AnotherPlayerOnThisMachineTakesNobodysWinAway()
    {
        LogIn();
        var me = Client.PlayerPubId;
        Rexes.LocalLevelRequest.Value = new FinishLevel();
        Client.PlayerPubId = "another";
        Assert.Null(Rexes.LocalLevelRequest.Value);
        // This is stored for the other player. It must not replace the first player's FinishLevel,
        // which has to be there again once the id is switched back.
        Rexes.LocalLevelRequest.Value = new FinishBattle();
        Client.PlayerPubId = me;
        Assert.IsType<FinishLevel>(Rexes.LocalLevelRequest.Value);
    }

    /// <summary>Pops the last target. The player then has this score, including the bonuses that are still to come.</summary>
    void ReachGoal(int score)
    {
        var food = Board.LayerMain.FindPieces(static piece => piece.IsFood).First();
        // The goal becomes a single piece of the chosen type, so popping it is enough whatever the
        // level normally asks for.
        GameFunction.SetLevelGoal_Boss(null, [food.TypeId], 1);
        Board.PopPiece(food);
        Assert.True(Board.IsGoalReached);
        // The result is rounded down.
        Board.AddScore(score + 0.5f - Board.SecuredScore);
        // SecuredScore was read after the pop, so the points of the pop are part of the score and
        // don't come on top. With 400 points secured and a score of 1001, 601.5 are added, and
        // 1001.5 counts as 1001. The half point keeps small float errors from costing a whole
        // point.
        Theatre.Step();
    }

    /// <param name="days">The time until the game is started again.</param>
    void Interrupt(string interruption, int days = 1)
    {
        // The first two cases keep the program running and return early. The other two end it, and
        // go on to the restart below.
        switch (interruption)
        {
            case "disconnected":
                Cut();
                GoHome();
                // On a busy machine, the win is still on its way.
                Until(static () => Rexes.LocalLevelRequest.Value == null);
                return;
            case "asleep":
                AdvanceClock(TimeSpan.FromDays(days));
                GoHome();
                return;
            case "closed": QuitGame(); break;
            case "killed": TavrikClientGlobal.GameClient!.Dispose(); break;
        }
        // The servers run in the same program.
        StopServers();
        StartServers();
        StartGame();
        // The clock is moved before the login, so that the stored win is delivered under the new
        // date.
        AdvanceClock(TimeSpan.FromDays(days));
        LogIn();
        // The login alone doesn't prove that the win has arrived. Checking the gold earlier could
        // still find the old amount.
        Until(static () => Rexes.LocalLevelRequest.Value == null);
    }

    /// <param name="gold">The player's gold before the win.</param>
    void AssertWonOnce(GameModeEnum mode, int gold)
    {
        // The left side is evaluated first, so the gold is measured before the request is
        // repeated. If the reply names 50 gold and the win was paid twice, the growth is 100 and
        // the check fails.
        Assert.Equal((3, Client.Data!.Gold - gold), AskAgain(mode));
        if (mode == GameModeEnum.GuildAdventure) Assert.True(Client.Guild!.GuildAdventure.GetPlayer(Client.PlayerId)!.IsFinished);
        AssertSameData();
    }

    /// <summary>Returns the stars and the gold of the game. A repeated request gets the same reply as the first one.</summary>
    (int Star, int Gold) AskAgain(GameModeEnum mode)
    {
        var (sender, game) = (TavrikClientGlobal.Sender, Player.Saved.Game);
        // Only the level is named, without any score. The stars in the reply therefore have to
        // come from the win that the server already knows.
        var info = new FinishLevelInfo { LevelKey = game.Level };
        switch (mode)
        {
            case GameModeEnum.Level:
                var level = Ask(() => sender.SendFinishLevel(new() { Info = info }));
                return (level.Star, Sum(level.Rewards, level.SeriesRewards));
            case GameModeEnum.ChallengeBattle:
                var battle = Ask(() => sender.SendFinishBattle(new() { Info = info }));
                return (battle.Star, Sum(battle.FirstReward, battle.BattleReward, battle.Star3Reward));
            case GameModeEnum.ResourceIsland:
                var id = Player.GetResourceIsland(game.Index)!.Id;
                var island = Ask(() => sender.SendFinishResIslandBattle(new() { Id = id, Info = info }));
                return (island.Star, Sum(island.BattleReward));
            case GameModeEnum.SoloAdventure:
                var adventure = Ask(() => sender.SendFinishSoloAdventure(new() { Index = game.Index, Info = info }));
                return (adventure.Star, Sum(adventure.Reward));
            case GameModeEnum.BlackIronActivity:
                var activity = Ask(() => sender.SendFinishBlackIronActivity(new() { Info = info }));
                return (activity.Star, Sum(activity.Rewards));
            default:
                // Every mode without a case of its own ends up here and is sent as a guild
                // adventure, so a new mode needs its own case above.
                var turn = Ask(() => sender.SendFinishGuildAdventure(new() { Info = info }));
                return (turn.Star, Sum(turn.Rewards));
        }
    }

    /// <summary>
    /// Rewards that weren't given are null and count as 0: null, 30 and 20 gold make 50.
    /// </summary>
    static int Sum(params ReadOnlySpan<RewardInfo?> rewards)
    {
        var gold = 0;
        foreach (var reward in rewards) gold += reward?.Gold ?? 0;
        return gold;
    }
}
