/*
 * Turns one full weekly counter into a chest, drawn from a pool that depends on both the player's
 * level and the guild's.
 */
using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Claims the chest for a counter that was full at the end of a week.</summary>
sealed class ClaimGuildWeeklyRewardCommand : PlayerCommand<ClaimGuildWeeklyReward, ClaimGuildWeeklyRewardResult>
{
    protected override ClaimGuildWeeklyRewardResult Execute(Player player, ClaimGuildWeeklyReward request)
    {
        var guild = Context.Guilds.GetOf(player.PlayerId);
        // This must come before the check, because a week that has run out since the last request
        // is closed only here.
        player.EndGuildWeekIfOver(guild);
        Require(player.Data.Guild.GetIsClaimable(request.RewardType), TavrikStatusCode.ConditionInvalid);
        player.UseGuildPoints(request.RewardType);
        var reward = player.Draw(GuildConfig.GetGuildWeeklyChestRewardPool(player.Data.CharacterLevel, guild.GuildLevel));
        reward.Type = RewardTypes.Chest;
        return new() { Reward = player.Claim(reward) };
    }
}
