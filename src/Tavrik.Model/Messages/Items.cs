/*
 * Defines the use of magic items and the notifications about the player's stock of items.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("9db50b8c-464d-4f9c-ae05-86c40de28b12"), Request<UseMagicItemResult>]
public partial class UseMagicItem
{
    public MagicItemTypes MagicItemType;
    public bool ConsumeDiamond; // buys the item if the player has none
}

[Record("90435537-4584-4a15-8500-3978b21dbbd1")]
public partial class UseMagicItemResult
{
    public MagicItemTypes MagicItemType;
}

[Record("c10e9bb8-1adb-4ebd-9961-7c3f76d0785d"), Notification]
public partial class MagicItemStateNotify
{
    public MagicItemState MagicItem;
}

[Record("8c91d287-3555-452d-9ccb-6897b15d6f38"), Notification]
public partial class InventoryUpdateNotify
{
    [Key<InventoryItemInfo>] public string Item;
    public int Count; // the new count
    /// <summary>
    /// The change that led to Count. Going from 5 to 8 gives Count 8 and Increment 3, so a receiver
    /// that sets Count mustn't add this too.
    /// </summary>
    public int Increment;
}
