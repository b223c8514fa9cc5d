/*
 * Takes one magic item from the player's stock during a running game, or charges diamonds if the
 * stock is empty and the request agrees to that.
 */
namespace Tavrik.Server;

/// <summary>Uses an item that the player holds, or one for diamonds.</summary>
sealed class UseMagicItemCommand : PlayerCommand<UseMagicItem, UseMagicItemResult>
{
    protected override UseMagicItemResult Execute(Player player, UseMagicItem request)
    {
        Require(player.IsPlaying, TavrikStatusCode.LevelNotStarted);
        Require(Enum.IsDefined(request.MagicItemType), TavrikStatusCode.RequestIsInvalid);
        // An item without a state counts as 0, which leads to the diamond branch. With 3 held, 2
        // remain.
        var count = player.GetMagicItemState(request.MagicItemType)?.CardNum ?? 0;
        if (count > 0) player.UpdateCardMagicItem(request.MagicItemType, count - 1);
        else
        {
            Require(request.ConsumeDiamond, TavrikStatusCode.NotEnoughMagicItem);
            player.Pay(CurrencyTypes.Diamond, ShopConfig.Default!.ConvertDiamondFromMagicItem(request.MagicItemType));
        }
        return new() { MagicItemType = request.MagicItemType };
    }
}
