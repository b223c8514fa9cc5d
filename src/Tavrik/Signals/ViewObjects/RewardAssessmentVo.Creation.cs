/*
 * Turns the configured reward pools into the lowest and highest amounts that the tips show. A
 * chest type selects one pool, which a Create overload reduces to ranges. A hotpot adds up the
 * ranges of four pools for each of its types and then scales the gold. Missing configuration isn't
 * an error on these paths: it leads to ranges of 0.
 */
namespace Tavrik.ClientModel;

// Calculates the ranges for chests, hotpots and single pools.
partial class RewardAssessmentVo
{
    /// <summary>
    /// The RankLevel of the value isn't passed on, because no chest pool is chosen by rank.
    /// </summary>
    public static RewardAssessmentVo CreateChest(ChestDetailVo value) =>
        CreateChest(value.ChestType, value.CharacterLevel, value.GuildLevel);

    /// <summary>
    /// The character level matters only for ring and guild chests, and the guild level only for
    /// guild chests.
    /// </summary>
    public static RewardAssessmentVo CreateChest(ChestTypes chestType, int charLevel, int guildLevel)
    {
        // If this is null, the pools read from it are null too, and Create turns them into ranges
        // of 0. The guild pool doesn't depend on it.
        var config = QuorlGameConfig.Default;
        // The declared return type of each getter, RewardPoolEx or RewardPool, selects the Create
        // overload. Changing that type changes how the ranges are calculated.
        return chestType switch
        {
            ChestTypes.Timer => Create(config?.GetTimerChestRewardObject()),
            ChestTypes.Challenge => Create(config?.GetChallengeChestRewardObject()),
            ChestTypes.GoldBuying => Create(config?.GetGoldChestRewardObject()),
            ChestTypes.Level => Create(config?.GetLevelChestRewardObject()),
            ChestTypes.Ring => Create(config?.GetRingChestRewardPool(charLevel)),
            ChestTypes.Guild => Create(GuildConfig.GetGuildWeeklyChestRewardPool(charLevel, guildLevel)),
            _ => new(),
        };
    }

    public static RewardAssessmentVo CreateHotpot(HotpotDetailVo value) => CreateHotpot(value.Quality, value.RankLV, value.Type);

    /// <param name="rare">1 for rare, 2 for epic, 3 for legend. All other numbers are normal.</param>
    /// <param name="rankLV">The player's rank, from 1.</param>
    public static RewardAssessmentVo CreateHotpot(int rare, int rankLV, HotpotTypes type) =>
        type == HotpotTypes.All ? CreateHotpotAll(rare, rankLV) : CreateHotpots(rare, rankLV, type);

    /// <summary>Returns the ranges for a hotpot whose type isn't known yet. They are the sum of the ranges of four types.</summary>
    public static RewardAssessmentVo CreateHotpotAll(int rare, int rankLv) =>
        CreateHotpots(rare, rankLv, HotpotTypes.Ring, HotpotTypes.Vitality, HotpotTypes.Experience, HotpotTypes.Diamond);

    /// <summary>
    /// Lowest amounts are added to lowest and highest to highest, over all types and pools. Ranges
    /// of 1 to 3 and 2 to 5 become 3 to 8.
    /// </summary>
    static RewardAssessmentVo CreateHotpots(int rare, int rankLV, params ReadOnlySpan<HotpotTypes> types)
    {
        var sum = new RewardAssessmentVo();
        foreach (var type in types)
        {
            // A type without an entry for this rarity adds nothing, and the other types still
            // count.
            if (HotpotInfo.GetHotpotInfo(type, GetHotpotRare(rare)) is not { } hotpot) continue;
            // Ranks start at 1 but the pools are asked for from 0, so rank 1 asks for 0.
            sum.Add(Create(hotpot.GetRewardPoolA(rankLV - 1)));
            sum.Add(Create(hotpot.GetRewardPoolB(rankLV - 1)));
            sum.Add(Create(hotpot.GetRewardPoolC(rankLV - 1)));
            sum.Add(Create(hotpot.GetRewardPoolD(rankLV - 1)));
        }
        // The rate applies only to gold, and once, after the sum is complete. The casts cut off
        // fractions: at a rate of 1.5, sums of 5 and 9 become 7 and 13. Scaling each pool
        // separately would cut off more. Without configuration the gold stays as it is.
        var goldRate = QuorlGameConfig.Default?.HotpotGoldRate ?? 1;
        sum.GoldMin = (int)(goldRate * sum.GoldMin);
        sum.GoldMax = (int)(goldRate * sum.GoldMax);
        return sum;
    }

