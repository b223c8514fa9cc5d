using static Stage.Widgets;

namespace Tavrik;

/// <summary>Opens beside a hotpot: its kind, what it may give, and what can be done with it. It lies over the rest of the page.</summary>
public sealed class HotpotMenu : Component
{
    const float Width = 250, Gap = 12, PageMargin = 8;

    Image _typeIcon = null!;
    Label _name = null!;
    Image _tail = null!;
    RewardRanges _ranges = null!;

    public Button CookingBtn { get; private set; } = null!;
    public Button ProtectBtn { get; private set; } = null!;
    public Button DiamondOpenBtn { get; private set; } = null!;
    public Button SpeedUpBtn { get; private set; } = null!;

    public void Show(Gui_Item_HotpotBehavior item)
    {
        if (item.DisplayedData is not { } data || data.GetHotpotObject() is not { } hotpot) return;
        _typeIcon.Key = $"HotpotTypes/{hotpot.Type}";
        _name.Text = TextHelper.GetText<HotpotInfo>(data.Hotpot);
        _ranges.Active = _ranges.Show(RewardAssessmentVo.CreateHotpot(item.GetHotpotRare(), item.GetHotpotRankLv(), hotpot.Type));
        CookingBtn.Active = !item.IsCooking;
        ProtectBtn.Active = item.IsCooking && TavrikClientGlobal.DataCache.IsProtectionCatAvailable()
            && TavrikClientGlobal.DataCache.IsGameSystemOpened(GameSystemEnum.ProtectCat);
        DiamondOpenBtn.Active = item.IsCooking;
        DiamondOpenBtn.Text = ClientText.GetButtonText_FinishNow.GetTextFormat(PriceOf(item.Index));
        SpeedUpBtn.Active = item.IsCooking && OpSettings.AdsEnabled && AdsConfig.Default?.CookingSpeedUpEnabled == true;
        Active = true;
        Theatre.Arrange();
        Place(item);
        Object.StopMotions();
        Object.Scale = new(0.7f);
        this.ScaleTo(1, 0.2f, Ease.OutBack);
    }

    static int PriceOf(int stove) => TavrikClientGlobal.DataCache is var cache && ShopConfig.Default is { } rates
        ? cache.GetCookingSlotAt(stove)?.ConvertDiamondFromRestTime(rates, cache.Now) ?? 0 : 0;

    public void Hide() => Active = false;

    /// <summary>Above the hotpot; below it where the header leaves no room.</summary>
    void Place(Gui_Item_HotpotBehavior item)
    {
        var layer = VuzMapper.Global.Get<Gui_PageHomeBehavior>()?.Overlay ?? item.Object;
        Object.Parent = layer;
        Object.ToFront();
        var pot = item.Object.GetBounds(layer);
        var isAbove = pot.Top + Object.Height + Gap < layer.Box.Top - Gui_PageHomeBehavior.StallTop;
        Object.Pivot = new(0.5f, isAbove ? 0 : 1);
        var room = MathF.Max(0, (PageWidth - Object.Width) / 2 - PageMargin);
        Object.Position = new(Math.Clamp(pot.Center.X, layer.Box.Center.X - room, layer.Box.Center.X + room),
            isAbove ? pot.Top + Gap : pot.Bottom - Gap, 0);
        _tail.Object.Position = new(pot.Center.X - Object.X, isAbove ? 2 : -2, 0);
        _tail.Object.ScaleY = isAbove ? 1 : -1;
    }

    protected override void Build()
    {
        var flow = Object.Add<Flow>();
        (flow.Columns, flow.Spacing, flow.Padding, flow.MinSize) = (1, new(8), new(14, 12, 14, 20), new(Width, 0));
        Object.Add<Image>().Set(static paper => paper.CatchesPointer = true).Key = Skin.Tooltip.Picture;
        Object.With(
            Row(6, _typeIcon = Image(null, 34, 34), _name = Label("", 24, Palette.Ink, 180, 30, Align.Left)),
            _ranges = Make<RewardRanges>(),
            CookingBtn = Button(ClientText.ButtonText_Cook, null, Skin.Confirm, 200, 56).Id("HotpotMenu_Cook", "NormalButton"),
            ProtectBtn = Button(ClientText.ButtonText_Protect, null, Skin.Info, 200, 50).Id("HotpotMenu_Protect", "NormalButton"),
            DiamondOpenBtn = Button("", null, Skin.Confirm, 200, 50).Id("HotpotMenu_Finish", "NormalButton"),
            SpeedUpBtn = Button(ClientText.ButtonText_SpeedUp, null, Skin.Quiet, 200, 50).Id("HotpotMenu_SpeedUp", "NormalButton"));
        DiamondOpenBtn.Label.Fill(14, 4, 46, 4);
        DiamondOpenBtn.Content.With(Image("Icons/Diamond", 30, 30).Right(16));
        Object.With(_tail = Image("Ui/TooltipTail", 32, 24).Floating());
        Active = false;
    }
}
