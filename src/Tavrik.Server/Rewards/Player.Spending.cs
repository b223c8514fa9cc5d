/*
 * Checks that the player can afford a price, takes it and books it in the statistics. Pay works
 * out what is missing, has InDiamonds convert that part if diamonds may help, and calls itself to
 * take those diamonds before Spend takes the rest. Lack supplies the status code when the request
 * is rejected.
 */
namespace Tavrik.Server;

// Takes payments from the player. All prices in a currency go through Pay.
partial class Player
{
    /// <summary>
    /// Takes a price from the player, or rejects the request. If <paramref name="diamondsHelpOut"/> is true, diamonds
    /// pay for the part that the player can't afford.
    /// </summary>
    public void Pay(CurrencyTypes currency, int price, bool diamondsHelpOut = false, DiamondActionTypes reason = DiamondActionTypes.None)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(price);
        if (price == 0 || currency == CurrencyTypes.None) return;
        // Vitality that has recovered by now must count towards the balance before it is compared
        // with the price.
        if (currency == CurrencyTypes.Vitality) RecoverVitality();
        var missing = Math.Max(price - GetCurrency(currency), 0);
        if (missing > 0)
        {
            // With 70 gold and a price of 100, 30 are missing: their price in diamonds is paid
            // first, then the 70 gold. The inner call doesn't allow help, so too few diamonds
            // reject the request before any gold is taken.
            if (!diamondsHelpOut || InDiamonds(currency, missing) is not { } diamonds) throw new TavrikException(Lack(currency));
            Pay(CurrencyTypes.Diamond, diamonds, reason: reason);
        }
        Spend(currency, price - missing);
        // Missing diamonds can't be replaced, so the full price has been taken here.
        if (currency == CurrencyTypes.Diamond) OnNotify(new DiamondActionNotify { Value = -price, ActionType = reason });
    }

    void Spend(CurrencyTypes currency, int amount)
    {
        UpdateCurrency(currency, GetCurrency(currency) - amount);
        if (currency == CurrencyTypes.Gold) Stats.GoldConsume += amount;
        if (currency == CurrencyTypes.Ring) Stats.RingConsume += amount;
        if (currency == CurrencyTypes.Diamond) Stats.DiamondConsume += amount;
    }

    /// <summary>
    /// Null means that diamonds can't replace the currency, so Pay rejects the request.
    /// </summary>
    static int? InDiamonds(CurrencyTypes currency, int amount) => currency switch
    {
        CurrencyTypes.Gold => ShopConfig.Default!.ConvertDiamondFromGold(amount),
        CurrencyTypes.Ring => ShopConfig.Default!.ConvertDiamondFromRing(amount),
        CurrencyTypes.Vitality => ShopConfig.Default!.ConvertDiamondFromVitality(amount),
        _ => null,
    };

    static TavrikStatusCode Lack(CurrencyTypes currency) => currency switch
    {
        CurrencyTypes.Vitality => TavrikStatusCode.NotEnoughVitality,
        CurrencyTypes.Gold => TavrikStatusCode.NotEnoughGold,
        CurrencyTypes.Diamond => TavrikStatusCode.NotEnoughDiamond,
        CurrencyTypes.Star => TavrikStatusCode.NotEnoughStar,
        CurrencyTypes.Ring => TavrikStatusCode.NotEnoughRing,
        CurrencyTypes.Rank => TavrikStatusCode.NotEnoughRank,
        _ => TavrikStatusCode.NotEnoughBankingCurrency,
    };
}
