/*
 * Hands the notification from the request to the player as it stands; the command requires the
 * developer claim.
 */
namespace Tavrik.Server;

sealed class DebugAddBattleNotifyCommand : PlayerCommand<DebugAddBattleNotify, DebugAddBattleNotifyResult>
{
    public override string Claim => PlayerUser.Developer;

    protected override DebugAddBattleNotifyResult Execute(Player player, DebugAddBattleNotify request)
    {
        player.AddBattleNotify(request.Notify);
        return new();
    }
}
