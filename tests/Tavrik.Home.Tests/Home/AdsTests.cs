/*
 * Watches advertisements on the main screen and checks both what they bring and that each view is
 * added to AdViewTimesDaily. The constructor chooses the custom platform and loads the screen
 * again. Each test then opens the dialog or window with the offer, presses its button and reads
 * the client's copy of the player's data.
 */
using Halvex;
using Halvex.Vuz.Mapping;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Helpers;
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Tavrik.Tests;

/// <summary>On a desktop, each advertisement counts as watched.</summary>
public class AdsTests : MainScreenTest
{
    public AdsTests()
    {
        SocialConfig.Default!.Platform = AdsPlatforms.Custom;
        Open();
    }

    [Fact]
    public void AdvertisementsRestoreVitalityUntilTheLimitOfTheDay()
    {
        Change(static player => player.Pay(CurrencyTypes.Vitality, 30));
        Press("Header_RecoverVitality");
        Press("YesNoDialog_AdYes");
        Until(static () => Client.Data!.Vitality >= 40);
        Assert.Equal(1, Client.Data!.AdViewTimesDaily);
        Press("OkDialog_Ok");

        // From here on the dialog still opens, but it has no button for an advertisement and names
        // the limit instead.
        Change(static player => player.UpdateAdViewTimes(11));
        Press("Header_RecoverVitality");
        Assert.False(CanPress("YesNoDialog_AdYes"));
        Assert.Contains(TavrikStatusCode.MaxAdsViewTimesReach.GetText(), Texts);
    }

    [Fact]
    public void AnAdvertisementOpensTheChestInTheShop()
    {
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Shop));
        Press("Shop_Chest4");
        Until(() => Theatre.Find<ChestGetWindowComponent>()?.IsPoppedUp() == true);
        // One press is enough here, without a question first: the purchase of chest 4 and the view
        // of the day both go from 0 to 1.
        Assert.Equal((1, 1), (Client.Data!.ShopChests[4].BuyCount, Client.Data.AdViewTimesDaily));
    }

    [Fact]
    public void AnAdvertisementDoublesTheRewardOfAnOrder()
    {
        Change(static player =>
        {
            player.ClearLevel("Level_1_03", 3, 1);
            player.GiveQuest("Offer_Fish");
            player.ModifyQuestProgress("Offer_Fish", 0, 1000, incrMode: false);
        });
        VuzMapper.Global.Handle(new SiteDialogVo { Site = DataStorage.GetObject<SiteInfo>("Site_Harbour") });
        Press("Site_Offers");
        Press("Quest_Offer_Fish");
        // The first press shows the whole sentence, the second one ends the talk.
        Until(() =>
        {
            Theatre.Step(30);
            if (!CanPress("QuestDetail_Additional")) Theatre.ClickAt(default);
            return CanPress("QuestDetail_Additional");
        });
        // Read just before the press, so that the 160 can only come from the advertisement and not
        // from anything gained on the way here.
        var gold = Client.Data!.Gold;
        Press("QuestDetail_Additional");
        Assert.Equal((gold + 160, 1), (Client.Data.Gold, Client.Data.AdViewTimesDaily));
    }
}
