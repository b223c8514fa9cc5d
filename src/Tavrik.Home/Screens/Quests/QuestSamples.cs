/*
 * Fills the player's data with fixed contents and opens the map over it, so that the map and the
 * windows of sites and quests can be seen in a known state. Show does the shared work, and its
 * order matters: levels, currencies, sites, quests and offers go into the data first, the map and
 * its header are then displayed from them, and Open comes last. The sealed classes name a sample
 * and, apart from the plain map, override Open to request one window through VuzMapper.Global.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>The map with sites and quests.</summary>
abstract class QuestSample : ScreenSample
{
    public override void Show()
    {
        if (DataCache.Data is not { } data) return;
        var levels = DataStorage.GetCollection("MainLevel")?.DataIds ?? [];
        // Takes five levels at most. The first four are cleared with 3 - i % 3 stars, which gives
        // 3, 2, 1 and 3, and the fifth is new and has none.
        DataCache.RebuildLevelCache(levels.Take(5).Select(static (level, i) => new PlayerLevelItem
        {
            Level = level!, State = i < 4 ? LevelPlayState.Cleared : LevelPlayState.New, Star = i < 4 ? 3 - i % 3 : 0,
        }));
        (data.Jam, data.Beer, data.SoySauce, data.Wasabi) = (14, 10, 3, 0);
        // OfferEnabled is what makes SiteDialog show its tabs for quests and orders.
        foreach (var site in new[] { "Site_Harbour", "Site_Teahouse" }) data.Sites.Add(new() { Site = site, OfferEnabled = true });
        data.Sites.Add(Trader());
        // The number is the progress that AddQuest gives to every goal of the quest, and 0 also
        // marks the quest as new.
        foreach (var (key, done) in new[] { ("Quest_Harbour2", 3), ("Quest_Harbour5", 0), ("Quest_Collector", 3), ("Quest_Teahouse2", 1),
            ("Offer_Dishes", 99), ("Offer_Rainbow", 0), ("Offer_Season", 2) })
            AddQuest(key, done);
        data.DailyQuestsOffer = ["Offer_Fish", "Offer_Cook"];
        data.ShipPosition = new() { Type = ShipPositionTypes.Site, Key = "Site_Harbour" };
        var map = Make<Gui_LevelIslandPageBehavior>();
        map.PerformDisplay(data);
        // Moving to the ship waits until the map has started, and the ship's position must already
        // be in the data by then.
        map.AddStartedAction(() => map.ScreenToShipPosition(0));
        Page("Map", 0, map, Make<Gui_HeaderBehavior>().Set(header => header.PerformDisplay(data)).Top());
        SceneWindows.Make();
        Rexes.SubPageShowing.Value = true;
        Open();
    }

    protected virtual void Open() { }

    protected static void AddQuest(string key, int done)
    {
        // Skips a key that has no configuration, and one that is already in the cache, so a quest
        // is never added twice.
        if (DataStorage.GetObject<QuestInfo>(key) == null || DataCache.ContainsQuest(key)) return;
        var quest = PlayerQuest.Create(key);
        foreach (var progress in quest.Progress) progress.Progress = done;
        quest.EnsureProgressValid();
        quest.IsNew = done == 0;
        DataCache.Data!.Quests.Add(quest);
    }

    protected static void OpenSite(string site) =>
        VuzMapper.Global.Handle(new SiteDialogVo { Site = DataStorage.GetObject<SiteInfo>(site) });

    /// <summary>
    /// Falls back to a bare quest with only its key, which is needed when AddQuest has skipped that
    /// key.
    /// </summary>
    protected static void OpenQuest(string key) =>
        VuzMapper.Global.Handle(new QuestDetailDialogVo
        {
            Quest = DataCache.GetQuest(key) ?? new() { Quest = key }, IsFirstLook = true,
        });

    /// <summary>
    /// The visit began an hour ago and ends in three hours, so SiteDialog shows the time left
    /// instead of closing. The first two pets cost 60 diamonds, the other two 40 rings and 4 beers.
    /// BuyTimes runs from 0 to 3 against a limit of 3, so Pet_Cat has reached its limit.
    /// </summary>
    static PlayerSiteItem Trader() => new()
    {
        Site = "Site_Mist", TimeEnabled = true, StartTime = DataCache.Now.AddHours(-1), EndTime = DataCache.Now.AddHours(3),
        ShopItems = [.. new[] { "Pet_Dragon", "Pet_Penguin", "Pet_Otter", "Pet_Cat" }.Select(static (pet, i) => new SiteShopItem
        {
            Key = pet, Text = MistBusinessmanConfig.Default?.ShopItemText!, Quality = ChestQuality.Quality4,
            Prices = i < 2 ? [new() { CurrencyType = CurrencyTypes.Diamond, Value = 60 }]
                : [new() { CurrencyType = CurrencyTypes.Ring, Value = 40 }, new() { CurrencyType = CurrencyTypes.Beer, Value = 4 }],
            Reward = new() { Cards = [new() { PetCard = pet, Count = 1 }] }, BuyTimesLimit = 3, BuyTimes = i, FlashingLight = i == 0,
        })],
    };
}

sealed class QuestMapSample : QuestSample
{
    public override string Name => "map-people";
}

sealed class HarbourSample : QuestSample
{
    public override string Name => "window-site";
    protected override void Open() => OpenSite("Site_Harbour");
}

sealed class TeahouseSample : QuestSample
{
    public override string Name => "window-teahouse";
    protected override void Open() => OpenSite("Site_Teahouse");
}

sealed class TraderSample : QuestSample
{
    public override string Name => "window-trader";
    protected override void Open() => OpenSite("Site_Mist");
}

sealed class QuestDetailSample : QuestSample
{
    public override string Name => "window-quest";
    protected override void Open() => OpenQuest("Quest_Teahouse2");
}

sealed class CompletedQuestSample : QuestSample
{
    public override string Name => "window-quest-done";
    protected override void Open() => OpenQuest("Quest_Harbour2");
}

/// <summary>An order that the player can accept.</summary>
sealed class OrderSample : QuestSample
{
    public override string Name => "window-order";

    /// <summary>
    /// Only the key is filled in, because an offer isn't yet one of the player's quests.
    /// </summary>
    protected override void Open() =>
        VuzMapper.Global.Handle(new QuestDetailDialogVo { Quest = new() { Quest = "Offer_Fish" }, OfferMode = true });
}

/// <summary>The window about an item that the trader sells.</summary>
sealed class ShopItemSample : QuestSample
{
    public override string Name => "window-site-shop";

    /// <summary>
    /// Last throws on an empty list, so this relies on Show having added the trader with his goods.
    /// </summary>
    protected override void Open() => VuzMapper.Global.Handle(new QuestDetailDialogVo
    {
        Quest = new() { ShopItem = DataCache.GetSiteShopItems("Site_Mist").Last() },
    });
}

sealed class ChestPreviewSample : QuestSample
{
    public override string Name => "window-site-preview";

    /// <summary>
    /// Without the site's configuration the window still opens, with the food but no cards.
    /// </summary>
    protected override void Open() => VuzMapper.Global.Handle(new SiteChestPreviewDialogVo
    {
        FoodType = PetFoodType.Crab, Pets = DataStorage.GetObject<SiteInfo>("Site_Harbour")?.PreviewPets ?? [],
    });
}
