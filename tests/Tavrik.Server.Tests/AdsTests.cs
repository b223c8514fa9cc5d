/*
 * Checks which requests need an advertisement, what they then pay, and how views are counted and
 * limited. Tests prepare the player with Change, send requests as the client, and look at the
 * reply, the client's data or the server's player. The platform in SocialConfig and the limits in
 * AdsConfig decide whether a request is accepted. Both are static, so tests switch them on the
 * spot.
 */
using Halvex;
using Halvex.Networking;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

public class AdsTests : ServersTest
{
    /// <summary>
    /// A new instance is created for each test case, so each begins with a platform that can show
    /// advertisements and with the clock an hour further on.
    /// </summary>
    public AdsTests()
    {
        SocialConfig.Default!.Platform = AdsPlatforms.Custom;
        Device.Now = Device.Now.AddHours(1);
    }

    /// <summary>
    /// What the advertisement is for, a preparation, the request, and the reward as the reply or the player's data shows it.
    /// </summary>
    public static TheoryData<string, Action<AdsTests>, object, Func<AdsTests, object, object>, object> Rewards => new()
    {
        { "vitality", test => test.Change(player => player.Pay(CurrencyTypes.Vitality, 25)), new AdsRecoverVitality(),
            (_, reply) => (((AdsRecoverVitalityResult)reply).VitalityRecover, Client.Data!.Vitality), (10, 45) },
        { "stove", test => test.Cook("Hotpot_Card_R"), new AdsCookingSpeedUp(),
            (test, _) => (Client.Data!.CookingSlots[0].FinishTime - test.Device.Now, Client.Data.CookingSlots[0].GetCookingTime()),
            (TimeSpan.FromMinutes(150), TimeSpan.FromHours(3)) },
        { "stove that is nearly done", test => test.Cook("Hotpot_Gold_N"), new AdsCookingSpeedUp(),
            (test, _) => Client.Data!.CookingSlots[0].FinishTime - test.Device.Now, TimeSpan.Zero },
        // Both pets bring three cards, and half as many more are rounded up.
        { "chest of a site", test => test.Change(player =>
            {
                // The site's chest is paid for in wasabi, so the player needs both the cleared
                // level and the currency. Three cards times 1.5 are 4.5, rounded up to 5 for each
                // of the two pets, which makes the expected 10.
                player.ClearLevel("Level_1_03", 3, 1);
                player.Earn(CurrencyTypes.Wasabi, 12);
            }), new OpenSiteChest { Site = "Site_Harbour", Currency = CurrencyTypes.Wasabi, Ads = true },
            (_, reply) => ((OpenSiteChestResult)reply).Rewards.Cards.Sum(card => card.Count), 10 },
        { "quest", test => test.Change(player =>
            {
                // The quest has to be given first, because the next call sets the progress of a
                // quest that the player holds.
                player.GiveQuest("Offer_Fish");
                player.ModifyQuestProgress("Offer_Fish", 0, 1000, incrMode: false);
            }), new ClaimQuestReward { Quest = "Offer_Fish", Ads = true }, (_, reply) => ((ClaimQuestRewardResult)reply).Rewards.Gold, 160 },
        { "star chest", test => test.CollectStars(2),
            new OpenChest { ChestType = ChestTypes.Challenge, Ads = true }, (_, _) => Client.Data!.ChallengeChest.Times, 3 },
        { "chest of the shop", static _ => { }, new ShopOpenChest { Index = 4 },
            (_, reply) => ((ShopOpenChestResult)reply).Rewards.Cards.Sum(card => card.Count), 8 },
    };

