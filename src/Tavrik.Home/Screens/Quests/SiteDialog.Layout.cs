/*
 * Builds the site window and redraws it from DataCache. BuildWindow makes the controls and keeps
 * them in fields, ShowResident fills in what depends only on the site, and Refresh redraws the
 * chest, tabs, quests, goods and time. Open has to set _siteInfo and _siteId before either of the
 * last two runs. Notifications only set _isOutdated, and OnUpdate then calls Refresh once the
 * pointer is released.
 */
namespace Tavrik;

partial class SiteDialog
{
    const float ContentWidth = 424, RowHeight = 112;
    /// <summary>
    /// The list is as high as its rows, rounded up and kept between 1 and RowsSeen. Five quests
    /// give (5 + 3) / 4 = 2 rows and a height of 224, an empty list still gets one row of 112, and
    /// nine quests need 3 rows but are shown in 2.
    /// </summary>
    const int Columns = 4, RowsSeen = 2;

    static readonly Skin _tabHere = new("Ui/TabOn") { Text = new(24, Palette.Ink) };
    static readonly Skin _tab = new("Ui/TabOff") { Text = new(24, Palette.Paper), Sound = Skin.Button.Sound };

    Image _resident = null!, _food = null!;
    Label _residentName = null!, _chestTitle = null!, _time = null!, _empty = null!;
    SceneObject _chest = null!, _tabs = null!, _quests = null!, _inventory = null!;
    BankingCurrencyComponent _currency1 = null!, _currency2 = null!;
    Button _main = null!, _offers = null!;
    NumTipsComponent _doneOrders = null!;
    ScrollArea _list = null!;

    /// <summary>
    /// Called from Open and not from Refresh, since otherwise the name would fade in again at every
    /// change of the data.
    /// </summary>
    void ShowResident()
    {
        _resident.Key = "Npcs/" + _siteInfo!.SiteNpc;
        TitleText.Text = TextHelper.GetText(_siteId);
        _residentName.Text = TextHelper.GetText(_siteInfo.SiteNpc);
        // A motion left from an earlier opening would work against the start values that are set
        // next.
        _residentName.StopMotions(MotionKinds.All);
        _residentName.Object.Y = -20;
        _residentName.Object.Alpha = 0;
        _residentName.FadeTo(1, 0.5f, Ease.Linear).Delay(0.5f);
        _residentName.MoveY(0, 0.5f).Delay(0.5f);
    }

    protected override void Refresh()
    {
        // Cleared before the checks, so that OnUpdate doesn't call this again in every frame while
        // the window is closed. Nothing is lost by that, because Open refreshes too.
        _isOutdated = false;
        if (!Active || _siteInfo is not { } site || DataCache.Data == null) return;
        ShowChest(site);
        _tabs.Active = DataCache.GetSiteItem(_siteId)?.OfferEnabled == true;
        // Without tabs the player couldn't leave the page of orders, so the window returns to the
        // quests.
        if (!_tabs.Active) _pageType = QuestPageTypes.Main;
        ShowTab(_main, _pageType == QuestPageTypes.Main);
        ShowTab(_offers, _pageType == QuestPageTypes.Offer);
        // Counts accepted orders that are completed, whichever tab is open, so the badge also
        // draws attention from the other page.
        _doneOrders.Show(DataCache.GetQuestsBySite(_siteId, isOffer: true).Count(static quest => quest.GetIsCompleted()));
        _quests.DestroyChildren();
        ShowQuests();
        // Has to follow ShowQuests, which fills the list for the chosen tab and leaves out hidden
        // quests.
        _empty.Active = _quests.ChildCount == 0;
        _empty.Text = _pageType == QuestPageTypes.Main ? ClientText.Site_NothingToDo : ClientText.Site_NoOrders;
        // Two rows are visible at most. The player can scroll to the others.
        var height = RowHeight * Math.Clamp((_quests.ChildCount + Columns - 1) / Columns, 1, RowsSeen);
        (_list.Object.Height, _list.Object.Parent!.Height) = (height, height + 16);
        ShowInventory(site);
        ShowTime();

        static void ShowTab(Button tab, bool isHere)
        {
            tab.Skin = isHere ? _tabHere : _tab;
            // The tab that is already open can't be pressed, so it doesn't rebuild its own list.
            tab.Interactable = !isHere;
        }
    }

    void ShowChest(SiteInfo site)
    {
        // The first currency decides whether the site has a chest at all. A second currency alone
        // doesn't make one appear.
        _chest.Active = site.BankingCurrency1 != CurrencyTypes.None;
        if (!_chest.Active) return;
        _chestTitle.Text = GetChestName(site);
        _food.Key = CardPictures.OfFood(site.FavFood);
        // The badge around the food is hidden when the chest isn't tied to a specific food.
        _food.Object.Parent!.Active = QuorlHelper.IsSpecificFood(site.FavFood);
        _currency1.UpdateCurrency(site.BankingCurrency1, DataCache.GetCurrency(site.BankingCurrency1), site.BankingAmount1);
        _currency2.Active = site.BankingCurrency2 != CurrencyTypes.None;
        if (_currency2.Active)
            _currency2.UpdateCurrency(site.BankingCurrency2, DataCache.GetCurrency(site.BankingCurrency2), site.BankingAmount2);
    }

