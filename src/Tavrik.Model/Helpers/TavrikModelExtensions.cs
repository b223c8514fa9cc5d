namespace Tavrik.Model;

/// <summary>Small helpers for levels, rarities and hotpots.</summary>
public static class TavrikModelExtensions
{
    public static bool IsEpicOrLegend(this RareValue rare) => rare is RareValue.Epic or RareValue.Legend;

    /// <summary>Returns the number of stars for a score. Unlike in battles, it is enough to reach the required score.</summary>
    public static int GetStar(this LevelBasicInfo level, int score) =>
        score >= level.ScoreStar3 ? 3 : score >= level.ScoreStar2 ? 2 : score >= level.ScoreStar1 ? 1 : 0;

    /// <summary>Returns the hotpots that can still be taken. Those that are already done can't.</summary>
    public static IEnumerable<HotpotBattleItem> AllHotpots(this IEnumerable<HotpotBattleItem> items, DateTime now) =>
        items.Where(item => !string.IsNullOrEmpty(item?.Hotpot) && (!item.HasFinishTime || item.FinishTime > now));

    public static IEnumerable<HotpotBattleItem> PreparingHotpots(this IEnumerable<HotpotBattleItem> items, DateTime now) =>
        items.AllHotpots(now).Where(item => !item.IsCookingHotpot);

    public static IEnumerable<HotpotBattleItem> CookingHotpots(this IEnumerable<HotpotBattleItem> items, DateTime now) =>
        items.AllHotpots(now).Where(item => item.IsCookingHotpot);

    public static IEnumerable<HotpotBattleItem> LowLevel(this IEnumerable<HotpotBattleItem> items) =>
        items.Where(item => item.GetHotpotObject()?.Rare == RareValue.Normal);

    public static IEnumerable<HotpotBattleItem> MidLevel(this IEnumerable<HotpotBattleItem> items) =>
        items.Where(item => item.GetHotpotObject()?.Rare == RareValue.Rare);

    public static IEnumerable<HotpotBattleItem> HighLevel(this IEnumerable<HotpotBattleItem> items) =>
        items.Where(item => item.GetHotpotObject()?.Rare.IsEpicOrLegend() == true);

    public static float GetRateValueSafe(this float rate) => Math.Clamp(rate, 0, 1);
}
