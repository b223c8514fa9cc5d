/*
 * Sends the player's requests to the server and shows what comes back. Quest items enter through
 * GoTo, Claim and Buy, while the chest goes from AskToOpen, through OfferAd if an advertisement
 * can be offered, to OpenChest. Results add a statistic and lead to a reward window, except for an
 * accepted order, which changes DataCache and refreshes the list. Errors go to Handle.
 */
namespace Tavrik;

// The player's actions at a site. The server's notifications update the window.
partial class SiteDialog
{
    const string ChestAd = "ViewAdSiteChestAddition", QuestAd = "ViewAdMainLevelAddition";

    /// <summary>
    /// DisplayedData is set for every item in the list, because Add displays the quest before it
    /// inserts the item.
    /// </summary>
    void GoTo(Gui_QuestItemBehavior item)
    {
        Close();
        Rexes.NavigateToQuestLocation.Invoke(item.DisplayedData!.Quest, true);
    }

    void Claim(Gui_QuestItemBehavior item, bool additional)
    {
        var quest = item.DisplayedData!.Quest;
        // The quest is claimed however the advertisement ends. Only a completed one sets the ads
        // flag in the request.
        if (!additional) Claim(quest, ads: false);
        else AdsManager.ShowRewardAd(QuestAd, new() { ["QuestKey"] = quest }, state => Claim(quest, state == AdState.AdComplete));
    }

    /// <summary>
    /// Works with the key and not with the item, because a refresh can destroy the item before the
    /// server answers. For the same reason the reward flies from the list's parent.
    /// </summary>
    void Claim(string quest, bool ads) => Sender.SendClaimQuestReward(new() { Quest = quest, Ads = ads }).OnResult(result =>
    {
        ShowReward(result.Rewards, ChestQuality.Quality4, _quests.Parent!, () => ShowOutro(quest));
        Rexes.AddStat.Invoke("ClaimQuestReward", new() { ["QuestKey"] = quest });
    }).OnError(Handle);

    /// <summary>Plays the last dialogue of a quest and then shows everything that the quest has unlocked.</summary>
    void ShowOutro(string quest)
    {
        if (DataStorage.GetObject<QuestInfo>(quest) is not { } info) return;
        QuestTalks.Play(info.OutroDialog, () =>
        {
            // Runs from the callback of the dialogue, and each completion is given its position in
            // the list, counted from 0.
            foreach (var (index, completion) in info.Completions.Index()) completion.DoCompletion(index);
        });
        // Stands outside the callback, so closing the window doesn't depend on the end of the
        // dialogue.
        if (info.FinishClosePanel) Close();
    }

    void Buy(Gui_QuestItemBehavior item)
    {
        // ShowQuests fills an item either with goods or with a quest key, and this tells the two
        // apart.
        if (item.DisplayedData!.ShopItem is { } shopItem) Buy(shopItem);
        else AcceptOrder(item.DisplayedData.Quest);
    }

    void Buy(SiteShopItem item)
    {
        // Kept in a local, because the window may show another site by the time the server
        // answers.
        var site = _siteId;
        Sender.SendBuySiteShopItem(new() { Site = site, Key = item.Key }).OnResult(result =>
        {
            Rexes.AddStat.Invoke("BuySiteShopItem", new() { ["Site"] = site, ["Key"] = item.Key });
            Handle(new ChestGetVo { Reward = result.Rewards, Quality = item.Quality });
        }).OnError(Handle);
    }

    /// <summary>Accepts an order. It has to be removed from the offers here, because the server sends no notification about them.</summary>
    void AcceptOrder(string quest) => Sender.SendBuyTimeLimitedQuest(new() { Quest = quest }).OnResult(_ =>
    {
        // Must come before Refresh, which reads the offers again and would otherwise list the
        // accepted order as new.
        DataCache.RemoveQuestOffer(quest);
        Refresh();
        Rexes.AddStat.Invoke("BuyOfferQuest", new() { ["QuestKey"] = quest });
    }).OnError(Handle);

    void AskToOpen(BankingCurrencyComponent source, CurrencyTypes currency, int amount)
    {
        // Does nothing if the player has too little of the currency. Having exactly the amount is
        // enough.
        if (_siteInfo is not { } site || currency == CurrencyTypes.None || DataCache.GetCurrency(currency) < amount) return;
        Handle(new YesNoDialogVo
        {
            Align = Valigns.Top,
            Message = ClientText.GetAskOpenSiteChest.GetTextFormat(amount, currency.GetText(), GetChestName(site)),
            OnYes = () =>
            {
                // The bonus is offered only if advertisements are enabled, the configuration
                // allows them for chests and the player can still view one. Otherwise the chest
                // opens at once.
                if (OpSettings.AdsEnabled && AdsConfig.Default is { SiteChestAdditionEnabled: true } ads && DataCache.CanViewAds)
                    OfferAd(source, currency, ads.SiteChestAdditionRate);
                else OpenChest(source, currency, ads: false);
            },
        });
    }

    void OfferAd(BankingCurrencyComponent source, CurrencyTypes currency, float rate)
    {
        // Loading starts before the question appears, so it can go on while the player decides.
        AdsManager.LoadRewardAd(ChestAd);
        Handle(new YesNoDialogVo
        {
            Align = Valigns.Top, Ads = true,
            Message = ClientText.GetAskAdSiteChestAddition.GetTextFormat(DataCache.RestAdViewTimes, rate),
            OnYes = () => AdsManager.ShowRewardAd(ChestAd, null, state =>
            {
                // An advertisement that isn't completed opens nothing, unlike the answer No, which
                // opens the chest without the bonus.
                if (state == AdState.AdComplete) OpenChest(source, currency, ads: true);
            }),
            OnNo = () => OpenChest(source, currency, ads: false),
        });
    }

    void OpenChest(BankingCurrencyComponent source, CurrencyTypes currency, bool ads)
    {
        var site = _siteId;
        Sender.SendOpenSiteChest(new() { Site = site, Currency = currency, Ads = ads }).OnResult(result =>
        {
            ShowReward(result.Rewards, ChestQuality.Quality4, source, Rexes.GuiCheckTweenToHotpot.Invoke);
            Rexes.AddStat.Invoke("OpenSiteChest", new() { ["SiteId"] = site });
        }).OnError(Handle);
    }

    /// <summary>Shows a reward. When the window is closed, the reward flies from the source to its icons.</summary>
    void ShowReward(RewardInfo? reward, ChestQuality quality, INode source, Action then)
    {
        // Without a reward there is no window whose closing could call the next step, so it runs
        // directly. A quest without rewards still gets its last dialogue this way.
        if (RewardInfo.IsNullOrEmpty(reward))
        {
            then();
            return;
        }
        Handle(new ChestGetVo
        {
            Reward = reward, Quality = quality,
            CallBack = () =>
            {
                // The flight starts first, because the next step can close this window, and the
                // source is part of it.
                Get<CurrencyFlyEffectComponent>()?.StartRewardFly(reward, source);
                then();
            },
        });
    }
}
