/*
 * Builds the parts of the quest window and fills them from the current QuestDetailDialogVo.
 * BuildWindow creates the controls, and Show may then run many times on the same ones: it resets
 * them and hands over to the overload for a shop item or a quest. Each of those switches on the
 * parts that it needs. The buttons lead to Press and Finish, which decide what happens next.
 */
namespace Tavrik;

partial class QuestDetailDialog
{
    const float TextWidth = 400;

    Image _about = null!;
    SceneObject _icon = null!, _conditions = null!, _prices = null!, _rewards = null!, _adButtons = null!;
    Label _description = null!, _rewardTitle = null!, _time = null!, _warning = null!;
    Button _main = null!, _additional = null!, _debugClaim = null!;

    /// <summary>
    /// Expects a Quest that isn't null, which the callers check first.
    /// </summary>
    void Show(QuestDetailDialogVo vo)
    {
        var quest = vo.Quest!;
        // These containers are filled by adding children, so without this step a second Show would
        // list everything twice.
        foreach (var part in new[] { _icon, _conditions, _prices, _rewards }) part.DestroyChildren();
        // Everything optional starts hidden, so a part left over from the previous quest can't
        // stay visible. The branches below need to switch on only what applies.
        _main.Active = _adButtons.Active = _time.Active = _warning.Active = _conditions.Active = _prices.Active = false;
        _main.Interactable = true;
        _main.Grey = false;
        _debugClaim.Active = DataCache.HasAuthority(DevAuthority.ModifyCurrency);
        if (quest.ShopItem is { } item) Show(item);
        else if (quest.GetQuestObject() is { } info) Show(vo, quest, info);
    }

    void Show(SiteShopItem item)
    {
        var text = DataStorage.GetObject<ClientTextInfo>(item.Text);
        (TitleText.Text, _description.Text) = (text?.Text ?? "", text?.Description ?? "");
        _about.Key = ResPathHelper.GetChestQualityPath(item.Quality, QualityResState.close);
        ShowPrices(item.Prices, item.InventoryItemCosts);
        ShowRewards(item.Reward, [item.GetCustomRewardHandlerObject()]);
        ShowMain(ClientText.ButtonText_Buy);
        // Has to come after ShowPrices, which sets _main.Grey by what the player can pay and would
        // undo the grey of a sold out item.
        if (!item.IsBuyTimesExceedLimit()) return;
        _warning.Active = true;
        _main.Interactable = false;
        _main.Grey = true;
    }

    void Show(QuestDetailDialogVo vo, PlayerQuest quest, QuestInfo info)
    {
        // Comes before the code that reads the progress: the test for completion and the condition
        // rows.
        quest.EnsureProgressValid();
        var isCompleted = quest.GetIsCompleted();
        TitleText.Text = info.HeroMode == LevelHeroMode.Normal ? info.GetQuestName() : $"{info.GetQuestName()}({info.HeroMode.GetText()})";
        // A player who comes back before the quest is completed reads a shorter text, if there is one.
        var later = vo.IsFirstLook || vo.OfferMode || isCompleted ? null : info.GetTextObject()?.Brief;
        _description.Text = string.IsNullOrEmpty(later) ? info.GetQuestDescription() : later;
        // A quest without an owner site, or whose site has no person, shows Npc_Mei.
        _about.Key = "Npcs/" + (info.GetOwnerSiteObject()?.SiteNpc ?? "Npc_Mei");
        _icon.With(Image("Ui/BadgeQuiet").Center(),
            RewardVoHelper.CreatePicture(RewardVoHelper.CreateRewardVo(info.Icon), 36)?.Center(down: -2));
        ShowConditions(quest, info);
        ShowRewards(info.Reward, info.RewardEx.Select(DataStorage.GetObject<RewardStrategyInfo>));
        ShowTime(quest);
        // An order that isn't accepted yet ends here with its price and a buy button, so it never
        // offers to claim or to go somewhere.
        if (vo.OfferMode)
        {
            ShowPrices(info.Prices, []);
            ShowMain(ClientText.ButtonText_Buy);
            return;
        }
        // If no case matches, no main button appears, and the player can only read the quest and
        // close the window.
        if (isCompleted) ShowClaim(info);
        else if (info.GetBindingSideLevelObject() != null)
            ShowMain(string.IsNullOrEmpty(info.BindingLocation) ? ClientText.ButtonText_Enter : ClientText.ButtonText_Goto);
        else if (info.GuideToChallenge) ShowMain(ClientText.ButtonText_Goto);
    }

    void ShowConditions(PlayerQuest quest, QuestInfo info)
    {
        _conditions.Active = true;
        // Conditions and progress are matched by position: Items[2] belongs to Progress[2]. The
        // two lists must keep the same order, and a progress list that is too short would throw
        // here.
        foreach (var (index, item) in info.Items.Index())
        {
            var row = Make<Gui_QuestProgressItemBehavior>();
            row.PerformDisplay(item);
            row.UpdateProgress(item, quest.Progress[index]);
            _conditions.With(row);
        }
    }

    void ShowClaim(QuestInfo info)
    {
        // Two buttons appear only if the advertisement pays more than the normal reward: a factor
        // of 2 offers both, a factor of 1 leaves the plain claim button.
        _adButtons.Active = info.AdsAdditionalReward > 1 && OpSettings.AdsEnabled;
        if (!_adButtons.Active)
        {
            ShowMain(ClientText.ButtonText_Claim);
            return;
        }
        _additional.Text = ClientText.GetButtonText_AdditionalReward.GetDescriptionFormat(info.AdsAdditionalReward);
        // The advertisement is requested when the buttons appear, before the player has pressed
        // anything.
        AdsManager.LoadRewardAd(Ad);
    }

