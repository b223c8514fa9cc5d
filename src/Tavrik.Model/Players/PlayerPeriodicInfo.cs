namespace Tavrik.Model;

/// <summary>Counts the hotpots and cards since the last rare ones, so that the player gets another one in time.</summary>
[Record("727b9f29-d41e-4715-9ddd-f85264737410")]
public partial class PlayerPeriodicInfo
{
    public int HotpotPeriodicRare;
    public int HotpotPeriodicEpic;
    public int HotpotPeriodicLegend;
    public int CardPeriodicRare;
    public int CardPeriodicEpic;
    public int CardPeriodicLegend;

    static readonly RareValue[] _rarestFirst = [RareValue.Legend, RareValue.Epic, RareValue.Rare];

    /// <summary>Sets each count to a random value below its period.</summary>
    public void InitializeRandomValue(Random rnd)
    {
        foreach (var rare in _rarestFirst.Reverse()) HotpotCount(rare) = rnd.Next(HotpotPeriod(rare));
        foreach (var rare in _rarestFirst.Reverse()) CardCount(rare) = rnd.Next(CardPeriod(rare));
    }

    /// <summary>Counts a hotpot. Returns the rarity that is due and resets its count, or returns Normal if none is due.</summary>
    public RareValue IncreaseHotpotPeriodic()
    {
        foreach (var rare in _rarestFirst)
        {
            if (HotpotPeriod(rare) < 1 || ++HotpotCount(rare) <= HotpotPeriod(rare)) continue;
            HotpotCount(rare) = 0;
            return rare;
        }
        return RareValue.Normal;
    }

    public RareValue IncreaseCardPeriodic(RareValue hotpotRare) =>
        IncreaseCardPeriodic(QuorlGameConfig.Default?.GetCardHotpotPoints(hotpotRare) ?? 0, hotpotRare);

    /// <summary>
    /// Counts the points of a hotpot. Returns the rarity of the card that is due, or Normal if none is. It stays due
    /// until its count is reset.
    /// </summary>
    public RareValue IncreaseCardPeriodic(int points, RareValue hotpotRare)
    {
        foreach (var rare in _rarestFirst)
        {
            if (CardPeriod(rare) < 1) continue;
            CardCount(rare) += Math.Max(1, points);
            // Normal hotpots never contain legend cards.
            if (rare == RareValue.Legend && hotpotRare < RareValue.Rare) continue;
            if (CardCount(rare) > CardPeriod(rare)) return rare;
        }
        return RareValue.Normal;
    }

    public void ResetHotpotPeriodic(RareValue rare)
    {
        if (_rarestFirst.Contains(rare)) HotpotCount(rare) = 0;
    }

    public void ResetCardPeriodic(RareValue rare)
    {
        if (_rarestFirst.Contains(rare)) CardCount(rare) = 0;
    }

    // A period of 0 means that this rarity isn't counted.
    static int HotpotPeriod(RareValue rare) => Math.Max(0, QuorlGameConfig.Default?.GetHotpotPeriodic(rare) ?? 0);
    static int CardPeriod(RareValue rare) => Math.Max(0, QuorlGameConfig.Default?.GetCardPeriodic(rare) ?? 0);

    ref int HotpotCount(RareValue rare)
    {
        if (rare == RareValue.Legend) return ref HotpotPeriodicLegend;
        if (rare == RareValue.Epic) return ref HotpotPeriodicEpic;
        return ref HotpotPeriodicRare;
    }

    ref int CardCount(RareValue rare)
    {
        if (rare == RareValue.Legend) return ref CardPeriodicLegend;
        if (rare == RareValue.Epic) return ref CardPeriodicEpic;
        return ref CardPeriodicRare;
    }
}