    /// <summary>
    /// The rows contain delegates, which the test runner can't serialize, so they are enumerated
    /// only when the test runs. The vitality row leaves 35 after the payment and gains 10, hence
    /// 45. An advertisement takes 30 minutes off a stove, so three hours become 150 minutes, while
    /// a stove with less time left stops at zero.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rewards), DisableDiscoveryEnumeration = true)]
    public void EachRewardNeedsAnAdvertisement(string name, Action<AdsTests> prepare, object request,
        Func<AdsTests, object, object> read, object reward)
    {
        // The name only tells the rows apart in the test results.
        Assert.NotEmpty(name);
        prepare(this);
        // Each request is first refused without a platform. Apart from the quest, it is then
        // refused again with settings that contain nothing but a daily limit.
        SocialConfig.Default!.Platform = AdsPlatforms.None;
        Assert.Equal("RequireAds", Refusal(Send(request)));
        SocialConfig.Default.Platform = AdsPlatforms.Custom;
        // The settings are kept because the accepted request below needs them again.
        var settings = AdsConfig.Default;
        AdsConfig.Default = new() { MaxAdsViewTimesDaily = 10 };
        if (request is not ClaimQuestReward) Assert.Equal("RequireAds", Refusal(Send(request)));
        AdsConfig.Default = settings;

        // The tuple is evaluated from left to right, so the reply has arrived before the views are
        // counted. A count of 1 also shows that the refused attempts weren't counted.
        Assert.Equal((reward, 1), (read(this, Ask(Send(request))), Client.Data!.AdViewTimesDaily));
        Assert.Equal(1, Client.Data.Stats.AdWatchTimes);
        // Only the counter that belongs to the request may rise. For the quest and the chest of
        // the shop, all four stay at 0.
        Assert.Equal((Count<AdsRecoverVitality>(), Count<AdsCookingSpeedUp>(), Count<OpenSiteChest>(), Count<OpenChest>()),
            (Player.Stats.VitalityAds, Player.Stats.CookingAds, Player.Stats.SiteChestAds, Player.Stats.StarChestAds));

        long Count<T>() => request is T ? 1 : 0;
    }

    [Fact]
    public void AWonGameIsRewardedOnceMore()
    {
        var level = DataStorage.GetObject<LevelBasicInfo>("Level_1_01")!;
        var win = new FinishLevel { Info = new() { LevelKey = "Level_1_01", TargetCleared = true, Score = level.ScoreStar3 } };
        var claim = new AdsClaimExLevelReward { LevelKey = "Level_1_01" };
        Ask(Sender.SendStartLevel(new() { LevelKey = "Level_1_01" }));
        // The level doesn't offer advertisements yet, and this is reported before the state of the
        // game is looked at.
        Assert.Equal("RequireAds", Refusal(Sender.SendAdsClaimExLevelReward(claim)));
        level.Ads = true;
        // The level has been started but not won, and the claim is refused with the same error as
        // for a level that wasn't started.
        Assert.Equal("LevelNotStarted", Refusal(Sender.SendAdsClaimExLevelReward(claim)));
        var won = Ask(Sender.SendFinishLevel(win)).Rewards;
        // Read before the claim, so that the extra gold can be told apart from that of the win.
        var gold = Client.Data!.Gold;
        var more = Ask(Sender.SendAdsClaimExLevelReward(claim)).Rewards;
        // The extra reward repeats the gold and the cards of the win, but no hotpots.
        Assert.Equal((won.Gold, won.Cards[0].Count, 0), (more.Gold, more.Cards[0].Count, more.Hotpots.Count));
        Assert.Equal((gold + won.Gold, 1, true), (Client.Data.Gold, Client.Data.AdViewTimesDaily,
            Player.GetMainLevel("Level_1_01")!.AdsAdditionalReward));

        // The client may repeat its report of the win.
        Ask(Sender.SendFinishLevel(win));
        // A repeated report is accepted, but it doesn't open the claim again.
        Assert.Equal("RewardAlreadyClaimed", Refusal(Sender.SendAdsClaimExLevelReward(claim)));
        Ask(Sender.SendStartLevel(new() { LevelKey = "Level_1_01" }));
        Ask(Sender.SendFinishLevel(new() { Info = new() { LevelKey = "Level_1_01", Cancelled = true } }));
        // A new start replaces the claimed game, and since this one was cancelled, there is
        // nothing to claim.
        Assert.Equal("LevelNotStarted", Refusal(Sender.SendAdsClaimExLevelReward(claim)));
    }