    void ShowMain(string text)
    {
        _main.Active = true;
        _main.Text = text;
    }

    /// <summary>
    /// Also called once for each SecondAction while a quest is shown, so it touches nothing but the
    /// time label. It reads _vo, which must be set before.
    /// </summary>
    void ShowTime(PlayerQuest quest)
    {
        if (quest.GetQuestObject() is not { } info) return;
        // Once the end has passed, the rest is negative and the label disappears.
        var rest = quest.EndTime - DataCache.Now;
        // The time of an order begins when the player accepts it.
        _time.Active = info.IsTimeLimited && !_vo!.OfferMode && rest >= TimeSpan.Zero;
        _time.Text = ClientText.GetStatus_TimeRest.GetTextFormat(DateTimeHelper.GetTimeSpanString(rest));
    }

    /// <summary>Shows the prices, in red if the player can't pay them.</summary>
    void ShowPrices(List<CurrencyValue> prices, List<PlayerInventoryItem> costs)
    {
        _prices.Active = prices.Count + costs.Count > 0;
        List<RewardVo> all = [.. RewardVoHelper.CreateRewardVos(prices), .. RewardVoHelper.CreateRewardVos(costs)];
        // Grey is only a sign here, and the button can still be pressed. With 300 of a price of
        // 500 the press reaches CanPay, which tells the player what is missing. With no prices the
        // button isn't grey.
        _main.Grey = all.Exists(static price => price.TotalCount < price.Count);
        foreach (var price in all)
        {
            // A price without a picture gets no box, but it has already counted for the grey
            // button.
            if (RewardVoHelper.CreatePicture(price, 40) is not { } picture) continue;
            var box = Box(118, 52, Image("Ui/GoalSlot").Fill(), picture.Center(-38),
                Label($"{price.Count:#,0}", 24, price.TotalCount < price.Count ? Palette.Chilli : Palette.Ink, 64, 30).Right(8));
            box.AddTip(price);
            _prices.With(box);
        }
    }

    /// <summary>Shows the rewards. Those without a picture are left out.</summary>
    void ShowRewards(RewardInfo? reward, IEnumerable<RewardStrategyInfo?> strategies)
    {
        foreach (var part in RewardVoHelper.CreateRewardVos(reward)) Add(part, part.Count);
        foreach (var strategy in strategies) Add(RewardVoHelper.CreateRewardVo(strategy?.Icon), strategy?.Strategy?.GetRewardValue() ?? 0);
        // The title would stand alone if nothing was added, so it is hidden together with the
        // empty grid.
        _rewardTitle.Active = _rewards.Active = _rewards.ChildCount > 0;

        // The count is passed separately because for a strategy it comes from GetRewardValue and
        // not from the picture's record. A count of 0 leaves the label empty.
        void Add(RewardVo? part, int count)
        {
            if (part == null || RewardVoHelper.CreatePicture(part, part.Type == ResourceType.Pet ? 92 : 62) is not { } picture)
                return;
            var box = Box(94, 104, Image("Ui/Slot").Fill(), picture.Center(down: -14),
                Label(count > 0 ? $"{count:#,0}" : "", 24, Palette.Ink, 84, 28).Bottom(6));
            if (RewardVoHelper.IsNew(part)) box.With(Gui_CardItemBehavior.NewSign().At(50, -8));
            box.AddTip(part);
            _rewards.With(box);
        }
    }

    /// <summary>
    /// The texts and pictures given here are mostly placeholders that Show replaces. The buttons
    /// read _vo when they are pressed, so they work for whichever quest is shown then.
    /// </summary>
    protected override SceneObject BuildWindow()
    {
        _about = Image("Npcs/Npc_Mei", 150, 165);
        _icon = Box(60, 64);
        var about = Box(190, 150, Image("Effects/Light", 330, 330).Center(), _about.Top(), _icon.Center(66, 34));
        _main = Button("", () => Press(additional: false), width: 270, height: 76).Id("QuestDetail_Main", "NormalButton");
        _additional = Button("", () => Press(additional: true), Skin.Confirm, 210, 70).Id("QuestDetail_Additional", "NormalButton");
        _adButtons = Row(12, Button(ClientText.ButtonText_Claim, () => Press(additional: false), width: 180, height: 70)
            .Id("QuestDetail_Claim", "NormalButton"), _additional);
        // Lets developers claim a quest that isn't completed.
        _debugClaim = Button($"[{ClientText.ButtonText_Claim}]", () => Finish(_vo?.ClaimCallBack), Skin.Quiet, 150, 52)
            .Id("QuestDetail_DebugClaim", "NormalButton");
        return Window(new() { Title = " ", Closes = true, TopObject = about, Width = 460, Spacing = 12 },
            _description = Label("", 24, width: TextWidth), _conditions = Column(6), _time = Label("", 22, Palette.Wood),
            _prices = Row(8), _rewardTitle = Label(ClientText.Title_Reward, 24, Palette.Wood), _rewards = Grid(4, 8),
            _warning = Label(TavrikStatusCode.TimesLimitExceeded.GetText(), 22, Palette.Chilli, TextWidth), _main, _adButtons, _debugClaim);
    }
}
