/*
 * Pays out the rings that the ring cat has ready by now, provided that its system is open.
 */
namespace Tavrik.Server;

sealed class RingCatReceiveCommand : PlayerCommand<RingCatReceive, RingCatReceiveResult>
{
    protected override RingCatReceiveResult Execute(Player player, RingCatReceive request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.RingCat), TavrikStatusCode.SystemNotOpen);
        var rings = player.GetRingCatReceive(Now);
        // With 0 rings, the old time stays, so waiting time isn't lost.
        if (rings > 0) player.UpdateRingCatState(new() { LastReceiveTime = Now });
        return new() { Ring = player.Earn(CurrencyTypes.Ring, rings) };
    }
}
