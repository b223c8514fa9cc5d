namespace Tavrik;

/// <summary>Shows the price of a chest, and how much it contains at least.</summary>
public sealed class ShopChestDialog() : PopUpWindow<ShopChestVo>(WindowLayers.Normal)
{
    Image _chest = null!, _currency = null!;
    SceneObject _content = null!;
    Button _action = null!;
    ShopChestVo _vo = new();

    protected override void Open(ShopChestVo vo)
    {
        if (vo.Chest is not { } chest
            || chest.GetRewardObject()?.GetItem(DataCache.Data!.CharacterLevel, DataCache.GetRankLevel()) is not { } reward) return;
        _vo = vo;
        TitleText.Text = TextHelper.GetText(chest.Name);
        _chest.Key = ResPathHelper.GetChestQualityPath(chest.Rare, QualityResState.close);
        _content.DestroyChildren();
        Show("Icons/Gold", reward.GoldMin, CurrencyTypes.Gold.GetText());
        Show("Icons/Ring", reward.RingMin, CurrencyTypes.Ring.GetText());
        Show("Icons/Experience", reward.ExperienceMin, CurrencyTypes.Experience.GetText());
        Show("Icons/Diamond", reward.DiamondMin, CurrencyTypes.Diamond.GetText());
        Show("Cards/Back", reward.PetCardCount, ClientText.Label_Shop_Card);
        Show("Cards/PlateRare", reward.PetCardMinR, RareValue.Rare.GetText());
        Show("Cards/PlateEpic", reward.PetCardMinSR, RareValue.Epic.GetText());
        Show("Cards/PlateLegend", reward.PetCardMinSSR, RareValue.Legend.GetText());
        var isAd = chest.RequireAds && !vo.DisableAd;
        _currency.Active = !isAd && chest.Currency != CurrencyTypes.None;
        _currency.Key = "Icons/" + chest.Currency;
        _action.Text = isAd ? ClientText.Button_ViewAd
            : _currency.Active ? $"{chest.Value:#,0}" : ClientText.Button_Buy;
        _action.ShowPayable(isAd || DataCache.GetCurrency(chest.Currency) >= chest.Value);
        PopUp(forceClearOthers: true);
    }

    protected override SceneObject BuildWindow()
    {
        _action = Button("", Confirm, width: 220, height: 72).Id("ShopChest_Buy", "NormalButton");
        _action.Content.With(_currency = Image(null, 40, 40).Left(20));
        return Window(new() { Title = "", Closes = true },
            _chest = Image(null, 150, 134), Label(ClientText.Lebel_ShopChestPreview, 24), _content = Grid(4, 10), _action);
    }

    void Show(string icon, int amount, string meaning)
    {
        if (amount <= 0) return;
        var slot = Box(92, 104, Image("Ui/Slot").Fill(), RewardRanges.Icon(icon, 58).Top(10), Label($"×{amount:#,0}", 24).Bottom(6));
        slot.AddTip(meaning);
        _content.With(slot);
    }

    void Confirm()
    {
        var chest = _vo.Chest!;
        var balance = DataCache.GetCurrency(chest.Currency);
        if (!(chest.RequireAds && !_vo.DisableAd) && balance < chest.Value)
        {
            Handle(new OkDialogVo
            {
                Message = ClientText.GetMsg_NotEnoughCurrencyToBuyShopChest.GetTextFormat(chest.Currency.GetText(), balance, chest.Value),
            });
            return;
        }
        Close();
        _vo.BuyCallBack?.Invoke();
    }
}
