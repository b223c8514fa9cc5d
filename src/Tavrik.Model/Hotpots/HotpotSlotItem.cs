namespace Tavrik.Model;

/// <summary>A slot for a stored hotpot.</summary>
[Record("c06c258f-8feb-4122-9e43-378ceddfd6c9")]
public partial class HotpotSlotItem
{
    public HotpotSlotStates State;
    [Key<HotpotInfo>] public string Hotpot;
    public int Rank;
    public int Duration;
    public bool Protection;

    /// <summary>Whether the hotpot cooks in less than half of the time that others of its kind need. A new player's first ones do.</summary>
    public bool IsSmall() => Duration > 0 && Duration < GetHotpotObject()?.CookingDuration / 2;

    public static HotpotSlotItem? CreateRandomHotpot(Random rnd, HotpotRareConfig? config) =>
        Create(HotpotInfo.GetRandomHotpotKey(rnd, config));
    public static HotpotSlotItem? CreateRandomHotpot(Random rnd, RareValue rare) => Create(HotpotInfo.GetRandomHotpotKey(rnd, rare));

    /// <summary>
    /// Creates a random hotpot that players of a character level can get. If there is none of this rarity, it is a more common one.
    /// </summary>
    public static HotpotSlotItem? CreateRandomHotpot(Random rnd, RareValue rare, int characterLevel)
    {
        while (rare > RareValue.Normal && HotpotInfo.GetRandomHotpotKey(rnd, rare, characterLevel) == null) rare--;
        return Create(HotpotInfo.GetRandomHotpotKey(rnd, rare, characterLevel));
    }

    static HotpotSlotItem? Create(string? key) => DataStorage.GetObject<HotpotInfo>(key) is not { } hotpot ? null : new HotpotSlotItem
    {
        State = HotpotSlotStates.HasHotpot,
        Hotpot = key!,
        Duration = QuorlGameConfig.Default?.GetWholeSeconds(hotpot.CookingDuration) ?? hotpot.CookingDuration,
    };
}

/// <summary>The state of a hotpot slot. HotpotLost means that its hotpot was stolen.</summary>
[Record("0c26d2fd-0bd6-4d21-a051-b731bfdc2437")]
public enum HotpotSlotStates
{
    Empty, SlotOpening, HasHotpot, HotpotLost,
}
