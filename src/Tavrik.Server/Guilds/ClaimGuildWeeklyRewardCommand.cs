using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Claims the chest for a counter that was full at the end of a week, and resets the counter.</summary>
sealed class ClaimGuildWeeklyRewardCommand : PlayerCommand<ClaimGuildWeeklyReward, ClaimGuildWeeklyRewardResult>
{
    protected override ClaimGuildWeeklyRewardResult Execute(Player player, ClaimGuildWeeklyReward request)
    {
        var guild = Context.Guilds.GetOf(player.PlayerId);
        player.EndGuildWeekIfOver(guild);
        Require(player.Data.Guild.GetIsClaimable(request.RewardType), TavrikStatusCode.ConditionInvalid);
        player.Data.Guild.ResetPoint(request.RewardType);
        player.UpdatePlayerGuildData();
        var reward = player.Draw(GuildConfig.GetGuildWeeklyChestRewardPool(player.Data.CharacterLevel, guild.GuildLevel));
        reward.Type = RewardTypes.Chest;
        return new() { Reward = player.Claim(reward) };
    }
}
