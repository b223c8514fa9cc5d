namespace Tavrik;

/// <summary>Shows a site: the person who lives there, their chest, their goods and their quests.</summary>
public sealed partial class SiteDialog() : PopUpWindow<SiteDialogVo>(WindowLayers.Assist)
{
    enum QuestPageTypes
    {
        Main, Offer,
    }

    SiteInfo? _siteInfo;
    string _siteId = "";
    QuestPageTypes _pageType;
    bool _isOutdated;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var changed in new[] { Rexes.QuestAdded, Rexes.QuestRemoved, Rexes.QuestCompleted, Rexes.QuestProgress,
            Rexes.QuestIsNewUpdated })
            Listeners += changed.AddActionListener(_ => _isOutdated = true);
        Listeners += DataCache.SiteStatusUpdated.AsVuzListener().Subscribe(_ => _isOutdated = true);
        Listeners += DataCache.CurrencyUpdated.AsVuzListener().Subscribe(_ => _isOutdated = true);
        Listeners += DataCache.InventoryUpdated.AsVuzListener().Subscribe(_ => _isOutdated = true);
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            if (!Active) return;
            if (DataCache.GetSiteItem(_siteId)?.GetIsOutOfTime(DataCache.Now) == true) Close();
            else ShowTime();
        });
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A new list would take away the quest that the player is just pressing.
        if (_isOutdated && !Theatre.Pointer.IsHeld) Refresh();
    }

    protected override void Open(SiteDialogVo vo)
    {
        if (string.IsNullOrEmpty(DataStorage.GetKey(vo.Site))) throw new InvalidOperationException("Site key is empty.");
        if (DataStorage.GetDataId(vo.Site) is not { Length: > 0 } id) throw new InvalidOperationException("Site id is empty.");
        (_siteInfo, _siteId, _pageType) = (vo.Site, id, QuestPageTypes.Main);
        PopUp(forceClearOthers: true);
        ShowResident();
        Refresh();
    }

    void Turn(QuestPageTypes page)
    {
        // The tabs stay below the pointer.
        HoldUpperEdge();
        _pageType = page;
        Refresh();
    }

    /// <summary>
    /// Shows goods before quests, and accepted orders before new ones. The quests and orders that the player has
    /// already accepted are sorted, the newest first.
    /// </summary>
    void ShowQuests()
    {
        if (_pageType == QuestPageTypes.Main)
        {
            foreach (var item in DataCache.GetSiteShopItems(_siteId)) Add(new() { ShopItem = item });
            foreach (var quest in Newest(isOffer: false))
                if (quest.GetQuestObject()?.HideInListView != true) Add(quest);
            return;
        }
        foreach (var quest in Newest(isOffer: true)) Add(quest);
        foreach (var offer in DataCache.GetQuestOfferKeysBySite(_siteId)) Add(new() { Quest = offer }, isOffer: true);

        IEnumerable<PlayerQuest> Newest(bool isOffer) =>
            DataCache.GetQuestsBySite(_siteId, isOffer).OrderByDescending(static quest => quest.StartTime);
    }

    void Add(PlayerQuest quest, bool isOffer = false)
    {
        var item = new SceneObject("Quest").Add(new Gui_QuestItemBehavior { OfferMode = isOffer });
        item.NavigateRequired += GoTo;
        item.ClaimRewardRequired += Claim;
        item.BuyRequired += Buy;
        item.PerformDisplay(quest);
        _quests.With(item);
    }
}
