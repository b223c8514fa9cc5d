/*
 * Plays treasure islands through the client against real servers, with the neighbour's battles
 * decided by the test. A fight changes an island at once, while an attack by the neighbour needs a
 * heartbeat, a played battle and the passing of its end time. Device.Now is the clock that moves
 * all of this, so each step depends on the time that the step before it has left.
 */
using Tavrik.Model;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

public class IslandTests : ServersTest
{
    /// <summary>
    /// Looked up again at each use, so it shows the state after the latest answer.
    /// </summary>
    ResourceIslandBattleData Island => Client.GetResourceIsland(0)!;

    [Fact]
    public void AnIslandIsWonLostHeldAndClaimed()
    {
        OpenIslands();
        Assert.Equal(3, Client.ResourceIslands.Select(island => island.PlayerIdB).Distinct().Count());
        // Islands are easier to win than cook-offs.
        Assert.InRange(Island.TowerCount, 1, Player.GetRankConfig()!.NpcTowerMin - 1);
        Assert.Equal("TimeIsNotUp", Refusal(Sender.SendClaimResIsland(new() { Id = Island.Id })));

        Assert.Equal(0, FightForFirstIsland(isWon: false).Star);
        // Min caps the ID at 101, so any defender from 101 upwards passes and a smaller ID fails.
        Assert.Equal(101, Math.Min(Island.GetDefenderId(), 101));
        var won = FightForFirstIsland(isWon: true);
        Assert.Equal((3, Client.PlayerId, 2), (won.Star, Island.GetDefenderId(), Island.BattleRound));
        Assert.True(won.BattleReward.Gold > 0 && won.NewDefendTower > won.OldDefendTower);
        Assert.Equal("ResourceIslandDefending", Refusal(Sender.SendStartResIslandBattle(new() { Id = Island.Id })));

        // The neighbour wins the island back. Then the player wins it again and holds it.
        LetNeighbourAttack(won: true);
        Assert.Equal(3, Island.BattleRound);
        Assert.NotEqual(Client.PlayerId, Island.GetDefenderId());
        FightForFirstIsland(isWon: true);
        LetNeighbourAttack(won: false);
        // The player's second win raises the round from 3 to 4, and the attack that fails leaves
        // it there.
        Assert.Equal((4, Client.PlayerId), (Island.BattleRound, Island.GetDefenderId()));

        Device.Now = Island.DefendEndTime.AddMinutes(1);
        Assert.True(Ask(Sender.SendClaimResIsland(new() { Id = Island.Id })).Reward.Gold > 0);
        Assert.Null(Client.GetResourceIsland(0));
    }

    /// <summary>Attacks on the stall and on islands must be listed in the order in which they happened.</summary>
    [Fact]
    public void WhoWasAwayReadsOfBattlesInTheirOrder()
    {
        OpenIslands();
        FightForFirstIsland(isWon: true);
        Ask(Sender.SendHeartBeat(new()));
        // A heartbeat can bring further battles, so the loop ends only when none is left after
        // one.
        while (Servers.NeighbourBattles.Next is { } battle)
        {
            Servers.NeighbourBattles.Finish(battle, new());
            Ask(Sender.SendHeartBeat(new()));
        }
        Device.Now = Device.Now.AddDays(3);
        LogIn("mo");
        var battles = Client.GetBattleNotifyItemsList();
        Assert.Contains(battles, static battle => battle.BattleType == BattleNotifyTypes.ResourceIslandDefend);
        Assert.Contains(battles, static battle => battle.BattleType == BattleNotifyTypes.Defend);
        // OrderBy is stable, so battles with equal times can't fail this.
        Assert.Equal(battles.OrderBy(static battle => battle.Time), battles);
    }

    /// <summary>Decides how the neighbour's attack ends, and lets its time come.</summary>
    void LetNeighbourAttack(bool won)
    {
        // Read before the heartbeat and the battle, which may change the island.
        var end = Island.AttackEndTime;
        Ask(Sender.SendHeartBeat(new()));
        PlayBattles(won);
        Device.Now = end;
        Ask(Sender.SendHeartBeat(new()));
    }
}