    [Fact]
    public void OnlyLaterStarChestsNeedAnAdvertisement()
    {
        // With one chest opened before, the next one is still free, and only the one after it
        // needs an advertisement.
        CollectStars(1);
        Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Challenge }));
        Assert.Equal("RequireAds", Refusal(Sender.SendOpenChest(new() { ChestType = ChestTypes.Challenge })));
        // For the timer chest, asking with Ads set isn't enough.
        Assert.Equal("RequireAds", Refusal(Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer, Ads = true })));
    }

    /// <summary>
    /// The ten diamonds are paid on both platforms, but a view is counted only where advertisements
    /// can be shown.
    /// </summary>
    [Theory]
    [InlineData(AdsPlatforms.Custom, 1)]
    [InlineData(AdsPlatforms.None, 0)]
    public void ExtraRewardsOfTheSeasonCountAnAdvertisementIfThereAreAny(AdsPlatforms platform, int views)
    {
        SocialConfig.Default!.Platform = platform;
        Change(player => player.Give(new() { Experience = 210 }));
        Ask(Sender.SendClaimSeasonLevelReward(new() { Level = 1 }));
        Assert.Equal(10, Ask(Sender.SendClaimSeasonLevelReward(new() { Level = 5, ItemEx = true })).Reward.Diamond);
        Assert.Equal(views, Client.Data!.AdViewTimesDaily);
    }

    [Fact]
    public void EachDayHasALimit()
    {
        while (Client.CanViewAds) Ask(Sender.SendAdsRecoverVitality(new()));
        // The client stops by itself after 11 views. The request after that is sent regardless, to
        // show that the server keeps the limit too.
        Assert.Equal(11, Client.Data!.AdViewTimesDaily);
        Assert.Equal("MaxAdsViewTimesReach", Refusal(Sender.SendAdsRecoverVitality(new())));
        // The count starts again once the day has changed and the daily reset has been requested,
        // so the next view is number 1.
        Device.Now = Device.Now.AddDays(1);
        Ask(Sender.SendDailyResetTime(new()));
        Ask(Sender.SendAdsRecoverVitality(new()));
        Assert.Equal(1, Client.Data.AdViewTimesDaily);
    }

    /// <summary>
    /// A negative index, an empty slot and an index far beyond the end get the same refusal, and no
    /// view is counted.
    /// </summary>
    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(int.MaxValue)]
    public void AnEmptyStoveTakesNoAdvertisement(int index)
    {
        Assert.Equal("SlotIsEmpty", Refusal(Sender.SendAdsCookingSpeedUp(new() { CookingIndex = index })));
        Assert.Equal(0, Client.Data!.AdViewTimesDaily);
    }

    /// <summary>
    /// Takes any request as an object, so that one theory can send requests of different types. The
    /// rows cast the reply themselves.
    /// </summary>
    static IFuture<object> Send(object request) =>
        TavrikClientGlobal.GameClient!.Send<object, object>(request, NetworkDeliveryMethods.Default, 1);

    /// <summary>
    /// The number of chests already opened decides whether the next one needs an advertisement.
    /// </summary>
    void CollectStars(int openedChests) => Change(player =>
    {
        player.UpdateCharacterLevel(4);
        player.UpdateChestChallenge(100, openedChests);
    });

    /// <summary>
    /// Index 1 doesn't number the stove: the tests find this hotpot in CookingSlots[0].
    /// </summary>
    void Cook(string hotpot)
    {
        Change(player => player.Give(new() { Hotpots = [new() { Hotpot = hotpot }] }));
        Ask(Sender.SendStartCooking(new() { Index = 1 }));
    }
}
