namespace Tavrik.Model;

// The hotpots that a winner can take. More stars bring rarer ones.
partial class BattleMatchInfo
{
    public bool HasHotpot(DateTime now) => Hotpots.AllHotpots(now).Any();
    public bool HasHotpot_HighLevel(DateTime now) => Hotpots.AllHotpots(now).HighLevel().Any();
    public bool HasHotpot_MidLevel(DateTime now) => Hotpots.AllHotpots(now).MidLevel().Any();
    public bool HasHotpot_LowLevel(DateTime now) => Hotpots.AllHotpots(now).LowLevel().Any();

    /// <summary>Whether there is a hotpot of the rarity that the stars earn.</summary>
    public bool HasHotpot(DateTime now, int star) => star switch
    {
        >= 3 => HasHotpot_HighLevel(now),
        2 => HasHotpot_MidLevel(now),
        1 => HasHotpot_LowLevel(now),
        _ => false,
    };

    /// <summary>Returns a random hotpot, or null if there is none.</summary>
    public HotpotBattleItem? GetRandomHotpots(Random rnd) => Hotpots.AllHotpots(ModelClock.Now).ToList().GetRandomListItem(rnd);

    /// <summary>Returns a random hotpot of the rarity that the stars earn. If there is none, it is a more common one.</summary>
    public HotpotBattleItem? GetRandomHotpots(Random rnd, int star) =>
        (star >= 3 ? GetRandomHotpots_HighLovel(rnd) : null)
        ?? (star >= 2 ? GetRandomHotpots_MidLovel(rnd) : null)
        ?? (star >= 1 ? GetRandomHotpots_LowLovel(rnd) : null);

    public HotpotBattleItem? GetRandomHotpots_HighLovel(Random rnd) => Draw(rnd, TavrikModelExtensions.HighLevel);
    public HotpotBattleItem? GetRandomHotpots_MidLovel(Random rnd) => Draw(rnd, TavrikModelExtensions.MidLevel);
    public HotpotBattleItem? GetRandomHotpots_LowLovel(Random rnd) => Draw(rnd, TavrikModelExtensions.LowLevel);

    // A hotpot on a stove is only taken if no stored one has this rarity.
    HotpotBattleItem? Draw(Random rnd, Func<IEnumerable<HotpotBattleItem>, IEnumerable<HotpotBattleItem>> ofRarity)
    {
        var now = ModelClock.Now;
        var hotpots = ofRarity(Hotpots.PreparingHotpots(now)).ToList();
        if (hotpots.Count == 0) hotpots = [.. ofRarity(Hotpots.CookingHotpots(now))];
        return hotpots.GetRandomListItem(rnd);
    }
}