    /// <summary>
    /// A site's own chest name wins if its text isn't empty. Otherwise the name is formed from the
    /// favourite food. AskToOpen uses the same name in its question.
    /// </summary>
    static string GetChestName(SiteInfo site) => DataStorage.GetObject<ClientTextInfo>(site.CustomChestName)?.Text is { Length: > 0 } own
        ? own : ClientText.GetBankingChestTitle.GetTextFormat(site.FavFood.GetText());

    void ShowInventory(SiteInfo site)
    {
        _inventory.DestroyChildren();
        foreach (var key in site.InventoryItems)
        {
            var count = Label($"{DataCache.GetInventoryItemCount(key):#,0}", 26, Palette.Ink);
            var item = Row(8, Image(CardPictures.OfItem(key), 46, 46), count);
            // Goods that have no matching reward are still listed, only without a tip.
            if (RewardVoHelper.CreateRewardVoInventory(key) is { } reward) item.AddTip(reward);
            _inventory.With(item);
        }
        // Hides the whole row, background included, when the site has no goods.
        _inventory.Parent!.Active = site.InventoryItems.Count > 0;
    }

    /// <summary>
    /// Runs in Refresh and also on each SecondAction, so that the time counts down without a
    /// rebuild of the quest list.
    /// </summary>
    void ShowTime()
    {
        var site = DataCache.GetSiteItem(_siteId);
        // The row with the clock is hidden when the player has no data for the site, when the site
        // has no time limit, and when its time is over.
        _time.Object.Parent!.Active = site is { TimeEnabled: true } && !site.GetIsOutOfTime(DataCache.Now);
        if (site != null)
            _time.Text = ClientText.GetStatus_TimeRest.GetTextFormat(DateTimeHelper.GetTimeSpanString(site.EndTime - DataCache.Now));
    }

    protected override SceneObject BuildWindow()
    {
        _resident = Image("Npcs/Npc_Mei", 150, 165);
        _main = Button(ClientText.ButtonText_Quest, () => Turn(QuestPageTypes.Main), _tab, 132, 46).Id("Site_Quests", "NormalButton");
        _offers = Button(ClientText.ButtonText_Offer, () => Turn(QuestPageTypes.Offer), _tab, 132, 46).Id("Site_Offers", "NormalButton");
        _offers.Object.With((_doneOrders = Make<NumTipsComponent>()).At(108, -14));
        _time = Label("", 22, Palette.Ink);
        _list = Scroll(ContentWidth - 8, RowHeight, _quests = Grid(Columns, 6).At(4, 4));
        var time = Row(6, Image("Icons/Clock", 28, 28), _time).Right(2);
        var top = Box(190, 160, Image("Effects/Light", 330, 330).Center(), _resident.Top());
        // The blank title and the first picture of the resident are replaced by ShowResident as
        // soon as a site is opened.
        return Window(new() { Title = " ", Closes = true, Width = 470, Spacing = 8, TopObject = top },
            Box(ContentWidth, 32, _residentName = Label("", 24, Palette.Wood)), BuildChest(),
            Column(0, Box(ContentWidth, 46, _tabs = Row(6, _main, _offers).Left(10), time),
                Box(ContentWidth, RowHeight + 16, Image("Ui/Row").Fill(), _list.Center(),
                    _empty = Label("", 24, Palette.Wood, 340).Center())),
            Box(ContentWidth, 62, Image("Ui/Row").Fill(), _inventory = Row(28).Center()));
    }

    /// <summary>
    /// The click handlers read _siteInfo when they run and not when they are made. The window is
    /// built before a site is known, and it serves one site after another.
    /// </summary>
    SceneObject BuildChest()
    {
        _currency1 = Make<BankingCurrencyComponent>();
        _currency2 = Make<BankingCurrencyComponent>();
        _currency1.BackGroundButton.Clicked += () => AskToOpen(_currency1, _siteInfo!.BankingCurrency1, _siteInfo.BankingAmount1);
        _currency2.BackGroundButton.Clicked += () => AskToOpen(_currency2, _siteInfo!.BankingCurrency2, _siteInfo.BankingAmount2);
        var preview = IconButton("Icons/Info", Preview, Skin.Round).Sized(40, 40).Id("Site_ChestPreview", "NormalButton");
        return _chest = Box(ContentWidth, 152, Image("Ui/Slot").Fill(),
            Image(ResPathHelper.GetChestTexture(ChestQuality.Quality4, open: false), 104, 94).Left(8),
            preview.At(2, 2), Box(52, 56, Image("Ui/BadgeQuiet").Fill(), _food = Image(null, 36, 36).Center(down: -2)).At(60, 90),
            _chestTitle = Label("", 24, Palette.Ink, 300, 30).At(120, 4), _currency1.At(116, 36), _currency2.At(116, 92));
    }

    void Preview() => Handle(new SiteChestPreviewDialogVo { FoodType = _siteInfo!.FavFood, Pets = _siteInfo.PreviewPets });
}
