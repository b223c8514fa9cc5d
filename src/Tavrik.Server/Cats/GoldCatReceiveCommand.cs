namespace Tavrik.Server;

/// <summary>Collects the gold that the cat has produced, unless the player's purse is full.</summary>
sealed class GoldCatReceiveCommand : PlayerCommand<GoldCatReceive, GoldCatReceiveResult>
{
    protected override GoldCatReceiveResult Execute(Player player, GoldCatReceive request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.GoldCat), TavrikStatusCode.SystemNotOpen);
        Require(!player.IsGoldFull(), TavrikStatusCode.GoldIsFull);
        var gold = player.GetGoldCatReceive(Now);
        // The time is only reset when there is a whole coin to collect. Otherwise, the fraction would be lost each time.
        if (gold > 0) player.UpdateGoldCatState(new() { LastReceiveTime = Now });
        return new() { Gold = player.Earn(CurrencyTypes.Gold, gold) };
    }
}
