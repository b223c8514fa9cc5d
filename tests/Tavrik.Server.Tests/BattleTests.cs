/*
 * Checks battles against other players, both those the player starts and those that others start
 * while the player is away. An own battle goes from Offer to a start and then to a report built by
 * Won. Attacks by others are put into the player's Battles.Coming by PlanAttack and take effect at
 * a login after the clock has passed their time. Tests move Device.Now by hand, and Client.Data
 * shows the results.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

public class BattleTests : ServersTest
{
    /// <summary>
    /// Runs before each test, so that the board's content is loaded and the player may use the
    /// challenge mode.
    /// </summary>
    public BattleTests()
    {
        Content.LoadBoard();
        Change(player => player.UnlockGameSystem(GameSystemEnum.ChallengeMode));
    }

    [Fact]
    public void AWinPaysByItsStarsAndStrengthensTheOwnDefence()
    {
        // The duck starts with strengthen 2, so that the battle has something to use up.
        Change(player =>
        {
            var duck = player.GetPetItem("Pet_Duck")!;
            (duck.Level, duck.Strengthen) = (2, 2);
            player.UpdatePetItem("Pet_Duck");
        });
        var match = Offer();
        Assert.Equal(("Level_B_01", 10), (match.Level, match.TowerCount));
        // The left operand is read before the request is sent, so this is the old vitality minus
        // what the start costs, and thus the value expected after the battle.
        var vitality = Client.Data!.Vitality - Ask(Sender.SendStartBattle(new())).VitalityConsumed;
        var result = Ask(Sender.SendFinishBattle(Won(match, star: 3)));
        Assert.Equal((3, true, true), (result.Star, result.FirstReward.Gold > 0, result.Star3Reward.Gold > 0));
        Assert.Equal((match.Gold, match.Ring), (result.BattleReward.Gold, result.BattleReward.Ring));
        // The client shows another title for each of these chests.
        Assert.Equal((RewardTypes.FirstTime, RewardTypes.Challenge, RewardTypes.Star3),
            (result.FirstReward.Type, result.BattleReward.Type, result.Star3Reward.Type));
        // Won reports twice the match's score for three stars, and this score becomes that of the
        // own defence.
        Assert.Equal((6, 9, 2 * match.Score), (result.OldDefendTower, result.NewDefendTower, result.NewDefendScore));
        // The rank started at 0, so it now equals the change that the battle brought.
        Assert.Equal((result.RankMod, vitality), (Client.Data.BattleRank, Client.Data.Vitality));
        // The star cat hasn't come yet.
        Assert.Equal(3, Client.Data.ChallengeChest.Value);
        // The battle has used up one of the two strengthenings.
        Assert.Equal(1, Client.GetPetItem("Pet_Duck")!.Strengthen);

        var report = Client.GetBattleNotifyItemsList().Single();
        Assert.Equal((BattleNotifyTypes.Attack, true, match.Gold, match.PlayerId, match.Score),
            (report.BattleType, report.AttackerWin, report.GoldMod, report.Replay.DefenderId, report.Replay.ScoreMax));
        // The first win on a level has an extra reward, but only once.
        Offer();
        Ask(Sender.SendStartBattle(new()));
        // Read from the server's player after the start, because the result must fit the match
        // that is being played.
        var second = Player.Saved.Game.Match;
        // The second match may be on another level, where a first reward would be right, so only a
        // repeated level is checked.
        if (second.Level == match.Level) Assert.Null(Ask(Sender.SendFinishBattle(Won(second, star: 1))).FirstReward);
    }

    [Fact]
    public void OffersGetDearerAndLapse()
    {
        var met = new List<long>();
        for (var i = 0; i < 3; i++) met.Add(Offer().PlayerId);
        // No opponent may be offered twice in a row of searches.
        Assert.Equal(met.Count, met.Distinct().Count());
        // The first search is free, the next two cost 20 and 30 gold, and the fourth would cost 40.
        Assert.Equal((300 - 50, 3), (Client.Data!.Gold, Client.Data.RefreshBattleTimes));
        // One gold less than the fourth search costs.
        Change(static player => player.UpdateCurrency(CurrencyTypes.Gold, 39));
        Assert.Equal("NotEnoughGold", Refusal(Sender.SendRefreshBattle(new())));
        // After 61 seconds the last offer can no longer be started.
        Device.Now = Device.Now.AddSeconds(61);
        Assert.Equal("BattleTimeOut", Refusal(Sender.SendStartBattle(new())));
        // An hour later, a search succeeds with the 39 gold that were too few before, so the price
        // has gone down again.
        Device.Now = Device.Now.AddHours(1);
        Offer();
        Ask(Sender.SendCancelBattle(new()));
        // A cancelled match is gone, which is reported differently from one that has run out of
        // time.
        Assert.Equal("BattleMatchNoResult", Refusal(Sender.SendStartBattle(new())));
    }

    [Fact]
    public void ABattleOfWhichNothingIsHeardIsLost()
    {
        var match = Offer();
        Ask(Sender.SendStartBattle(new()));
        // The battle is still running after 230 seconds, and prolonging it sets the end to 120
        // seconds from now, not from the old end.
        Device.Now = Device.Now.AddSeconds(230);
        Ask(Sender.SendProlongBattleTime(new()));
        Assert.Equal(Device.Now.AddSeconds(120), Client.Data!.PlayingEndTime);
        // One second past the new end, the battle can't be prolonged any more.
        Device.Now = Device.Now.AddSeconds(121);
        Assert.Equal("BattleTimeOut", Refusal(Sender.SendProlongBattleTime(new())));
        // The heartbeat makes the server settle the overdue battle as a loss and brings the client
        // the report.
        Ask(Sender.SendHeartBeat(new()));
        Assert.Equal((false, false), (Client.Data.IsBattleStarted, Client.GetBattleNotifyItemsList().Single().AttackerWin));
        // The battle already counts as lost, so the late win changes nothing.
        Assert.Equal(0, Ask(Sender.SendFinishBattle(Won(match, star: 3))).Star);
    }

    [Fact]
    public void WhoeverAttackedCanBeVisitedOnce()
    {
        var attack = Attack(Device.Now, star: 1);
        Change(player => player.AddBattleNotify(attack));
        // Player 102 hasn't attacked, so there is nothing to avenge.
        Assert.Equal("BattleMatchNoResult", Refusal(Sender.SendRefreshRevenge(new() { PlayerId = 102, Level = "Level_B_01" })));
        // The spoils and the board are always the same.
        Assert.Single(Enumerable.Range(0, 20).Select(_ =>
        {
            Ask(Sender.SendRefreshRevenge(new() { PlayerId = 101, Level = "Level_B_01" }));
            var match = Client.Data!.CurrentBattleMatch;
            // The hotpots are joined to a string because tuples would compare the lists by
            // reference, and Distinct would then find differences between equal matches.
            return (match.Seed, match.Gold, match.Ring, string.Join(' ', match.Hotpots.Select(static hotpot => hotpot.Hotpot)));
        }).Distinct());
        // Protection is given so that the start below can be seen to end it.
        Change(player => player.UpdateProtectionEndTime(Device.Now.AddHours(1)));
        Assert.Equal(BattleTypes.Revenge, Client.Data!.CurrentBattleMatch.BattleType);
        Ask(Sender.SendStartBattle(new()));
        Assert.False(Client.IsInBattleProtectingTime(Device.Now));
        // Starting the battle has used up the single visit, even though it isn't finished.
        Assert.Equal("RevengeTimeUp", Refusal(Sender.SendRefreshRevenge(new() { PlayerId = 101, Level = "Level_B_01" })));
    }

    [Fact]
    public void OpponentsAndKitchensAreNotTheLastOnesAgain()
    {
        var attack = Attack(Device.Now, star: 1);
        // The tutorial levels are read to the end first, so that they don't determine the offers
        // that follow.
        Change(player =>
        {
            while (player.Internal.PeekTutorialChallengeLevel() != null) player.Internal.ReadTutorialChallengeLevel();
            player.AddBattleNotify(attack);
        });
        // The revenge gives the first round a known opponent and level to compare with.
        Ask(Sender.SendRefreshRevenge(new() { PlayerId = 101, Level = "Level_B_01" }));
        var last = Client.Data!.CurrentBattleMatch;
        // Repeated because a single offer could differ from the last one by chance.
        for (var i = 0; i < 20; i++)
        {
            Ask(Sender.SendStartBattle(new()));
            Ask(Sender.SendFinishBattle(Won(last, star: 1)));
            // Each start costs vitality, which would run out before the last round.
            Change(static player => player.Data.Vitality = 100);
            var next = Offer();
            Assert.NotEqual(last.PlayerId, next.PlayerId);
            Assert.NotEqual(last.Level, next.Level);
            last = next;
        }
    }

    [Fact]
    public void ThreeDaysAwayCostNoMoreThanTheyMay()
    {
        Change(player =>
        {
            player.Earn(CurrencyTypes.Gold, 700);
            // Attacks that were already planned would change the counts below.
            player.Battles.Coming.Clear();
            for (var i = 1; i <= 5; i++) PlanAttack(player, Attack(Device.Now.AddHours(i), star: 0));
            // The second of these attacks meets a protected player, and the last ones find nothing left to take.
            foreach (var hours in new[] { 10, 11, 20, 30, 40, 50, 60 }) PlanAttack(player, Attack(Device.Now.AddHours(hours), star: 3));
        });
        Device.Now = Device.Now.AddDays(3);
        // The reply to the first login could have been lost, so the second one contains the same news.
        LogIn("mo");
        var login = LogIn("mo");
        // The five attacks with no stars count as perfect defences, and each brings one diamond.
        Assert.Equal((5, 5), (login.PerfectProtects.LevelCount, login.PerfectProtects.DiamondWinned));
        // Of the 5 + 7 attacks, the one during protection isn't reported, which leaves 11. The
        // player had 300 + 700 gold and loses 400 in all, however many attacks win.
        Assert.Equal((11, 600), (Client.GetBattleNotifyItemsList().Count, Client.Data!.Gold));
        Assert.Equal(-400, Client.GetBattleNotifyItemsList().Sum(attack => attack.GoldMod));
        // Each hotpot that a report names as taken must have left exactly one slot marked as lost.
        Assert.Equal(Client.GetBattleNotifyItemsList().Count(attack => attack.Hotpot != null),
            Client.Data.HotpotSlots.Count(slot => slot.State == HotpotSlotStates.HotpotLost));
        // Protection lasts four hours from the last reported attack, not from the login.
        Assert.Equal(Client.GetBattleNotifyItemsList()[^1].Time.AddHours(4), Client.Data.BattleProtectEndTime);
        // A request after the login shows that its reply has arrived, so the next login doesn't
        // repeat the news.
        Ask(Sender.SendHeartBeat(new()));
        Assert.Null(LogIn("mo").PerfectProtects);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePlayerIsNotifiedOfALossIfNoDefenceHasHeld(bool hasHotpot)
    {
        Change(player =>
        {
            player.Earn(CurrencyTypes.Gold, 700);
            // Without a hotpot in the first slot, the attacker can take only gold and currency.
            if (!hasHotpot) player.UpdateHotpotSlotToEmpty(0);
            player.Battles.Coming.Clear();
            PlanAttack(player, Attack(Device.Now.AddHours(10), star: 3));
        });
        Device.Now = Device.Now.AddHours(11);
        var login = LogIn("mo");
        var loss = Assert.Single(Client.GetBattleNotifyItemsList());
        Assert.Equal((true, hasHotpot), (loss.GoldMod < 0, loss.Hotpot != null));
        // A missing object would give null and fail, so the login must contain PerfectProtects
        // even when no defence has held.
        Assert.Equal(0, login.PerfectProtects?.LevelCount);
    }

    [Fact]
    public void NegativeGoldDoesntKeepThePlayerOut()
    {
        Change(player =>
        {
            player.Battles.Coming.Clear();
            PlanAttack(player, Attack(Device.Now.AddHours(10), star: 3));
        });
        // Kept before the next login, after which the client belongs to another player.
        var id = Client.PlayerId;
        // Logging in as someone else leaves the first player offline while the stored data is
        // changed.
        LogIn("lin");
        var data = Servers.Context.Players.Get(id).Data;
        data.Gold = data.Ring = int.MinValue;
        // The planned attack has now struck a player with the lowest possible balances, and the
        // login must still succeed and show 0.
        Device.Now = Device.Now.AddHours(11);
        LogIn("mo");
        Assert.Equal((0, 0), (Client.Data!.Gold, Client.Data.Ring));
    }

    [Fact]
    public void TheProgramPlaysWhatNeighboursDo()
    {
        var battles = Servers.NeighbourBattles;
        var played = 0;
        // The limit ends the loop if the server never runs out of battles. Normally it ends when a
        // heartbeat leaves no next battle.
        for (; played < 20; played++)
        {
            Ask(Sender.SendHeartBeat(new()));
            if (battles.Next is not { } next) break;
            // The record has to carry the version of the level that it was played on.
            var version = DataStorage.GetObject<LevelChallengeInfo>(next.Level)!.Version;
            battles.Finish(next, new() { TowerCleared = true, Score = int.MaxValue, Record = new() { Level = next.Level, Version = version } });
        }
        // Three battles for the television and six attacks in advance.
        Assert.Equal(9, played);
        var shown = Ask(Sender.SendGetTVReplays(new())).Replays;
        Assert.Equal((3, 3), (shown.Count, shown.Count(battle => battle.Replay.Record != null && battle.Replay.Star == 3)));
        // The replays have all been fetched already, so there is no new one.
        Assert.Null(Ask(Sender.SendGetNewTVReplays(new())).Replay);
        Assert.Equal("Wok Willy", Ask(Sender.SendGetPlayerPublicInfo(new() { PlayerId = 101 })).Info.PlayerName);

        Device.Now = Device.Now.AddDays(7);
        LogIn("mo");
        // Six attacks were planned, but some may drop out, for instance while the player is
        // protected, hence a range.
        Assert.InRange(Client.GetBattleNotifyItemsList().Count(attack => attack.BattleType == BattleNotifyTypes.Defend), 3, 6);
    }

    [Fact]
    public void BattlesThatTheProgramCantPlayArentPlanned()
    {
        Servers.NeighbourBattles.CanBePlayed = false;
        // With no attacks planned, the heartbeat would have a reason to ask for battles, so a
        // missing next battle is due to CanBePlayed.
        Change(static player => player.Battles.Coming.Clear());
        Ask(Sender.SendHeartBeat(new()));
        Assert.Null(Servers.NeighbourBattles.Next);
    }

    /// <summary>
    /// Returns a copy, so that the match stays as it was offered while later replies change the
    /// client's data.
    /// </summary>
    BattleMatchInfo Offer()
    {
        Ask(Sender.SendRefreshBattle(new()));
        return ObjectType.Clone(Client.Data!.CurrentBattleMatch)!;
    }

    /// <summary>
    /// For fewer than three stars, the score is one point above the limit for that number of stars.
    /// The tower counts as cleared in each case.
    /// </summary>
    static FinishBattle Won(BattleMatchInfo match, int star) => new()
    {
        Info = new()
        {
            LevelKey = match.Level, TowerCleared = true,
            Score = star == 3 ? 2 * match.Score : match.GetScoreByScoreStar(star) + 1,
        },
    };

    /// <summary>
    /// With star 0 the attack fails. Otherwise the attacker wins.
    /// </summary>
    static BattleNotifyItem Attack(DateTime time, int star) => new()
    {
        Time = time, BattleType = BattleNotifyTypes.Defend, Level = "Level_B_01", AttackerWin = star > 0,
        Replay = new() { PlayerId = 101, PlayerName = "Wok Willy", ScoreMax = 1000, Star = star },
    };

    /// <summary>
    /// Adds the attack directly with its result, so no battle has to be played for it. The result
    /// agrees with AttackerWin.
    /// </summary>
    static void PlanAttack(Player player, BattleNotifyItem attack) => player.Battles.Coming.Add(new()
    {
        Battle = attack,
        Result = new() { TowerCleared = attack.AttackerWin, Score = 2000 },
    });
}
