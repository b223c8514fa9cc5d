namespace Tavrik.Model;

/// <summary>A kind of inventory item.</summary>
[Record("4a720c16-e152-450c-9696-051b58019e77")]
public partial class InventoryItemInfo
{
    public RareValue Rare;
}

/// <summary>A stack of one kind of inventory item.</summary>
[Record("c9965c08-3b9c-490c-ac44-b2cffed962cc")]
public partial class PlayerInventoryItem
{
    [Key<InventoryItemInfo>] public string Item;
    public int Count;
}
