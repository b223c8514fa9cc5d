/*
 * Lets the protecting cat guard a cooking hotpot if its system is open and its cooldown is over.
 */
namespace Tavrik.Server;

sealed class ProtectCookingSlotCommand : PlayerCommand<ProtectCookingSlot, ProtectCookingSlotResult>
{
    protected override ProtectCookingSlotResult Execute(Player player, ProtectCookingSlot request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.ProtectCat), TavrikStatusCode.SystemNotOpen);
        Require(player.Data.ProtectionCat.CoolDownFinishTime <= Now, TavrikStatusCode.ProtectionCatIsInCD);
        // Does the actual work. When it returns false, the request fails and isn't counted below.
        Require(player.ProtectCooking(request.Index), TavrikStatusCode.ProtctionFailed);
        player.Stats.HotpotProtectTimes++;
        return new();
    }
}
