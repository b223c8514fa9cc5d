namespace Tavrik.Server;

/// <summary>Claims the reward of an island that the player has held to the end, and removes the island from the map.</summary>
sealed class ClaimResIslandCommand : PlayerCommand<ClaimResIsland, ClaimResIslandResult>
{
    protected override ClaimResIslandResult Execute(Player player, ClaimResIsland request)
    {
        var index = player.GetIndexOfResourceIsland(request.Id);
        var island = player.GetResourceIsland(index);
        Require(island != null, TavrikStatusCode.ResourceIslandNotExists);
        Require(island.CanClaim(player.PlayerId, ModelClock.ServerClock!), TavrikStatusCode.TimeIsNotUp);
        Require(!player.IsUnderAttack(island), TavrikStatusCode.ChallengingByAnotherPlayer);
        player.UpdateResourceIsland(index, null);
        // The island has changed hands before each round but the first.
        player.Count(new IslandClaimed(island.BattleRound - 1));
        return new() { Reward = player.Claim(player.DrawIslandYield(island)) };
    }
}
