namespace Tavrik.Server;

/// <summary>Takes what an island yields to whoever has held it. Its place on the map is free then.</summary>
sealed class ClaimResIslandCommand : PlayerCommand<ClaimResIsland, ClaimResIslandResult>
{
    protected override ClaimResIslandResult Execute(Player player, ClaimResIsland request)
    {
        var index = player.GetIndexOfResourceIsland(request.Id);
        var island = player.GetResourceIsland(index);
        Require(island != null, TavrikStatusCode.ResourceIslandNotExists);
        Require(island.CanClaim(player.PlayerId, ModelClock.Server!), TavrikStatusCode.TimeIsNotUp);
        player.UpdateResourceIsland(index, null);
        player.Count(new IslandClaimed(island.BattleRound));
        return new() { Reward = player.Claim(player.DrawIslandYield(island)) };
    }
}
