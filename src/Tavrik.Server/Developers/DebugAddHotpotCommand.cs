/*
 * Gives the player a hotpot for a chosen duration, through the same claim that pays out rewards;
 * the command requires the developer claim.
 */
namespace Tavrik.Server;

sealed class DebugAddHotpotCommand : PlayerCommand<DebugAddHotpot, DebugAddHotpotResult>
{
    public override string Claim => PlayerUser.Developer;

    protected override DebugAddHotpotResult Execute(Player player, DebugAddHotpot request)
    {
        Require(request.GetHotpotObject() != null, TavrikStatusCode.DataNotFound);
        // A negative duration becomes 0.
        player.Claim(new() { Hotpots = [new() { Hotpot = request.Hotpot, Duration = Math.Max(request.Duration, 0) }] });
        return new() { ServerTime = Now };
    }
}
