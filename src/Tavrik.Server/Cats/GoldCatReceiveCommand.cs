namespace Tavrik.Server;

/// <summary>Takes what the cat has collected. Only a full purse stops it.</summary>
sealed class GoldCatReceiveCommand : PlayerCommand<GoldCatReceive, GoldCatReceiveResult>
{
    protected override GoldCatReceiveResult Execute(Player player, GoldCatReceive request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.GoldCat), TavrikStatusCode.SystemNotOpen);
        Require(!player.IsGoldFull(), TavrikStatusCode.GoldIsFull);
        var gold = player.GetGoldCatReceive(Now);
        // Or a part of a coin would be lost each time.
        if (gold > 0) player.UpdateGoldCatState(new() { LastReceiveTime = Now });
        return new() { Gold = player.Earn(CurrencyTypes.Gold, gold) };
    }
}
