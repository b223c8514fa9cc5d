/*
 * Counts the advertisement first, so that nothing is given if CountAd throws, and replies with the
 * vitality that Give returns.
 */
namespace Tavrik.Server;

/// <summary>Restores some vitality for an advertisement.</summary>
sealed class AdsRecoverVitalityCommand : PlayerCommand<AdsRecoverVitality, AdsRecoverVitalityResult>
{
    protected override AdsRecoverVitalityResult Execute(Player player, AdsRecoverVitality request)
    {
        player.CountAd(player.Ads is { VitalityRecoverEnabled: true }, isLimited: true);
        player.Stats.VitalityAds++;
        return new() { VitalityRecover = player.Give(new() { Vitality = player.Ads!.VitalityRecoverCount }).Vitality };
    }
}
