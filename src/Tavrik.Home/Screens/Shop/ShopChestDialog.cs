/*
 * Previews a chest with the amounts it gives at the player's level and rank, and lets the player
 * confirm the purchase. Open fills the window and keeps the request object, which Refresh opens
 * again and Confirm reads. Confirm only checks the balance and closes the window; the purchase
 * itself is left to the callback in that object.
 */
namespace Tavrik;

/// <summary>Shows the price of a chest, and how much it contains at least.</summary>
public sealed class ShopChestDialog() : PopUpWindow<ShopChestVo>(WindowLayers.Normal)
{
    Image _chest = null!, _currency = null!;
    Label _verb = null!, _price = null!;
    SceneObject _content = null!;
    Button _action = null!;
    ShopChestVo _vo = new();

    protected override void Open(ShopChestVo vo)
    {
        // Needs loaded player data. Without a chest, or a reward for this level and rank, the
        // window isn't opened and _vo keeps its earlier value.
        if (vo.Chest is not { } chest
            || chest.GetRewardObject()?.GetItem(DataCache.Data!.CharacterLevel, DataCache.GetRankLevel()) is not { } reward) return;
        _vo = vo;
        TitleText.Text = TextHelper.GetText(chest.Name);
        _chest.Key = ResPathHelper.GetChestQualityPath(chest.Rare, QualityResState.close);
        // Open runs again for each Refresh, so the earlier slots must go first or they would pile
        // up.
        _content.DestroyChildren();
        Show("Icons/Gold", reward.GoldMin, CurrencyTypes.Gold.GetText());
        Show("Icons/Ring", reward.RingMin, CurrencyTypes.Ring.GetText());
        Show("Icons/Experience", reward.ExperienceMin, CurrencyTypes.Experience.GetText());
        Show("Icons/Diamond", reward.DiamondMin, CurrencyTypes.Diamond.GetText());
        Show("Cards/Back", reward.PetCardCount, ClientText.Label_Shop_Card);
        Show("Cards/PlateRare", reward.PetCardMinR, RareValue.Rare.GetText());
        Show("Cards/PlateEpic", reward.PetCardMinSR, RareValue.Epic.GetText());
        Show("Cards/PlateLegend", reward.PetCardMinSSR, RareValue.Legend.GetText());
        // A chest that requires advertisements is still sold for currency if the caller has set
        // DisableAd.
        var isAd = chest.RequireAds && !vo.DisableAd;
        _verb.Text = isAd ? ClientText.Button_ViewAd : ClientText.Button_Buy;
        _currency.Active = _price.Active = !isAd && chest.RequireCurrency;
        _currency.Key = "Icons/" + chest.Currency;
        _price.Text = $"{chest.Value:#,0}";
        _action.ShowPayable(isAd || DataCache.GetCurrency(chest.Currency) >= chest.Value, _price);
        PopUp(forceClearOthers: true);
    }

    protected override void Refresh() => Open(_vo);

    protected override SceneObject BuildWindow()
    {
        _action = Button("", Confirm, width: 300, height: 74).Id("ShopChest_Buy", "NormalButton");
        _action.Content.With(Row(10, _verb = Label("", 30, Palette.Paper).Outlined(), _currency = Image(null, 40, 40),
            _price = Label("", 30, Palette.Paper).Outlined()).Center());
        return Window(new() { Title = "", Closes = true },
            _chest = Image(null, 150, 134), Label(ClientText.Lebel_ShopChestPreview, 24), _content = Grid(4, 10), _action);
    }

    void Show(string icon, int amount, string meaning)
    {
        // Rewards that the chest doesn't guarantee have an amount of 0 and get no slot.
        if (amount <= 0) return;
        var slot = Box(92, 104, Image("Ui/Slot").Fill(), RewardRanges.Icon(icon, 58).Top(10), Label($"×{amount:#,0}", 24).Bottom(6));
        slot.AddTip(meaning);
        _content.With(slot);
    }

    void Confirm()
    {
        // Can't be null here, because Open stores the object only after it has found a chest in
        // it.
        var chest = _vo.Chest!;
        var balance = DataCache.GetCurrency(chest.Currency);
        // The balance counts only without an advertisement. At a price of 100, a balance of 99
        // brings the message and leaves this window open, while 100 goes through.
        if (!(chest.RequireAds && !_vo.DisableAd) && balance < chest.Value)
        {
            Handle(new OkDialogVo
            {
                Message = ClientText.GetMsg_NotEnoughCurrencyToBuyShopChest.GetTextFormat(chest.Currency.GetText(), balance, chest.Value),
            });
            return;
        }
        // Closed before the callback, which may bring up an advertisement or the chest's contents.
        Close();
        _vo.BuyCallBack?.Invoke();
    }
}
