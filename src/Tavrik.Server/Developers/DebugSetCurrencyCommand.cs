/*
 * Passes a currency type and a value from the request straight to the player; requires the
 * developer claim.
 */
namespace Tavrik.Server;

sealed class DebugSetCurrencyCommand : PlayerCommand<DebugSetCurrency, DebugSetCurrencyResult>
{
    public override string Claim => PlayerUser.Developer;

    protected override DebugSetCurrencyResult Execute(Player player, DebugSetCurrency request)
    {
        player.UpdateCurrency(request.Type, request.Value);
        return new();
    }
}
