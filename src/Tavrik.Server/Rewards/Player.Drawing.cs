namespace Tavrik.Server;

// Draws the contents of chests and hotpots at the moment when they are opened.
partial class Player
{
    /// <summary>Draws a row of the pool, weighted by its rate, and then an amount from each of the row's ranges.</summary>
    public RewardInfo Draw(RewardPool? pool)
    {
        var reward = new RewardInfo();
        if (PickRow(pool?.PoolItems) is not { } row) return reward;
        reward.Gold = Between(row.GoldMin, row.GoldMax);
        reward.Diamond = Between(row.DiamondMin, row.DiamondMax);
        reward.Ring = Between(row.RingMin, row.RingMax);
        reward.Vitality = Between(row.VitalityMin, row.VitalityMax);
        DrawHotpots(reward, Between(row.HotpotMin, row.HotpotMax), row.HotpotRare);
        foreach (var cards in row.Cards)
        {
            // A percentage below 1 is the chance of getting the maximum instead of the minimum.
            var count = cards.Percentage >= 1 ? Between(cards.Min, cards.Max) : HasLuck(cards.Percentage) ? cards.Max : cards.Min;
            DrawCards(reward, cards.Rare, count, kinds: 1, newCardRate: null);
        }
        return reward;
    }

    /// <summary>Draws from the pool for the player's current rank.</summary>
    public RewardInfo Draw(RewardPoolEx? pool) => Draw(pool, GetRankLevel());

    public RewardInfo Draw(RewardPoolEx? pool, int rankLevel)
    {
        var reward = new RewardInfo();
        if (pool?.GetItem(Data.CharacterLevel, rankLevel) is not { } item) return reward;
        reward.Gold = Between(item.GoldMin, item.GoldMax);
        reward.Ring = Between(item.RingMin, item.RingMax);
        reward.Diamond = Between(item.DiamondMin, item.DiamondMax);
        reward.Vitality = Between(item.VitalityMin, item.VitalityMax);
        reward.Experience = Between(item.ExperienceMin, item.ExperienceMax);
        DrawHotpots(reward, Between(item.HotpotMin, item.HotpotMax), null);
        DrawCards(reward, item, pool.GetNewCardConfigObject()?.Rate);
        return reward;
    }

    /// <summary>Converts a single entry to a reward.</summary>
    public RewardInfo Draw(RewardItem item)
    {
        var reward = new RewardInfo();
        switch (item)
        {
            case RewardItemCurrency currency: reward.AddCurrency(currency.Currency, currency.Value); break;
            case RewardItemInventoryItem thing: reward.AddInventoryItem(thing.Item, thing.Count); break;
            case RewardItemHotpot hotpot: reward.Hotpots.Add(new() { Hotpot = hotpot.Hotpot }); break;
            case RewardItemCard card: reward.AddCard(card.Card, card.Count); break;
            case RewardItemRareCard cards: DrawCards(reward, cards.Rare, cards.Count, kinds: 1, newCardRate: null); break;
        }
        return reward;
    }

    RewardPoolItem? PickRow(List<RewardPoolItem>? rows)
    {
        if (rows is not { Count: > 0 }) return null;
        var rest = Random.NextDouble() * rows.Sum(row => row.PoolRate);
        return rows.Find(row => (rest -= row.PoolRate) < 0) ?? rows[^1];
    }

    // Both limits are inclusive. A maximum below the minimum is ignored.
    public int Between(int min, int max) => max <= min ? min : (int)Random.NextInt64(min, max + 1L);

    public bool HasLuck(float rate) => Random.NextDouble() < rate;

    void DrawHotpots(RewardInfo reward, int count, HotpotRareConfig? rates)
    {
        for (var i = 0; i < count; i++)
        {
            if (Internal.ReadTutorialHotpot() is { } first)
            {
                reward.Hotpots.Add(first);
                continue;
            }
            // After a long time without a rare hotpot, the player is guaranteed to get one.
            var due = Internal.Periodics.IncreaseHotpotPeriodic();
            var rare = rates is { Exist: true } ? rates.GetRandomRareValue(Random) : RareValue.Normal;
            if (due > rare) rare = due;
            Internal.Periodics.ResetHotpotPeriodic(rare);
            if (HotpotSlotItem.CreateRandomHotpot(Random, rare, Data.CharacterLevel) is { } hotpot) reward.Hotpots.Add(hotpot);
        }
    }
}
