/*
 * Fills a menu for the hotpot item that is passed to Show. Whether the item is cooking decides
 * which buttons are active, and Place comes last, when the content is complete. The buttons are
 * created without an action and exposed as properties, so this class does not decide what a press
 * does.
 */
namespace Tavrik;

/// <summary>
/// The menu beside a hotpot, with its possible rewards and all available actions. It is in front of the rest of the page.
/// </summary>
public sealed class HotpotMenu : Component
{
    Image _typeIcon = null!;
    Label _name = null!;
    Bubble _bubble = null!;
    RewardRanges _ranges = null!;

    public Button CookingBtn { get; private set; } = null!;
    public Button ProtectBtn { get; private set; } = null!;
    public Button DiamondOpenBtn { get; private set; } = null!;
    public Button SpeedUpBtn { get; private set; } = null!;

    public void Show(Gui_Item_HotpotBehavior item)
    {
        // Returns before anything is changed, so a menu that is already open keeps its content.
        if (item.DisplayedData is not { } data || data.GetHotpotObject() is not { } hotpot) return;
        _typeIcon.Key = $"HotpotTypes/{hotpot.Type}";
        var name = TextHelper.GetText<HotpotInfo>(data.Hotpot);
        _name.Text = data.IsSmall() ? ClientText.GetHotpot_Small.GetTextFormat(name) : name;
        _ranges.Active = _ranges.Show(RewardAssessmentVo.CreateHotpot(item.GetHotpotRare(), item.GetHotpotRankLv(), hotpot.Type));
        CookingBtn.Active = !item.IsCooking;
        ProtectBtn.Active = item.IsCooking && DataCache.IsProtectionCatAvailable()
            && DataCache.IsGameSystemOpened(GameSystemEnum.ProtectCat);
        DiamondOpenBtn.Active = item.IsCooking;
        // Index only means a stove while the item is cooking. For a stored hotpot it is the index
        // of its slot, but then the button with this price is hidden.
        var price = PriceOf(item.Index);
        DiamondOpenBtn.Text = ClientText.GetButtonText_FinishNow.GetTextFormat(price);
        DiamondOpenBtn.ShowPayable(DataCache.Data?.Diamond >= price);
        SpeedUpBtn.Active = item.IsCooking && OpSettings.AdsEnabled && AdsConfig.Default?.CookingSpeedUpEnabled == true;
        Place(item);
    }

    /// <summary>
    /// The price is 0 without shop rates or without a record for the stove. The "is var" pattern
    /// matches in any case and only names the cache.
    /// </summary>
    static int PriceOf(int stove) => DataCache is var cache && ShopConfig.Default is { } rates
        ? cache.GetCookingSlotAt(stove)?.ConvertDiamondFromRestTime(rates, cache.Now) ?? 0 : 0;

    public void Hide() => Active = false;

    /// <summary>Opens the menu beside the hotpot and below the header.</summary>
    void Place(Gui_Item_HotpotBehavior item)
    {
        // Without a home page, the menu becomes a child of the hotpot itself.
        var layer = VuzMapper.Global.Get<Gui_PageHomeBehavior>()?.Overlay ?? item.Object;
        Object.Parent = layer;
        // The header's height is divided by UnitsPerCell to match the units of the camera's view.
        // A height of 100 at 50 units per cell would put the edge 2 below the top.
        var header = layer.ToLocal(new(0, Camera.View.Top - Gui_HeaderBehavior.Height / Camera.UnitsPerCell));
        _bubble.Open(item.Object.GetBounds(layer), header.Y);
    }

    protected override void Build()
    {
        _bubble = Object.Add<Bubble>();
        Object.With(
            Row(6, _typeIcon = Image(null, 34, 34), _name = Label("", 24, Palette.Ink, 190, align: Align.Left)),
            _ranges = Make<RewardRanges>(),
            CookingBtn = Button(ClientText.ButtonText_Cook, null, Skin.Confirm, 200, 56).Id("HotpotMenu_Cook", "NormalButton"),
            ProtectBtn = Button(ClientText.ButtonText_Protect, null, Skin.Info, 200, 50).Id("HotpotMenu_Protect", "NormalButton"),
            DiamondOpenBtn = Button("", null, Skin.Confirm, 200, 50).Id("HotpotMenu_Finish", "NormalButton"),
            SpeedUpBtn = Button(ClientText.ButtonText_SpeedUp, null, Skin.Quiet, 200, 50).Id("HotpotMenu_SpeedUp", "NormalButton"));
        // The right inset of 46 keeps the text off the diamond, which takes 30 plus a margin of
        // 16.
        DiamondOpenBtn.Label.Fill(14, 4, 46, 4);
        DiamondOpenBtn.Content.With(Image("Icons/Diamond", 30, 30).Right(16));
    }
}
