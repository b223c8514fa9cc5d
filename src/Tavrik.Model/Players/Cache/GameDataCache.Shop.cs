/*
 * Replaces single entries in three lists of the record, each found by its index. The updates that
 * take an index and an item build a notification, and those that take a notification hand it to
 * UpdateOffer with their own list and event. UpdateOffer stores the entry before it raises the
 * event, and publishes just that position. GetOrCreateShopItem also fills an empty position but
 * announces nothing, so others learn of the entry only through UpdateShopChest.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The shop's offers for this player, and the player's purchases. Positions that were never filled contain null.
partial class GameDataCache
{
    public readonly VuzEventHandle<ShopCardItemNotify> ShopCardItemUpdated = new();
    public readonly VuzEventHandle<ShopCardStrengthNotify> ShopCardStrengthUpdated = new();
    public readonly VuzEventHandle<ShopChestNotify> ShopChestUpdated = new();

    public PlayerShopChestItem? GetOrCreateShopItem(int index)
    {
        if (Data == null) return null;
        var item = Data.ShopChests.GetListItemSafe(index);
        if (item == null) Store(Data.ShopChests, index, item = new());
        return item;
    }

    public void UpdateShopCardItem(int index, ShopCardItem item) => UpdateShopCardItem(new() { Index = index, Item = item });
    /// <summary>
    /// The list is null before the login, which makes UpdateOffer return; nameof only yields the
    /// name and doesn't read Data.
    /// </summary>
    public void UpdateShopCardItem(ShopCardItemNotify notify) =>
        UpdateOffer(Data?.ShopCardItems, nameof(Data.ShopCardItems), notify.Index, notify.Item, ShopCardItemUpdated, notify);

    public void UpdateShopCardStrengthen(int index, ShopCardItem item) => UpdateShopCardStrengthen(new() { Index = index, Item = item });
    public void UpdateShopCardStrengthen(ShopCardStrengthNotify notify) =>
        UpdateOffer(Data?.ShopCardStrengthen, nameof(Data.ShopCardStrengthen), notify.Index, notify.Item, ShopCardStrengthUpdated, notify);

    public void UpdateShopChest(int index, PlayerShopChestItem item) => UpdateShopChest(new() { Index = index, Item = item });
    public void UpdateShopChest(ShopChestNotify notify) =>
        UpdateOffer(Data?.ShopChests, nameof(Data.ShopChests), notify.Index, notify.Item, ShopChestUpdated, notify);

    void UpdateOffer<TItem, TNotify>(List<TItem>? list, string field, int index,
        TItem item, VuzEventHandle<TNotify> updated, TNotify notify)
        where TItem : class where TNotify : class
    {
        // The limit is MaxListSize and not the list's length, because Store can extend the list.
        // Index 5 in a list of 3 adds nulls up to position 5 and then sets it, while index 1000 is
        // logged and ignored.
        if (list == null || !CheckIndex(index, MaxListSize, field)) return;
        Store(list, index, item);
        // Names no fields, as PublishItem then publishes the one position instead of the whole
        // list.
        AnnounceChange(updated, notify);
        PublishItem(field, index, item);
    }
}
