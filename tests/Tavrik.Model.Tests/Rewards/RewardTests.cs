/*
 * Checks the arithmetic of rewards, the choice of a pool item by rank, and draws by weight. The
 * card tests build their input with Card and compare the compact text from Cards. The draw tests
 * pass fixed numbers in through Draws, so each outcome can be calculated by hand.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Rewards;

public class RewardTests : ModelTest
{
    /// <summary>
    /// Three cards of B with strengthen 2 read "B3/2", so one string compares the cards, their
    /// values and their order.
    /// </summary>
    static string Cards(RewardInfo reward) => string.Join(' ', reward.Cards.Select(c => $"{c.PetCard}{c.Count}/{c.Strengthen}"));
    static CardInstance Card(string pet, int count, int strengthen = 0) => new() { PetCard = pet, Count = count, Strengthen = strengthen };

    [Fact]
    public void CombiningAddsUpAndLeavesBothAsTheyWere()
    {
        var first = new RewardInfo
        {
            Type = RewardTypes.Star3, Gold = 5, Cards = [Card("A", 1, 1), Card("B", 2)],
            Hotpots = [new() { Hotpot = "one" }],
        };
        // B is in both rewards, and C twice in this one, so merging is tested across the rewards
        // and within one of them.
        var second = new RewardInfo
        {
            Gold = 2, Jam = 3, Cards = [Card("B", 3, 2), Card("C", 1), Card("C", 4)],
            Hotpots = [new() { Hotpot = "two" }],
        };

        var both = first.Combine(second);

        Assert.Equal((RewardTypes.Star3, 7, 3), (both.Type, both.Gold, both.Jam));
        // B adds up to 2 + 3 = 5 and C to 1 + 4 = 5, while A is taken over unchanged.
        Assert.Equal("A1/1 B5/2 C5/0", Cards(both));
        Assert.Equal(["one", "two"], both.Hotpots.Select(h => h.Hotpot));
        Assert.Equal("A1/1 B2/0", Cards(first));
        Assert.Equal("B3/2 C1/0 C4/0", Cards(second));
    }

    /// <summary>
    /// Rounding goes towards positive infinity, so 4.5 becomes 5 and -1.5 becomes -1. In double
    /// precision, 100 times 1.1f would be slightly more than 110 and give 111.
    /// </summary>
    [Theory]
    [InlineData(3, 1.5f, 5)]
    [InlineData(100, 1.1f, 110)]
    [InlineData(50, 1.2f, 61)] // with single precision, the product is slightly more than 60
    [InlineData(-3, 0.5f, -1)]
    public void MultiplyingRoundsUpInSinglePrecision(int amount, float rate, int expected)
    {
        var reward = new RewardInfo { Gold = amount, Cards = [Card("A", amount, 7)] };
        reward.Multiply(rate);
        // The rate applies to the count of a card but not to its strengthen value, which stays 7.
        Assert.Equal((expected, expected, 7), (reward.Gold, reward.Cards[0].Count, reward.Cards[0].Strengthen));
    }

    [Fact]
    public void OnlyWhatARewardCarriesCanBeAdded()
    {
        var reward = new RewardInfo { Type = RewardTypes.Cat };
        Assert.False(reward.AddCurrency(CurrencyTypes.Star, 5));
        Assert.False(reward.AddCard("", 1));
        Assert.True(reward.IsEmpty());

        // A negative amount is accepted, but it doesn't make the reward count as filled.
        Assert.True(reward.AddCurrency(CurrencyTypes.Sala, -2));
        Assert.True(reward.IsEmpty());
        Assert.True(reward.AddCard("A", 2) && reward.AddCard("A", 2));
        Assert.Equal("A4/0", Cards(reward));
        Assert.False(reward.IsEmpty());
    }

    /// <summary>
    /// Ranks 0 and 1 both get the first item, and a rank beyond the end gets the last one. The
    /// items set only GoldMin, so GetGoldMax has to fall back on it.
    /// </summary>
    [Theory]
    [InlineData(0, 10)]
    [InlineData(1, 10)]
    [InlineData(2, 20)]
    [InlineData(99, 20)]
    public void PoolGrowsWithTheRank(int rankLevel, int gold)
    {
        var pool = new RewardPoolEx { PoolItems = [new() { GoldMin = 10 }, new() { GoldMin = 20 }] };
        Assert.Equal(gold, pool.GetItem(characterLevel: 5, rankLevel)!.GetGoldMax());
    }

    [Theory]
    [InlineData(0, "one")]
    [InlineData(0.249, "one")]
    [InlineData(0.25, "three")]
    [InlineData(0.999, "three")]
    public void HotpotsAreDrawnByWeight(double draw, string expected)
    {
        // The weights add up to 4, so "one" covers draws below 0.25 and "three" the rest. A draw
        // of exactly 0.25 already belongs to "three", and the entry without a weight is skipped.
        Load(
            ("one", new HotpotInfo { RandomWeight = 1 }),
            ("never", new HotpotInfo()),
            ("three", new HotpotInfo { RandomWeight = 3 }));
        var draws = new Draws(draw);
        Assert.Equal(expected, HotpotInfo.GetRandomHotpotKey(draws, (HotpotRareConfig?)null));
        // The supplied number must have been used up by the choice.
        Assert.Equal(0, draws.Left);
    }

    /// <summary>
    /// With weights 2, 1 and 1, the limits lie at 2/4 = 0.5 and 3/4 = 0.75, and each limit belongs
    /// to the rarity above it.
    /// </summary>
    [Theory]
    [InlineData(0.49, RareValue.Normal)]
    [InlineData(0.5, RareValue.Epic)]
    [InlineData(0.75, RareValue.Legend)]
    public void RarityIsDrawnByWeight(double draw, RareValue rare) => Assert.Equal(rare,
        new HotpotRareConfig { HotpotRate_N = 2, HotpotRate_SR = 1, HotpotRate_SSR = 1 }.GetRandomRareValue(new Draws(draw)));
}
