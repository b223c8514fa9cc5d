using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Helpers;
using Tavrik.Model;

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
        Assert.Equal((1, 1), (Client.Data!.ShopChests[4].BuyCount, Client.Data.AdViewTimesDaily));
    }
}
