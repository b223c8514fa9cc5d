namespace Tavrik.Model;

// The hotpots to win: a player's own, or generated ones.
public partial class HotpotBattleItem
{
    /// <summary>The hotpots without protection, waiting ones first.</summary>
    public static List<HotpotBattleItem> ConvertFromGameData(GameData data, DateTime now)
    {
        var waiting = data.HotpotSlots.Index()
            .Where(slot => slot.Item is { State: HotpotSlotStates.HasHotpot, Protection: false })
            .Select(slot => new HotpotBattleItem(slot.Item, slot.Index));
        var cooking = data.CookingSlots.Index()
            .Where(slot => slot.Item is { State: CookingSlotStates.HasHotPot } stove
                && now > stove.ProtectionFinishTime && now < stove.FinishTime)
            .Select(slot => new HotpotBattleItem
            {
                IsCookingHotpot = true, Index = slot.Index, Hotpot = slot.Item.Hotpot,
                    HasFinishTime = true, FinishTime = slot.Item.FinishTime,
            });
        return [.. waiting, .. cooking];
    }

    /// <summary>A hotpot that is done after its cooking time, or after a random part of the second half.</summary>
    public static HotpotBattleItem? CreateRandomHotpot(Random rnd, DateTime now, bool randomDuration) =>
        Create(HotpotInfo.GetRandomHotpotKey(rnd, null), now, time => randomDuration
            ? time / 2 + (int)(rnd.NextDouble() * (time / 2)) : time);

    /// <summary>The same for an opponent who is no player: a rarity is drawn first, and at most a fifth of the time is left out.</summary>
    public static HotpotBattleItem? CreateRandomHotpot(Random rnd, HotpotRareConfig? npcHotpotConfig, DateTime now, bool randomDuration) =>
        Create(HotpotInfo.GetRandomHotpotKey(rnd, npcHotpotConfig), now, time => randomDuration
            ? (int)(0.8 * time + 0.2 * time * rnd.NextDouble()) : time);

    static HotpotBattleItem? Create(string? key, DateTime now, Func<int, int> durationOf)
    {
        if (DataStorage.GetObject<HotpotInfo>(key) is not { } hotpot) return null;
        var duration = durationOf(hotpot.CookingDuration);
        return new HotpotBattleItem
        {
            Hotpot = key!, HasFinishTime = true,
                FinishTime = now.AddSeconds(QuorlGameConfig.Default?.GetWholeSeconds(duration) ?? duration),
        };
    }
}
