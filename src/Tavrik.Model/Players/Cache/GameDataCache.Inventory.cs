/*
 * Adding, removing and setting a count all end in ChangeInventoryItem, which creates the entry if
 * needed, limits the count, deletes entries that reach 0 and announces the result. Magic items are
 * kept in a separate list, by type, and their entries stay even when the count is 0.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The player's inventory items and magic items.
partial class GameDataCache
{
    public readonly VuzEventHandle<InventoryUpdateNotify> InventoryUpdated = new();
    public readonly VuzEventHandle<MagicItemStateNotify> MagicItemUpdated = new();

    public PlayerInventoryItem? GetInventoryItem(string? key) =>
        string.IsNullOrEmpty(key) ? null : Data?.InventoryItems.FindLast(item => item?.Item == key);

    public int GetInventoryItemCount(string? key) => GetInventoryItem(key)?.Count ?? 0;

    public PlayerInventoryItem? EnsureInventoryItem(string? key)
    {
        if (Data == null || string.IsNullOrEmpty(key)) return null;
        var item = GetInventoryItem(key);
        if (item == null) Data.InventoryItems.Add(item = new() { Item = key });
        return item;
    }

    public void AddInventoryItem(string? key, int count)
    {
        // Adds as long, because a sum above int.MaxValue would wrap to a negative number.
        // ChangeInventoryItem then limits it to the int range.
        if (count > 0) ChangeInventoryItem(key, (long)GetInventoryItemCount(key) + count, count);
    }

    /// <summary>Removes up to the given number.</summary>
    public void RemoveInventoryItem(string? key, int count)
    {
        if (count > 0 && GetInventoryItem(key) is { } item) ChangeInventoryItem(key, (long)item.Count - count, -count);
    }

    /// <summary>Sets the number of an item. If it is 0, the item is removed.</summary>
    public void UpdateInventoryItem(string? key, int count)
    {
        count = Math.Max(count, 0);
        var increment = count - GetInventoryItemCount(key);
        // An entry that already has a count of 0 gives no increment but still has to be removed,
        // hence the second condition.
        if (increment != 0 || count == 0 && GetInventoryItem(key) != null) ChangeInventoryItem(key, count, increment);
    }

    void ChangeInventoryItem(string? key, long count, int increment)
    {
        if (EnsureInventoryItem(key) is not { } item) return;
        item.Count = (int)Math.Clamp(count, 0, int.MaxValue);
        // Removes all entries with this key. If an older duplicate stayed, GetInventoryItem would
        // find it and the item would seem to be back.
        if (item.Count == 0) Data!.InventoryItems.RemoveAll(other => other?.Item == key);
        AnnounceChange(InventoryUpdated, new() { Item = key!, Count = item.Count, Increment = increment }, nameof(Data.InventoryItems));
    }

    public MagicItemState? GetMagicItemState(MagicItemTypes type) => Data?.MagicItems.Find(item => item?.MagicItemType == type);

    public MagicItemState? EnsureMagicItem(MagicItemTypes type)
    {
        var item = GetMagicItemState(type);
        // Without a record, the argument of Add isn't evaluated either, so item stays null and the
        // method returns null.
        if (item == null) Data?.MagicItems.Add(item = new() { MagicItemType = type });
        return item;
    }

    public void UpdateCardMagicItem(MagicItemTypes magicItemType, int count)
    {
        if (EnsureMagicItem(magicItemType) is not { } item) return;
        item.CardNum = count;
        AnnounceChange(MagicItemUpdated, new() { MagicItem = item }, nameof(Data.MagicItems));
    }
}
