/*
 * A slot is open when its list is long enough to contain its index, and the config's level tables
 * limit how long the lists can get. Queries read the lists, which appear empty without a record.
 * Updates by index clone the slot and pass it on in a notify; the overload for notifies checks the
 * index, opens the slot if needed, replaces the entry, announces the change and then publishes the
 * item. The methods that empty a slot reset it in place and then take the same path.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The player's hotpots. Some are stored in hotpot slots, others cook on stoves. If a hotpot was stolen, most methods
// treat its slot as free.
partial class GameDataCache
{
    public readonly VuzEventHandle<HotpotSlotStateNotify> HotpotSlotUpdated = new();
    public readonly VuzEventHandle<CookingSlotStateNotify> CookingSlotUpdated = new();

    /// <summary>
    /// The table has one value per slot, so its length is the highest number of slots. Without a
    /// config this is 0, and EnsureSlot throws for every index.
    /// </summary>
    static int HotpotSlotMax => QuorlGameConfig.Default?.GetHotpotSlotOpenLevelsObject()?.GetValueCount() ?? 0;
    static int CookingSlotMax => QuorlGameConfig.Default?.GetCookingSlotOpenLevelsObject()?.GetValueCount() ?? 0;

    /// <summary>
    /// Without a record, each access returns a new empty list, and whatever is added to it is lost.
    /// The update methods therefore check Data before they write.
    /// </summary>
    List<HotpotSlotItem> HotpotSlots => Data?.HotpotSlots ?? [];
    List<CookingSlotItem> CookingSlots => Data?.CookingSlots ?? [];

    public HotpotSlotItem? GetHotpotSlotAt(int index) => HotpotSlots.GetListItemSafe(index);
    public CookingSlotItem? GetCookingSlotAt(int index) => CookingSlots.GetListItemSafe(index);

    // Whether a slot can be opened, and the character level and the price that it requires. These are -1 if the slot is
    // already open or doesn't exist.
    public bool CanHotpotSlotOpen(int index) =>
        GetRequirement(QuorlGameConfig.Default?.GetHotpotSlotOpenLevelsObject(), index, HotpotSlots.Count) <= Data?.CharacterLevel;
    /// <summary>
    /// A null on either side makes the comparison false, so the result is false for a slot that is
    /// already open or doesn't exist, and also without a record.
    /// </summary>
    public bool CanCookingSlotOpen(int index) =>
        GetRequirement(QuorlGameConfig.Default?.GetCookingSlotOpenLevelsObject(), index, CookingSlots.Count) <= Data?.CharacterLevel;
    public int GetHotpotSlotOpenLevel(int index) =>
        (int)(GetRequirement(QuorlGameConfig.Default?.GetHotpotSlotOpenLevelsObject(), index, HotpotSlots.Count) ?? -1);
    public int GetCookingSlotOpenLevel(int index) =>
        (int)(GetRequirement(QuorlGameConfig.Default?.GetCookingSlotOpenLevelsObject(), index, CookingSlots.Count) ?? -1);
    public int GetHotpotSlotOpenPrice(int index) =>
        (int)(GetRequirement(QuorlGameConfig.Default?.GetHotpotSlotOpenPricesObject(), index, HotpotSlots.Count) ?? -1);
    public int GetCookingSlotOpenPrice(int index) =>
        (int)(GetRequirement(QuorlGameConfig.Default?.GetCookingSlotOpenPricesObject(), index, CookingSlots.Count) ?? -1);

    /// <summary>
    /// With 4 values in the table and 2 open slots, indexes 2 and 3 return their values, while 0, 1
    /// and 4 return null. A missing table also gives null, because a comparison with null is false.
    /// </summary>
    static float? GetRequirement(ValueLevelUpInfo? table, int index, int openCount) =>
        index >= openCount && index < table?.GetValueCount() ? table.GetValue(index) : null;

    public int GetIdleHotpotCount() => HotpotSlots.Count(slot => slot?.State == HotpotSlotStates.HasHotpot);
    public int GetIdleCookingSlotCount() => CookingSlots.Count(IsFree);
    /// <summary>
    /// Each hotpot needs its own stove, so 3 stored hotpots and 2 free stoves give 2.
    /// </summary>
    public int GetCookableHotpotCount() => Math.Min(GetIdleCookingSlotCount(), GetIdleHotpotCount());

    public int GetFinishedHotpotCount()
    {
        // Reads the time once, so that all stoves are compared with the same moment.
        var now = Now;
        return CookingSlots.Count(slot => slot?.State == CookingSlotStates.HasHotPot && slot.FinishTime < now);
    }

    /// <summary>
    /// Also true if there are no slots at all, for example without a record.
    /// </summary>
    public bool IsHotpotSlotFull() => !HotpotSlots.Any(IsFree);

    /// <summary>Whether no stove is free. A stove whose hotpot was stolen isn't free until the player has cleared it.</summary>
    public bool IsCookingSlotFull() => Data != null && !CookingSlots.Any(slot => slot?.State == CookingSlotStates.Empty);

    public bool IsAnyHotpotLost() =>
        HotpotSlots.Any(slot => slot?.State == HotpotSlotStates.HotpotLost)
            || CookingSlots.Any(slot => slot?.State == CookingSlotStates.HotpotLost);

    /// <summary>
    /// Returns the lowest free index, or -1. The slot found may still hold the state of a stolen
    /// hotpot, so callers can't rely on it being Empty.
    /// </summary>
    public int FindEmptyHotpotSlot() => HotpotSlots.FindIndex(IsFree);
    public int FindEmptyCookingSlot() => CookingSlots.FindIndex(IsFree);

    public int FindProtectingCookingSlot()
    {
        var now = Now;
        return CookingSlots.FindIndex(slot => slot?.State == CookingSlotStates.HasHotPot && slot.ProtectionFinishTime > now);
    }

    /// <summary>
    /// A null entry has no state and so doesn't count as free.
    /// </summary>
    static bool IsFree(HotpotSlotItem? slot) => slot?.State is HotpotSlotStates.Empty or HotpotSlotStates.HotpotLost;
    static bool IsFree(CookingSlotItem? slot) => slot?.State is CookingSlotStates.Empty or CookingSlotStates.HotpotLost;

    /// <summary>Returns a slot. If it isn't open yet, opens it together with all slots before it.</summary>
    public HotpotSlotItem EnsureHotpotSlotAt(int index) => EnsureSlot(HotpotSlots, index, HotpotSlotMax);
    public CookingSlotItem EnsureCookingSlotAt(int index) => EnsureSlot(CookingSlots, index, CookingSlotMax);

    /// <summary>
    /// With 2 slots, index 4 and a maximum of 6, this adds slots 2, 3 and 4 and returns the last. A
    /// null entry at the index is replaced with a new slot.
    /// </summary>
    static T EnsureSlot<T>(List<T> slots, int index, int max) where T : class, new()
    {
        // Both checks must come before the loop, which would otherwise grow the list up to any
        // index it is given.
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, max);
        while (slots.Count <= index) slots.Add(new());
        return slots[index] ??= new();
    }

    /// <summary>Stores a copy of the slot.</summary>
    public void UpdateHotpotSlot(int index, HotpotSlotItem slot) =>
        UpdateHotpotSlot(new HotpotSlotStateNotify { Index = index, Slot = HotpotSlotItem.Formatter.Clone(slot, null, true) });

    /// <summary>
    /// Stores the slot object of the notify itself, not a copy, so later changes to that object
    /// also change the record.
    /// </summary>
    public void UpdateHotpotSlot(HotpotSlotStateNotify notify)
    {
        if (Data == null || !CheckIndex(notify.Index, HotpotSlotMax, nameof(Data.HotpotSlots))) return;
        // The assignment below throws if the list is too short, so the slot has to be opened
        // first.
        EnsureHotpotSlotAt(notify.Index);
        HotpotSlots[notify.Index] = notify.Slot ?? new();
        AnnounceChange(HotpotSlotUpdated, notify);
        // Reads the entry back from the list, because a null slot in the notify was stored as a
        // new one.
        PublishItem(nameof(Data.HotpotSlots), notify.Index, HotpotSlots[notify.Index]);
    }

    public void UpdateHotpotSlotToEmpty(int index)
    {
        // Throws for an index outside the table, unlike UpdateHotpotSlot, which returns if
        // CheckIndex fails.
        var slot = EnsureHotpotSlotAt(index);
        (slot.State, slot.Hotpot, slot.Duration) = (HotpotSlotStates.Empty, null!, 0);
        UpdateHotpotSlot(index, slot);
    }

    /// <summary>Stores a copy of the slot.</summary>
    public void UpdateCookingSlot(int index, CookingSlotItem slot) =>
        UpdateCookingSlot(new CookingSlotStateNotify { Index = index, Slot = CookingSlotItem.Formatter.Clone(slot, null, true) });

    public void UpdateCookingSlot(CookingSlotStateNotify notify)
    {
        if (Data == null || !CheckIndex(notify.Index, CookingSlotMax, nameof(Data.CookingSlots))) return;
        EnsureCookingSlotAt(notify.Index);
        CookingSlots[notify.Index] = notify.Slot ?? new();
        AnnounceChange(CookingSlotUpdated, notify);
        PublishItem(nameof(Data.CookingSlots), notify.Index, CookingSlots[notify.Index]);
    }

    public void UpdateCookingSlotToEmpty(int index)
    {
        // FinishTime isn't reset. GetFinishedHotpotCount ignores the old time because it also
        // requires the state HasHotPot.
        var slot = EnsureCookingSlotAt(index);
        (slot.State, slot.Hotpot, slot.Rank) = (CookingSlotStates.Empty, null!, 0);
        (slot.ProtectionDuration, slot.ProtectionFinishTime) = (0, Now);
        // The slot in the list has already changed; this call replaces it with a copy and notifies
        // listeners.
        UpdateCookingSlot(index, slot);
    }
}
