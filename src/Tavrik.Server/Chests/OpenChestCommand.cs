/*
 * Checks the advertisement rule, then lets one method per chest type check its own condition, take
 * its price and draw a reward. The shared end marks the reward as a chest and claims it for the
 * player. A failed check throws at any point, and the command's changes are undone.
 */
namespace Tavrik.Server;

/// <summary>
/// Opens the timer, challenge or ring chest. Chests in the shop have their own command, <see cref="ShopOpenChestCommand"/>.
/// </summary>
sealed class OpenChestCommand : PlayerCommand<OpenChest, OpenChestResult>
{
    protected override OpenChestResult Execute(Player player, OpenChest request)
    {
        // The later star chests of a day can require an advertisement.
        var ads = request.ChestType == ChestTypes.Challenge && player.Ads is { StarChestAdditionEnabled: true } offer ? offer : null;
        // Without an advertisement, chests open only while Times is below the index. If the index
        // is 2, Times 0 and 1 pass, and Times 2 needs an advertisement.
        if (request.Ads)
        {
            player.CountAd(ads != null);
            player.Stats.StarChestAds++;
        }
        else Require(ads == null || player.Data.ChallengeChest.Times < ads.StarChestAdditionIndex, TavrikStatusCode.RequireAds);
        var reward = request.ChestType switch
        {
            ChestTypes.Timer => OpenTimerChest(player),
            ChestTypes.Challenge => OpenChallengeChest(player),
            ChestTypes.Ring => OpenRingChest(player),
            _ => throw new TavrikException(TavrikStatusCode.RequestIsInvalid),
        };
        reward.Type = RewardTypes.Chest;
        return new() { IsSuccess = true, Rewards = player.Claim(reward) };
    }

    static RewardInfo OpenTimerChest(Player player)
    {
        Require(player.CanGetTimerChestReward(Now), TavrikStatusCode.TimeIsNotUp);
        player.UpdateChestTime();
        return player.Draw(QuorlGameConfig.Default!.GetTimerChestRewardObject());
    }

    // Each challenge chest requires more stars than the last.
    static RewardInfo OpenChallengeChest(Player player)
    {
        // The stage's price is subtracted and the rest is kept: 25 stars at a price of 10 leave
        // 15.
        Require(player.CanGetChallengeChestReward(), TavrikStatusCode.NotEnoughStar);
        var (stage, chest) = (player.GetChallengeCatConfig(0)!, player.Data.ChallengeChest);
        player.UpdateChestChallenge(chest.Value - stage.Star, chest.Times + 1);
        var reward = player.Draw(QuorlGameConfig.Default!.GetChallengeChestRewardObject());
        reward.AddCurrency(CurrencyTypes.Diamond, player.Between(stage.DiamondMin, stage.DiamondMax));
        return reward;
    }

    static RewardInfo OpenRingChest(Player player)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.RingCat), TavrikStatusCode.SystemNotOpen);
        // The price is the same at each character level. The level only selects the pool from
        // which the reward is drawn.
        player.Pay(CurrencyTypes.Ring, PlayerConfig.Default!.CurrencyBankingMax);
        return player.Draw(QuorlGameConfig.Default!.GetRingChestRewardPool(player.Data.CharacterLevel));
    }
}
