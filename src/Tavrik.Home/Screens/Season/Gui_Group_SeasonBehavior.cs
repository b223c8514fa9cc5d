/*
 * Shows the season's level rewards page by page, together with the chest, and claims both from the
 * server. UpdateDisplay draws everything, the arrows and GotoLevel lead to ShowPage, and a change
 * of the inventory redraws only the chest. Level views raise events that end in Claim, for extra
 * rewards after an advertisement if one is needed. Pages and list positions count from 0, but
 * levels count from 1.
 */
namespace Tavrik;

/// <summary>The rewards of the season: those for its levels, and a chest that the player can open for collected items.</summary>
public sealed partial class Gui_Group_SeasonBehavior : ViewBehaviour<PlayerSeasonData>
{
    const string ExtraRewardAd = "ViewAdSeasonLevelRewardEx";

    /// <summary>Whether the player has to watch an advertisement for each extra reward.</summary>
    public static bool NeedsAd => OpSettings.AdsEnabled && AdsConfig.Default?.SeasonRewardExEnabled == true;

    static SeasonConfig Season => SeasonConfig.Default!;
    /// <summary>
    /// Ten rewards give 9 / 5 = 1, so two pages, and an eleventh opens page 2. An empty list gives
    /// page 0.
    /// </summary>
    static int LastPage => Math.Max(0, (Season.ExpRewards.Count - 1) / PageSize);

    /// <summary>The page of levels that is shown, counted from 0.</summary>
    public int PageIndex { get; private set; }

    /// <summary>Shows the page with the level that follows this one.</summary>
    public void GotoLevel(int level) => ShowPage(level / PageSize);

    protected override void OnStart()
    {
        Listeners += DataCache.InventoryUpdated.AsVuzListener().Subscribe(_ =>
        {
            // A change that arrives before any data is displayed can be ignored, since
            // UpdateDisplay draws the chest later.
            if (DisplayedData != null) UpdateChest();
        });
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        ShowPage(PageIndex);
        UpdateChest();
    }

    void Turn(int pages) => ShowPage(PageIndex + pages);

    void ShowPage(int page)
    {
        // Callers may pass a page outside the range. Turning back from page 0 asks for -1 and
        // stays at 0.
        PageIndex = Math.Clamp(page, 0, LastPage);
        (_previous.Active, _next.Active) = (PageIndex > 0, PageIndex < LastPage);
        if (DataCache.Data?.SeasonData is not { } season) return;
        foreach (var (i, view) in _levels.Index())
        {
            var index = PageSize * PageIndex + i;
            // On page 1 the third view gets index 5 * 1 + 2 = 7, which is level 8. A view beyond
            // the end of the list has no data and hides itself.
            view.PerformDisplay(Season.ExpRewards.GetListItemSafe(index));
            // UpdateLevel reads the view's data, so it is called only if there is some, and not
            // before the view has started.
            if (view.DisplayedData != null) view.AddStartedAction(() => view.UpdateLevel(index + 1, season));
        }
    }

    void Claim(int level, bool isExtra)
    {
        // Stops if the level has no such reward. The item found here also decides which chest the
        // reward window shows.
        if ((isExtra ? Season.GetRewardItemEx(level) : Season.GetRewardItem(level)) is not { } item) return;
        Sender.SendClaimSeasonLevelReward(new() { Level = level, ItemEx = isExtra }).OnResult(result =>
        {
            Handle(new ChestGetVo { Reward = result.Reward, Quality = item.GetChestQuality() });
            if (!isExtra) Rexes.AddStat.Invoke("ClaimSeasonLevelReward", null);
        }).OnError(Handle);
    }

    void ClaimExtra(int level)
    {
        if (!NeedsAd) Claim(level, isExtra: true);
        else AdsManager.ShowRewardAd(ExtraRewardAd, null, state =>
        {
            // An advertisement that isn't completed claims nothing, so the player can try again.
            if (state == AdState.AdComplete) Claim(level, isExtra: true);
        });
    }

    void UpdateChest()
    {
        // The icon is made once and then kept. If it can't be made yet, the next update tries
        // again.
        if (_chestItemIcon == null && RewardVoHelper.CreateRewardVoInventory(Season.ChestInventoryItem) is { } item)
        {
            _chestItemIcon = RewardVoHelper.CreateCard(Get<ICardImageFactory>()!, item, out _);
            if (_chestItemIcon != null) _chestItemSpace.With(_chestItemIcon.Fill());
        }
        var (have, need) = (DataCache.GetInventoryItemCount(Season.ChestInventoryItem), Season.ChestItemCount);
        _chestItems.SetText($"{have:#,0}/{need:#,0}");
        // 30 of 40 items fill the bar to 0.75. The check keeps a needed count of 0 from being used
        // as a divisor.
        _chestItems.UpdateProgress(need > 0 ? (float)have / need : 0);
        _claimChest.Active = _chestMark.Active = DataCache.CanClaimSeasonChestReward();
        // This method runs at every change of the inventory, so the old pulse is stopped and the
        // scale reset before a new one starts. Otherwise the mark could begin at an enlarged size.
        _chestMark.StopMotions();
        _chestMark.Scale = Vector2.One;
        if (_chestMark.Active) _chestMark.ScaleTo(1.3f, 0.3f).Loop(repeat: Repeat.BackAndForth);
    }

    void PreviewChest() => Handle(new SiteChestPreviewDialogVo { FoodType = PetFoodType.Any, Pets = Season.ChestPets });

    /// <summary>
    /// Doesn't check the number of items itself, because UpdateChest shows the button only while
    /// the chest can be claimed.
    /// </summary>
    void AskForChest() => Handle(new YesNoDialogVo
    {
        Message = ClientText.GetAskOpenForestElfChest.GetTextFormat(Season.ChestItemCount,
            TextHelper.GetText<InventoryItemInfo>(Season.ChestInventoryItem)),
        OnYes = OpenChest,
    });

    void OpenChest() => Sender.SendClaimSeasonChestReward(new()).OnResult(result =>
    {
        Handle(new ChestGetVo { Reward = result.Reward, Quality = ChestQuality.Quality4 });
        Rexes.AddStat.Invoke("ClaimSeaonChestReward", null);
    }).OnError(Handle);
}
