using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Everybody who took part in a won adventure gets his share, by his place.</summary>
sealed class ClaimGuildAdventureRewardCommand : PlayerCommand<ClaimGuildAdventureReward, ClaimGuildAdventureRewardResult>
{
    protected override ClaimGuildAdventureRewardResult Execute(Player player, ClaimGuildAdventureReward request)
    {
        var guild = World.Guilds.Need(player.PlayerId);
        var adventure = guild.GuildAdventure;
        Require(adventure.CanPlayerClaimReward(Now, player.PlayerId), TavrikStatusCode.ConditionInvalid);
        var own = adventure.GetPlayer(player.PlayerId)!;
        Require(!own.IsRewardClaimed, TavrikStatusCode.RewardAlreadyClaimed);

        own.IsRewardClaimed = true;
        World.Guilds.Announce(guild);
        var place = adventure.GetRanking().IndexOf(own);
        var reward = player.Draw(GuildAdventureConfig.Default!.GetReward(player, place, adventure.Difficulty));
        reward.Type = RewardTypes.Chest;
        return new() { Reward = player.Claim(reward) };
    }
}
