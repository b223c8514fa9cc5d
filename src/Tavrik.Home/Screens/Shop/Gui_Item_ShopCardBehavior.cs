namespace Tavrik;

/// <summary>An offer for the cards of a pet.</summary>
public sealed class Gui_Item_ShopCardBehavior() : ViewBehaviour<ShopCardItem>(provideMe: false)
{
    Gui_CardItemBehavior _card = null!;
    Label _price = null!, _left = null!;

    protected override void Build()
    {
        _card = Make<Gui_CardItemBehavior>();
        // The price takes the place of the pet's food.
        _card.SetEnergyGroupVisible(false);
        Frame(104, 150, null, _card.At(2, -8), Box(104, 32, Image("Ui/CurrencyPill").Fill(), Image("Icons/Gold", 34, 34).Left(-4),
            _price = Label("", 22, Palette.Paper, 66, 28).Outlined().Right(6)).At(0, 92),
            _left = Label("", 22, Palette.Ink, 104, 26).At(0, 124), PressArea(() => Handle(new BuyingCardVo { Card = Data })));
    }

    protected override void UpdateDisplay()
    {
        Object.Id("Shop_" + Data.Card);
        var price = Data.GetLevelGold(ShopConfig.Default!, 1);
        _card.PerformDisplay(DataCache.GetPetItem(Data.Card) ?? new() { Pet = Data.Card });
        _price.Text = $"{price:#,0}";
        _price.Color = PriceLook.ColorOf(DataCache.Data?.Gold >= price);
        _left.Text = ClientText.GetAvailableBuyTimes.GetTextFormat(Data.GetLevelUpRemainTimes(ShopConfig.Default!));
    }
}
