namespace Tavrik.Server;

/// <summary>Shortens the cooking of a hotpot for an advertisement.</summary>
sealed class AdsCookingSpeedUpCommand : PlayerCommand<AdsCookingSpeedUp, AdsCookingSpeedUpResult>
{
    protected override AdsCookingSpeedUpResult Execute(Player player, AdsCookingSpeedUp request)
    {
        player.CountAd(player.Ads is { CookingSpeedUpEnabled: true }, isLimited: true);
        player.Stats.CookingAds++;
        var stove = player.GetCookingSlotAt(request.CookingIndex);
        Require(stove?.State == CookingSlotStates.HasHotPot && stove.FinishTime > Now, TavrikStatusCode.SlotIsEmpty);

        var gain = QuorlGameConfig.Default!.GetTimeSpan(TimeSpan.FromMinutes(player.Ads!.CookingSpeedUpM));
        if (gain > stove.FinishTime - Now) gain = stove.FinishTime - Now;
        stove.FinishTime -= gain;
        // Without a cat's protection, this field contains the time when the cooking started. It moves as well. Otherwise,
        // the hotpot would look like a small one, which needs less time.
        if (stove.ProtectionDuration == 0) stove.ProtectionFinishTime -= gain;
        player.UpdateCookingSlot(request.CookingIndex, stove);
        return new();
    }
}
