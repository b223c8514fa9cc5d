namespace Tavrik;

sealed class ShopSample : MainSample
{
    public override string Name => "shop";
    protected override PageId Page => PageId.Shop;
}
