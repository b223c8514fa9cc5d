/*
 * Provides two samples: the shop's page, and a panel of strengthening offers put together from the
 * player's first pets.
 */
using Tavrik.Samples;

namespace Tavrik;

sealed class ShopSample : MainSample
{
    public override string Name => "shop";
    protected override PageId Page => PageId.Shop;
}

/// <summary>Offers to strengthen the player's pets, which the shop's page doesn't show. A press opens the window.</summary>
sealed class StrengthenOfferSample : ScreenSample
{
    public override string Name => "shop-strengthen";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Shop"));
        // The fallback ensures at least one offer, which the access to the last one needs. That
        // one gets a cooldown of 30 minutes with 20 left, so its bar starts one third full.
        var offers = (DataCache.Data?.Pets.Take(4).Select(static pet => pet.Pet) ?? []).DefaultIfEmpty("Pet_Rabbit")
            .Select(static pet => new ShopCardItem { Card = pet }).ToArray();
        (offers[^1].CDStartTimeStamp, offers[^1].CDEndTimeStamp) = (DataCache.Now.AddMinutes(-10), DataCache.Now.AddMinutes(20));
        var panel = Panel(472, 214, Skin.Paper, Row(8, [.. offers.Select(Show)]).Center(down: 6));
        Page("Offers", panel.At(14, 300));
        SceneWindows.Make();
    }

    static INode Show(ShopCardItem offer)
    {
        var view = Make<Gui_Item_ShopCardBehavior>();
        // Must be set before the display, which chooses the price and the texts by it.
        view.StrengThen = true;
        view.PerformDisplay(offer);
        return view;
    }
}
