/*
 * Checks the counters in the player's statistics by causing events through requests or direct
 * changes, and then reading the counters from storage. Events pairs a counter with its expected
 * value and the action that must produce it, and one theory runs all these rows. StoredStats makes
 * the servers forget their loaded players first, so a counter that only changed in memory fails
 * the test. The helpers below the tests cause the events: heartbeats, ranks, an equipped pet and a
 * won battle.
 */
using Halvex;
using Tavrik.Model;

namespace Tavrik.Tests.Server;

public class CounterTests : ServersTest
{
    public CounterTests() => OpenIslands();

    /// <summary>
    /// Each row holds a property name, its expected value and the action. In the first row, 125 is
    /// 61 + 59 + 5, so the last 58 seconds aren't in the stored value yet. The ranks 50, 50, 20, 30
    /// go up twice and down once, because a repeated rank is no change.
    /// </summary>
    public static TheoryData<string, long, Action<CounterTests>> Events => new()
    {
        { nameof(PlayerStatsInfo.OnlineTimeSpan), 125, static test => test.SendHeartBeats(after: [61, 59, 5, 58]) },
        // The machine was asleep for a night, and then somebody corrected the clock.
        { nameof(PlayerStatsInfo.OnlineTimeSpan), 120, static test => test.SendHeartBeats(after: [60, 8 * 3600, -3600, 60]) },
        { nameof(PlayerStatsInfo.RankUp), 2, static test => test.SetRanks(50, 50, 20, 30) },
        { nameof(PlayerStatsInfo.RankDown), 1, static test => test.SetRanks(50, 50, 20, 30) },
        { nameof(PlayerStatsInfo.HighestRank), 50, static test => test.SetRanks(50, 50, 20, 30) },
        // Afterwards, the cat changes places with another pet.
        { nameof(PlayerStatsInfo.PetEquipTimes), 1, static test => test.EquipCat(at: [1, 0]) },
        { nameof(PlayerStatsInfo.HotpotProtectTimes), 1, static test =>
        {
            test.Ask(Sender.SendStartCooking(new()));
            test.Ask(Sender.SendProtectCookingSlot(new()));
            // The refused second attempt must not raise the counter to 2.
            Assert.Equal("ProtectionCatIsInCD", test.Refusal(Sender.SendProtectCookingSlot(new())));
        } },
    };

    /// <summary>
    /// The rows contain delegates, which xunit can't serialize, so they are only enumerated when
    /// the test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Events), DisableDiscoveryEnumeration = true)]
    public void EachEventIsCountedOnceAndStored(string counter, long count, Action<CounterTests> happen)
    {
        // The value must start at 0, or the expected number would include what the set-up did.
        Assert.Equal(0L, ObjectType.GetProperty(Player.Stats, counter));
        happen(this);
        Assert.Equal(count, ObjectType.GetProperty(StoredStats, counter));
    }

    [Fact]
    public void TheLootOfAllBattlesIsCounted()
    {
        RewardInfo[] loot = [WinBattle(), FightForFirstIsland(isWon: true).BattleReward];
        Assert.Equal((loot.Sum(static part => part.Gold), loot.Sum(static part => part.Ring)),
            (StoredStats.AttackGoldObtains, StoredStats.AttackRingObtains));
        // Without gold in both parts, a battle that isn't counted could go unnoticed in the sum.
        Assert.DoesNotContain(loot, static part => part.Gold == 0);
    }

    [Fact]
    public void TheMostUsedPetsComeFirst()
    {
        WinBattle();
        EquipCat(at: 0);
        WinBattle();
        // The cat replaces one pet before the second battle, so two pets have fought twice, and
        // the replaced one and the cat once.
        Assert.Equal(["Pet_Duck", "Pet_Pig", "Pet_Rabbit", "Pet_Cat"], StoredStats.CardUsedMost);
        Assert.Equal(StoredStats.CardUsedMost, Client.Data!.Stats.CardUsedMost);
    }

    /// <summary>The player's counters, after they were stored and loaded again.</summary>
    PlayerStatsInfo StoredStats
    {
        get
        {
            // This has to come before Player is read, because that read then loads the player
            // again.
            Servers.Context.Players.Forget();
            return Player.Stats;
        }
    }

    /// <summary>
    /// Each number is the time in seconds since the previous heartbeat, not since the start, and a
    /// negative one sets the clock back.
    /// </summary>
    void SendHeartBeats(params ReadOnlySpan<int> after)
    {
        foreach (var seconds in after)
        {
            Device.Now = Device.Now.AddSeconds(seconds);
            Ask(Sender.SendHeartBeat(new()));
        }
    }

    void SetRanks(params ReadOnlySpan<int> ranks)
    {
        foreach (var rank in ranks) Change(player => player.UpdateCurrency(CurrencyTypes.Rank, rank));
    }

    /// <summary>
    /// The card comes first because only a pet that the player owns can be equipped.
    /// </summary>
    void EquipCat(params ReadOnlySpan<int> at)
    {
        Change(static player => player.GiveCards("Pet_Cat", 1));
        foreach (var index in at) Ask(Sender.SendEquipPetAt(new() { Key = "Pet_Cat", CardDeck = CardDeckTypes.A, Index = index }));
    }

    RewardInfo WinBattle()
    {
        Ask(Sender.SendRefreshBattle(new()));
        // The match only exists after the refresh, and the report below has to name its level.
        var match = Client.Data!.CurrentBattleMatch;
        Ask(Sender.SendStartBattle(new()));
        var info = new FinishLevelInfo { LevelKey = match.Level, TowerCleared = true, Score = 2 * match.Score };
        return Ask(Sender.SendFinishBattle(new() { Info = info })).BattleReward;
    }
}
