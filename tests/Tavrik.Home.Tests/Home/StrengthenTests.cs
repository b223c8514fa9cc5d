/*
 * Strengthens one pet through an offer of the shop, with and without the window, and checks the
 * price, the rest between purchases and the limit. The constructor prepares the player before each
 * test. The client learns of a purchase only with the server's reply, so the tests wait with Until
 * before they compare. A view keeps the offer it was given and must be displayed again to show a
 * newer one.
 */
using Halvex.Vuz.Mapping;
using Stage;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Helpers;
using Tavrik.Model;

namespace Tavrik.Tests;

public class StrengthenTests : MainScreenTest
{
    const string Pet = "Pet_Duck";

    public StrengthenTests() => Change(static player =>
    {
        player.UnlockGameSystem(GameSystemEnum.ShopStrengthen);
        // At level 2, the pet can be strengthened twice. The first test buys both and then meets
        // the limit.
        player.GetPetItem(Pet)!.Level = 2;
        player.UpdatePetItem(Pet);
    });

    /// <summary>
    /// Looks the offer up on each use, so the tests see its state after the latest reply. It is
    /// null if the shop has no offer for the pet.
    /// </summary>
    static ShopCardItem? Offer => Client.Data!.ShopCardStrengthen.Find(static item => item.Card == Pet);

    [Fact]
    public void AnOfferOfTheShopStrengthensThePetAsOftenAsItsLevelAllows()
    {
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Shop));
        RunScreen(1);
        // The shop's page doesn't show these offers.
        var offer = Widgets.Make<Gui_Item_ShopCardBehavior>();
        offer.StrengThen = true;
        Theatre.Find<Gui_PageShopBehavior>()!.Object.With(offer.At(200, 300));
        Show();
        Press("Strengthen_" + Pet);
        Press("Strengthen_Buy");
        Until(static () => Client.GetPetItem(Pet)!.Strengthen == 1);
        // The player starts with 300 gold, and the first strengthening costs 130.
        Assert.Equal(300 - 130, Client.Data!.Gold);
        RunScreen(1);
        Assert.Contains(ClientText.StrengthenLonger, Texts);

        // The offer rests now. Each diamond ends five of its thirty minutes.
        Press("Strengthen_Buy");
        // Thirty minutes at five a diamond cost 6 diamonds, which leaves 44 of 50.
        Press("YesNoDialog_Yes");
        // The client only estimates the server's time, so for a moment, the offer can still seem to rest.
        Until(static () => Client.Data!.Diamond == 44 && !Offer!.IsInCD());
        Press("Strengthen_Buy");
        // The second purchase reaches the limit, so the window closes by itself. A window that
        // isn't found counts as closed too.
        Until(() => Theatre.Find<StrengthenComponent>()?.IsPoppedUp() != true);
        Press("OkDialog_Ok");
        // Without this, the view would still show the offer from before the purchases.
        Show();
        Press("Strengthen_" + Pet);
        Assert.Contains(ClientText.MaxStrengthen, Texts);

        void Show() => offer.PerformDisplay(Offer);
    }

    [Fact]
    public void AnOfferCanBeBoughtWithoutTheWindow()
    {
        var offer = Widgets.Make<Gui_Item_ShopCardBehavior>();
        offer.StrengThen = true;
        offer.PerformDisplay(Offer);
        offer.BuyStrengthen(consumeDiamond: false);
        Press("OkDialog_Ok");
        Assert.Equal((1, 300 - 130), (Client.GetPetItem(Pet)!.Strengthen, Client.Data!.Gold));
        // The offer rests after the first purchase and no diamonds may be used, so this one must
        // be refused with a message.
        offer.BuyStrengthen(consumeDiamond: false);
        Until(() => CanPress("OkDialog_Ok"));
        Assert.Contains(TavrikStatusCode.ShopCardStrengthenInCD.GetText(), Texts);
    }

    [Fact]
    public void AStrongerPetIsCelebratedForASecond()
    {
        // Opens the window directly, without an offer of the shop.
        VuzMapper.Global.Handle(new StrengthenVo { PlayerPet = Client.GetPetItem(Pet)! });
        Press("Strengthen_Buy");
        var arrows = Theatre.Find<StrengthenEffect>()!.Strengthens;
        // The arrows are shown first and must be gone once the window with the card has opened, so
        // the order of the two waits matters.
        Until(() => arrows.All(static arrow => arrow.Active));
        Until(() => Theatre.Find<CardInfoWindowComponent>()?.IsPoppedUp() == true);
        Assert.DoesNotContain(arrows, static arrow => arrow.Active);
    }
}
