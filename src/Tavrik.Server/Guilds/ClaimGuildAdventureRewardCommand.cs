/*
 * Checks that the player may claim and hasn't yet, marks the claim in the guild's adventure, then
 * draws a reward by place and difficulty and credits it to the player. The claim is recorded on
 * the player's entry in the guild's data, so the guild must be announced too.
 */
using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Claims the player's reward for a guild adventure that was won. It depends on their place in the ranking.</summary>
sealed class ClaimGuildAdventureRewardCommand : PlayerCommand<ClaimGuildAdventureReward, ClaimGuildAdventureRewardResult>
{
    protected override ClaimGuildAdventureRewardResult Execute(Player player, ClaimGuildAdventureReward request)
    {
        var guild = Context.Guilds.GetOf(player.PlayerId);
        var adventure = guild.GuildAdventure;
        Require(adventure.CanPlayerClaimReward(Now, player.PlayerId), TavrikStatusCode.ConditionInvalid);
        var own = adventure.GetPlayer(player.PlayerId)!;
        Require(!own.IsRewardClaimed, TavrikStatusCode.RewardAlreadyClaimed);

        own.IsRewardClaimed = true;
        Context.Guilds.Announce(guild);
        // Places count from 0, so the first in the ranking has place 0.
        var place = adventure.GetRanking().IndexOf(own);
        var reward = player.Draw(GuildAdventureConfig.Default!.GetReward(player, place, adventure.Difficulty));
        reward.Type = RewardTypes.Chest;
        return new() { Reward = player.Claim(reward) };
    }
}