    /// <summary>
    /// C# doesn't check a cast from a number to an enum, so the range is tested first. 2 is cast,
    /// while 0, 4 and -1 become Normal.
    /// </summary>
    public static RareValue GetHotpotRare(int index) => index is >= 1 and <= 3 ? (RareValue)index : RareValue.Normal;

    /// <summary>
    /// Returns ranges that cover all rows of a pool. Players only get the row of their own level, so use this for pools
    /// with a single row.
    /// </summary>
    public static RewardAssessmentVo Create(RewardPoolEx? info)
    {
        var result = new RewardAssessmentVo();
        // Covers a null pool, a null list and an empty one. Below, card counts have one number per
        // row, so a single row gives the same lowest and highest count, and rows with 3 and 5
        // cards give 3 to 5.
        if (info?.PoolItems is not { Count: > 0 } rows) return result;
        (result.HotpotMin, result.HotpotMax) = Range(rows, row => row.HotpotMin, row => row.GetHotpotMax());
        (result.CardMin, result.CardMax) = Range(rows, row => row.PetCardCount);
        (result.GoldMin, result.GoldMax) = Range(rows, row => row.GoldMin, row => row.GetGoldMax());
        (result.RingMin, result.RingMax) = Range(rows, row => row.RingMin, row => row.GetRingMax());
        (result.VitalityMin, result.VitalityMax) = Range(rows, row => row.VitalityMin, row => row.GetVitalityMax());
        (result.ExperienceMin, result.ExperienceMax) = Range(rows, row => row.ExperienceMin, row => row.GetExperienceMax());
        (result.DiamondMin, result.DiamondMax) = Range(rows, row => row.DiamondMin, row => row.GetDiamondMax());
        (result.RCardMin, result.RCardMax) = Range(rows, row => row.PetCardMinR);
        (result.SRCardMin, result.SRCardMax) = Range(rows, row => row.PetCardMinSR);
        (result.SSRCardMin, result.SSRCardMax) = Range(rows, row => row.PetCardMinSSR);
        return result;
    }

    /// <summary>Returns ranges that cover all rows of a pool. A reward comes from one of them.</summary>
    public static RewardAssessmentVo Create(RewardPool? info)
    {
        // Experience isn't set in this overload and stays 0.
        var result = new RewardAssessmentVo();
        if (info?.PoolItems is not { Count: > 0 }) return result;
        (result.HotpotMin, result.HotpotMax) = (info.GetHotpotMin(), info.GetHotpotMax());
        (result.GoldMin, result.GoldMax) = (info.GetGoldMin(), info.GetGoldMax());
        (result.RingMin, result.RingMax) = (info.GetRingMin(), info.GetRingMax());
        (result.VitalityMin, result.VitalityMax) = (info.GetVitalityMin(), info.GetVitalityMax());
        (result.DiamondMin, result.DiamondMax) = (info.GetDiamondMin(), info.GetDiamondMax());

        // Puts the card entries of all rows into one list, which is then filtered by rarity. The
        // ranges describe single entries, not the sum of a row: entries of 1 to 2 and 3 to 5 give
        // 1 to 5. A rarity without entries gets 0.
        var cards = info.PoolItems.SelectMany(row => row.Cards).ToList();
        (result.CardMin, result.CardMax) = Range(cards, card => card.Min, card => card.Max);
        (result.RCardMin, result.RCardMax) = RangeOf(RareValue.Rare);
        (result.SRCardMin, result.SRCardMax) = RangeOf(RareValue.Epic);
        (result.SSRCardMin, result.SSRCardMax) = RangeOf(RareValue.Legend);
        return result;

        (int, int) RangeOf(RareValue rare) => Range(cards.FindAll(card => card.Rare == rare), card => card.Min, card => card.Max);
    }

    /// <summary>
    /// Min and Max throw for an empty list of numbers, hence the test. The two ends can come from
    /// different rows: 1 to 4 and 3 to 9 give 1 to 9. Without a second selector, the first one
    /// supplies both ends.
    /// </summary>
    static (int Min, int Max) Range<T>(List<T> rows, Func<T, int> least, Func<T, int>? most = null) =>
        rows.Count == 0 ? default : (rows.Min(least), rows.Max(most ?? least));
}
