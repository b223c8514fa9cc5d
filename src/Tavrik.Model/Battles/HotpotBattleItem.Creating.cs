namespace Tavrik.Model;

// Creates the hotpots that an attacker can win, either from a player's data or at random.
partial class HotpotBattleItem
{
    /// <summary>Returns a player's unprotected hotpots: first the stored ones, then those on stoves.</summary>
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

    /// <summary>
    /// Creates a random hotpot. It is done after its cooking time or, if <paramref name="randomDuration"/> is set,
    /// after a random time between half of it and the whole.
    /// </summary>
    public static HotpotBattleItem? CreateRandomHotpot(Random rnd, DateTime now, bool randomDuration) =>
        Create(HotpotInfo.GetRandomHotpotKey(rnd, null), now, time => randomDuration
            ? time / 2 + (int)(rnd.NextDouble() * (time / 2)) : time);

    /// <summary>
    /// Creates a random hotpot of a computer opponent, whose rarity is drawn first. A random duration is at least 80%
    /// of the cooking time.
    /// </summary>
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
