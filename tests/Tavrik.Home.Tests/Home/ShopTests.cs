/*
 * Tests the views of the shop on their own, without the main screen. Each test first calls
 * LoadPlayer, directly or through Open, as the views read the player from the shared DataCache.
 * Then it makes a view, hands it its data and looks for buttons by their ids. Open prepares the
 * window for buying cards, with a server that accepts each purchase. Some tests change the cache
 * afterwards, and the open view must follow.
 */
using Halvex.EngineVuz;
using Halvex.Vuz.Mapping;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Samples;
using Tavrik.SubSystems;
using Tavrik.Tests.Services;
using static Stage.Widgets;

namespace Tavrik.Tests;

public class ShopTests : StageTest
{
    [Theory]
    [InlineData("Pet_Owl", true)]
    [InlineData("Pet_Rabbit", false)]
    public void OnlyAPetThatThePlayerHasNotHadIsCelebrated(string pet, bool isNew)
    {
        var window = Open(pet);
        Theatre.ClickOn(Find("BuyCard_One"));
        Theatre.Step(120);
        // A window that isn't found counts as closed, because null == true is false.
        Assert.Equal(isNew, Theatre.Find<ChestGetWindowComponent>()?.IsPoppedUp() == true);
        // The window for buying gives way to the celebration, and stays open if there is none.
        Assert.Equal(!isNew, window.IsPoppedUp());
    }

    [Fact]
    public void WhatANewDayTakesAwayCantBeBoughtAnyMore()
    {
        Open("Pet_Owl");
        Assert.True(Find("BuyCard_One").ActiveInTree);
        // Puts another pet in the only place that offered the owl, while the window is open.
        TavrikClientGlobal.DataCache.UpdateShopCardItem(0, new() { Card = "Pet_Rabbit" });
        Assert.False(Find("BuyCard_One").ActiveInTree);
        // The place before it is still empty.
        TavrikClientGlobal.DataCache.UpdateShopCardItem(2, new() { Card = "Pet_Owl" });
        // The window follows the pet and not the place: the owl was in place 0 and is now in place
        // 2.
        Assert.True(Find("BuyCard_One").ActiveInTree);
    }

    /// <summary>The server can send any chests with the login.</summary>
    [Fact]
    public void EveryChestHasADrawing()
    {
        LoadPlayer();
        // All drawings are added before OnMissing is set, so only names without a drawing are
        // collected.
        foreach (var drawing in PictureIndex.Scan(Content.Folder("content/art")).All.Values) Theatre.Pictures.Add(drawing);
        var missing = new List<string>();
        Theatre.Pictures.OnMissing = missing.Add;
        foreach (var quality in Enum.GetValues<ChestQuality>()) Display(new() { Rare = quality, Currency = CurrencyTypes.Gold });
        Assert.Empty(missing);
    }

    [Theory]
    [InlineData(AdsPlatforms.Custom, true, true)]
    [InlineData(AdsPlatforms.Custom, false, false)]
    [InlineData(AdsPlatforms.None, true, false)]
    public void AChestForAnAdvertisementCanOnlyBeOpenedIfThereAreAny(AdsPlatforms platform, bool isEnabled, bool canOpen)
    {
        LoadPlayer();
        // Both settings must be in place before the chest is displayed. The cases show that a
        // platform and the switch are needed together.
        SocialConfig.Default = new() { Platform = platform };
        AdsConfig.Default = new() { AdShopChestEnabled = isEnabled };
        Display(new() { RequireAds = true });
        // A missing button and a hidden one both count as a chest that can't be opened.
        Assert.Equal(canOpen, VuzComponent.GetObjectsById("Shop_Chest0").Any(static button => button.ActiveInTree));
    }

    [Fact]
    public void AChestLooksReadyAsSoonAsItCanBeBought()
    {
        LoadPlayer();
        var data = TavrikClientGlobal.DataCache;
        data.Data!.Gold = 100;
        var bought = data.GetOrCreateShopItem(0)!;
        // The gold is exactly the price of 100, so only this minute of rest can make the button
        // grey.
        bought.CoolDownEndTime = data.Now.AddMinutes(1);
        Display(new() { Currency = CurrencyTypes.Gold, Value = 100 });
        var button = Find("Shop_Chest0").Get<Button>()!;
        Assert.True(button.Grey);
        bought.CoolDownEndTime = data.Now;
        // The view isn't displayed again. It must notice the end of the rest by this action alone.
        Rexes.SecondAction.Invoke();
        Assert.False(button.Grey);
    }

    [Theory]
    [InlineData(99)]
    [InlineData(100)]
    public void TheSmallViewOfAChestAlwaysShowsThePrice(int gold)
    {
        LoadPlayer();
        TavrikClientGlobal.DataCache.Data!.Gold = gold;
        var chest = Make<Gui_Chest_GoldBehavior>();
        // A chest without settings costs 100, so the player has one gold too little in the first
        // case and just enough in the second.
        chest.PerformDisplay(new());
        Theatre.Step();
        Assert.Contains(chest.Object.FindAll<Label>(), static label => label.Text == "100");
    }

    static void Display(ShopChestConfig chest)
    {
        Make<Gui_Item_ShopChestBehavior>().PerformDisplay(chest);
        Theatre.Current.Step();
    }

    /// <summary>Opens the window in which the player buys cards of this pet.</summary>
    static BuyingWindowComponent Open(string pet)
    {
        LoadPlayer();
        var player = TavrikClientGlobal.DataCache.Data!;
        (player.Gold, player.ShopCardItems) = (100_000, [new() { Card = pet }]);
        // Both pets get the same empty result, so the difference between a new pet and a known one
        // must come from the player's data.
        TavrikClientGlobal.Sender.SetRequester(new FakeServer { Answer = static _ => new ShopBuyCardResult() });
        var window = Make<BuyingWindowComponent>();
        VuzMapper.Global.Provide<ICardImageFactory>(new CardImageSubSystem());
        Make<WindowManagerComponent>().Add(window, Make<ChestGetWindowComponent>());
        window.Handle(new BuyingCardVo { Card = player.ShopCardItems[0] });
        // Gives the window time to open before a test clicks on it.
        Theatre.Current.Step(60);
        return window;
    }

    static void LoadPlayer()
    {
        Content.LoadWorld();
        // Only the effects of the constructor are needed, so the object isn't kept.
        _ = new SupportSubSystem();
        VuzModule.StartAction.Invoke();
        SamplePlayers.Load("new");
    }

    /// <summary>
    /// Single throws if the id is missing or appears twice, so a test can't click on the wrong
    /// button unnoticed.
    /// </summary>
    static SceneObject Find(string id) => VuzComponent.GetObjectsById(id).Single();
}
