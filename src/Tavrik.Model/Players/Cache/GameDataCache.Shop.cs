using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// What the shop offers to this player, and what he has bought. Places that were never filled are empty.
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

    public void UpdateShopCardItem(ShopCardItemNotify notify)
    {
        if (Data == null || !HasPlace(notify.Index, MaxListSize, nameof(Data.ShopCardItems))) return;
        Store(Data.ShopCardItems, notify.Index, notify.Item);
        Tell(ShopCardItemUpdated, notify);
        PublishItem(nameof(Data.ShopCardItems), notify.Index, notify.Item);
    }

    public void UpdateShopCardStrengthen(int index, ShopCardItem item) => UpdateShopCardStrengthen(new() { Index = index, Item = item });

    public void UpdateShopCardStrengthen(ShopCardStrengthNotify notify)
    {
        if (Data == null || !HasPlace(notify.Index, MaxListSize, nameof(Data.ShopCardStrengthen))) return;
        Store(Data.ShopCardStrengthen, notify.Index, notify.Item);
        Tell(ShopCardStrengthUpdated, notify);
        PublishItem(nameof(Data.ShopCardStrengthen), notify.Index, notify.Item);
    }

    public void UpdateShopChest(int index, PlayerShopChestItem item) => UpdateShopChest(new() { Index = index, Item = item });

    public void UpdateShopChest(ShopChestNotify notify)
    {
        if (Data == null || !HasPlace(notify.Index, MaxListSize, nameof(Data.ShopChests))) return;
        Store(Data.ShopChests, notify.Index, notify.Item);
        Tell(ShopChestUpdated, notify);
        PublishItem(nameof(Data.ShopChests), notify.Index, notify.Item);
    }
}
