/*
 * Exchanges a fixed number of chest items for cards of a single pet, the number of which depends
 * on the character's level.
 */
namespace Tavrik.Server;

/// <summary>Opens the season's chest with the items that the player has collected for it.</summary>
sealed class ClaimSeasonChestRewardCommand : PlayerCommand<ClaimSeasonChestReward, ClaimSeasonChestRewardResult>
{
    protected override ClaimSeasonChestRewardResult Execute(Player player, ClaimSeasonChestReward request)
    {
        Require(!request.Ads, TavrikStatusCode.RequireAds);
        Require(player.CanClaimSeasonChestReward(), TavrikStatusCode.NotEnoughCard);
        var config = SeasonConfig.Default!;
        player.RemoveInventoryItem(config.ChestInventoryItem, config.ChestItemCount);

        // Levels start at 1 and the values at index 0, so level 5 reads index 4. Without a table,
        // the initial count applies.
        var count = config.GetChestCardCountLvUpObject()?.GetValue(player.Data.CharacterLevel - 1) ?? config.ChestCardCountInit;
        var reward = new RewardInfo { Type = RewardTypes.Chest };
        reward.AddCard(player.PickNeediest(config.ChestPets), (int)count);
        return new() { Reward = player.Claim(reward) };
    }
}
