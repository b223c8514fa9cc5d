/*
 * Controls what the quest window shows and what its buttons do. Open stores the vo, draws it and
 * pops up the window, and the listeners redraw it when the quest, the site's goods or the time
 * change. Press checks the state of the quest and leads to a purchase question, a claim or a
 * journey. Most of these paths end in Finish, which closes the window before it runs a callback.
 */
namespace Tavrik;

/// <summary>
/// Shows a quest or an item for sale, with its conditions, price and reward, and a button for the next step. The window
/// sends no requests. It calls the callbacks of <see cref="QuestDetailDialogVo"/>.
/// </summary>
public sealed partial class QuestDetailDialog() : PopUpWindow<QuestDetailDialogVo>(WindowLayers.Normal)
{
    const string Ad = "ViewAdQuestAddition";

    /// <summary>
    /// What the window is about. Finish clears it, but the listeners also check that the window is
    /// open, because a value here doesn't prove that it is visible.
    /// </summary>
    QuestDetailDialogVo? _vo;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var changed in new[] { Rexes.QuestProgress, Rexes.QuestCompleted })
            Listeners += changed.AddActionListener(quest =>
            {
                if (Active && _vo?.Quest is { } shown && shown.Quest == quest) Show(_vo);
            });
        // The trader brings other goods each time.
        Listeners += DataCache.SiteStatusUpdated.AsVuzListener().Subscribe(_ =>
        {
            if (IsPoppedUp() && _vo?.Quest?.ShopItem != null) Refresh();
        });
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            // Only the time is renewed each second. A full Show would destroy and rebuild all the
            // rows.
            if (Active && _vo?.Quest is { ShopItem: null } quest) ShowTime(quest);
        });
    }

    protected override void Open(QuestDetailDialogVo vo)
    {
        _vo = vo;
        if (vo.Quest == null) return;
        Show(vo);
        PopUp(forceClearOthers: true);
    }

    protected override void Refresh()
    {
        if (_vo is not { Quest: { } shown } vo) return;
        if (Find(shown, vo.OfferMode) is { } current)
        {
            // The vo keeps the new record, so that the next press uses its state and prices.
            vo.Quest = current;
            Show(vo);
        }
        else Finish(null);
    }

    /// <summary>Returns the current record of a quest or an item for sale, or null if it is gone.</summary>
    static PlayerQuest? Find(PlayerQuest shown, bool isOffer)
    {
        // An offer is looked up by name in the daily and weekly lists, and the shown record is
        // kept. An accepted quest comes from DataCache. An item is found by its key among sites
        // whose time isn't over, and gets a new PlayerQuest around it.
        var data = DataCache.Data!;
        if (isOffer) return data.DailyQuestsOffer.Contains(shown.Quest) || data.WeeklyQuestsOffer.Contains(shown.Quest) ? shown : null;
        if (shown.ShopItem is not { } item) return DataCache.GetQuest(shown.Quest);
        var goods = data.Sites.Where(static site => !site.GetIsOutOfTime(DataCache.Now)).SelectMany(static site => site.ShopItems);
        return goods.FirstOrDefault(other => other.Key == item.Key) is { } current ? new() { ShopItem = current } : null;
    }

    /// <summary>
    /// The order of the cases matters: items and orders have to be paid for, so they are handled
    /// before completion is considered. The additional flag makes a difference only for a completed
    /// quest.
    /// </summary>
    void Press(bool additional)
    {
        if (_vo is not { Quest: { } quest } vo) return;
        var info = quest.GetQuestObject();
        if (quest.ShopItem is { } item)
        {
            if (CanPay(item.Prices, item.InventoryItemCosts)) AskToBuy(ClientText.Ask_BuySiteShopItem);
        }
        else if (vo.OfferMode)
        {
            if (CanPay(info?.Prices, [])) AskToBuy(ClientText.Ask_BuyTimeLimitedQuest);
        }
        else if (quest.GetIsCompleted()) Finish(additional ? vo.ClaimAdditionalCallBack : vo.ClaimCallBack);
        else if (info != null) GoThere(vo, quest, info);
    }

    void GoThere(QuestDetailDialogVo vo, PlayerQuest quest, QuestInfo info)
    {
        if (info.GetBindingSideLevelObject() != null)
        {
            // Without a location the level is requested directly and the window isn't closed here.
            // With one, the conditions are checked first, and the window stays open if they aren't
            // met.
            if (string.IsNullOrEmpty(info.BindingLocation)) Rexes.RequestStartQuestSideLevel.Invoke(quest.Quest);
            else if (QuestHelper.CheckCondition(quest, showMessage: true)) Finish(vo.NavigateCallBack);
        }
        else if (info.GuideToChallenge)
            Finish(() =>
            {
                var windows = Get<WindowManagerComponent>();
                windows?.ClearPopUpWindows(WindowLayers.Assist);
                windows?.ClearPopUpWindows(WindowLayers.Normal);
                Rexes.GuiBackHomePage.Invoke();
                Rexes.GuiHighlightGameSystem.Invoke(GameSystemEnum.ChallengeMode);
            });
    }

    void AskToBuy(string question)
    {
        // The player may answer after the window has moved on to something else. The purchase goes
        // ahead only if _vo still matches the one that the question was about.
        var vo = _vo;
        Handle(new YesNoDialogVo
        {
            Message = question,
            OnYes = () =>
            {
                if (_vo == vo) Finish(vo?.BuyCallBack);
            },
        });
    }

    void Finish(Action? callback)
    {
        // Cleared and closed before the callback runs, so that a callback which opens this window
        // again doesn't have its new _vo wiped out.
        _vo = null;
        Close();
        callback?.Invoke();
    }

    /// <summary>Returns whether the player can pay. If not, a message names the first thing that is missing.</summary>
    bool CanPay(List<CurrencyValue>? prices, List<PlayerInventoryItem> costs)
    {
        // Missing prices, as when the quest's info isn't found, count as not payable and show no
        // message. Empty lists count as payable.
        if (prices == null) return false;
        var wanted = prices.Select(static price =>
            (Name: price.CurrencyType.GetText(), Has: DataCache.GetCurrency(price.CurrencyType), price.Value))
            .Concat(costs.Select(static cost =>
                (Name: TextHelper.GetText<InventoryItemInfo>(cost.Item),
                    Has: DataCache.GetInventoryItemCount(cost.Item), Value: cost.Count)));
        foreach (var (name, has, value) in wanted)
        {
            // Having exactly the price is enough. Currencies are checked before inventory items,
            // and the first shortage ends the check, so the player sees one message even if
            // several things are missing.
            if (has >= value) continue;
            Handle(new OkDialogVo { Message = ClientText.GetMsg_NotEnoughCurrencyToBuyTimeLimitedQuest.GetTextFormat(name, has, value) });
            return false;
        }
        return true;
    }
}
