/*
 * Checks the arithmetic of the shop and game settings: diamonds for missing gold or waiting time,
 * prices of cards and slots, faster timers, and when a chest can be opened by an advertisement.
 * Configurations are built in place, and where a price depends on a record, Load puts it in the
 * data store before the call. The cases sit on the edges where rounding or a limit decides the
 * result.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Config;

public class PriceTests : ModelTest
{
    /// <summary>
    /// A started diamond is charged in full: 250 / 100 = 2.5 costs 3.
    /// </summary>
    [Theory]
    [InlineData(250, 100f, 3)]
    [InlineData(200, 100f, 2)]
    [InlineData(1, 5f, 1)]
    [InlineData(0, 100f, 0)]
    [InlineData(-5, 100f, 0)]
    [InlineData(1, 0f, int.MaxValue)] // a rate of 0 makes the price infinite, not zero
    [InlineData((1 << 24) + 1, 1f, 1 << 24)] // the division only has single precision
    public void DiamondsReplaceMissingGold(int gold, float rate, int diamonds) =>
        Assert.Equal(diamonds, new ShopConfig { DiamondGoldRate = rate }.ConvertDiamondFromGold(gold));

    /// <summary>
    /// The time loses its fraction before the quotient is rounded up. At a rate of 30, 90.99
    /// seconds count as 90 and cost 3, while 91 / 30 = 3.03 costs 4.
    /// </summary>
    [Theory]
    [InlineData(-0.5, 0)]
    [InlineData(0, 0)]
    [InlineData(59.9, 2)]
    [InlineData(90.99, 3)]
    [InlineData(91, 4)]
    public void DiamondsReplaceWaitingForWholeSeconds(double seconds, int diamonds) =>
        Assert.Equal(diamonds, new ShopConfig { DiamondCDTimeRate = 30 }.ConvertDiamondFromCDTime(TimeSpan.FromSeconds(seconds)));

    /// <summary>
    /// With two of five cards bought, the next costs 100 * 3, and three cost 300 + 400 + 500 =
    /// 1200. A fourth exceeds the 3 left and gives -1.
    /// </summary>
    [Theory]
    [InlineData(1, 300)]
    [InlineData(3, 1200)]
    [InlineData(4, -1)]
    [InlineData(0, 0)]
    public void EachCardOnOfferIsDearerThanTheOneBefore(int count, int gold)
    {
        // The shop's price is chosen by rarity, which comes from the pet's record and not from the
        // card.
        Load(("cat", new PetInfo { Rare = RareValue.Rare }));
        var shop = new ShopConfig { ShopCardPrices = [new() { Rare = RareValue.Rare, Count = 5, Prices = 100 }] };
        var card = new ShopCardItem { Card = "cat", Times = 2 };

        Assert.Equal(gold, card.GetLevelGold(shop, count));
        Assert.Equal(3, card.GetLevelUpRemainTimes(shop));
    }

    [Fact]
    public void SlotPricesAreSummedBeforeTheyAreCut()
    {
        var config = new QuorlGameConfig { OpenEquipPetSlotPrices = "prices" };
        // Three slots cost 3 * 100.6 = 301.8, cut to 301; cutting each price first would give 300.
        // Slots past the end of the table take its last price.
        Load(("prices", Values(0, 0, 100.6f)));

        Assert.Equal(301, config.GetOpenEquipPetSlotPrice(2, 3));
        Assert.Equal(0, config.GetOpenEquipPetSlotPrice(2, 0));
    }

    /// <summary>
    /// Only a scaled time is cut to whole seconds: 90 / 60 = 1.5 gives 1, whereas a scale of 1
    /// keeps 90.5.
    /// </summary>
    [Theory]
    [InlineData(1f, 90.5, 90.5)]
    [InlineData(60f, 90, 1)]
    [InlineData(60f, 59, 0)]
    [InlineData(0f, 90.5, 90.5)] // without a scale, time passes normally
    [InlineData(-2f, 90.5, 90.5)]
    public void TimersRunFasterInWholeSeconds(float scale, double seconds, double expected)
    {
        var config = new QuorlGameConfig { DebugTimeScale = scale };
        Assert.Equal(TimeSpan.FromSeconds(expected), config.GetTimeSpan(TimeSpan.FromSeconds(seconds)));
    }

    /// <summary>
    /// A chest without a price still takes advertisements after 3 purchases, a priced one only
    /// before the first.
    /// </summary>
    [Theory]
    [InlineData(false, false, 0, true)]
    [InlineData(true, false, 3, false)]
    [InlineData(true, true, 0, false)]
    [InlineData(true, true, 1, true)]
    public void AdvertisementOpensTheFirstChestOfTheDay(bool ads, bool priced, int bought, bool disabled)
    {
        var chest = new ShopChestConfig { RequireAds = ads, Currency = priced ? CurrencyTypes.Gold : CurrencyTypes.None, Value = 50 };
        Assert.Equal(disabled, new PlayerShopChestItem { BuyCount = bought }.GetAdDisabled(chest));
    }
}
