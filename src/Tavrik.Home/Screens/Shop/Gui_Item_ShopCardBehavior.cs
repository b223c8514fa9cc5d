namespace Tavrik;

/// <summary>An offer for the cards of a pet, or for strengthening it.</summary>
public sealed class Gui_Item_ShopCardBehavior() : ViewBehaviour<ShopCardItem>(provideMe: false)
{
    Gui_CardItemBehavior _card = null!;
    Label _price = null!, _left = null!;

    /// <summary>Whether the shop strengthens the pet instead of selling its cards.</summary>
    public bool StrengThen { get; set; }

    PlayerPetItem Pet => DataCache.GetPetItem(Data.Card) ?? new() { Pet = Data.Card };

    /// <summary>Strengthens the pet once, without the window that a press opens.</summary>
    /// <param name="consumeDiamond">Whether diamonds may replace missing gold.</param>
    public void BuyStrengthen(bool consumeDiamond)
    {
        var (name, rare) = (CardHelper.GetPetName(Pet), Pet.GetRare());
        // The colour of common pets is white, like the dialog.
        if (rare != RareValue.Normal) name = CardHelper.GetRareColorString(rare, name);
        Sender.SendShopBuyStrengthen(new() { Card = Data.Card, Count = 1, ConsumeDiamond = consumeDiamond })
            .OnResult(_ => Handle(new OkDialogVo { Message = name + ClientText.StrengthenSuccess })).OnError(Handle);
    }

    protected override void Build()
    {
        _card = Make<Gui_CardItemBehavior>();
        // The price takes the place of the pet's food.
        _card.SetEnergyGroupVisible(false);
        _card.CardNumProgress.At(3, 64);
        Frame(104, 150, null, _card.At(2, -8), Box(104, 32, Image("Ui/CurrencyPill").Fill(), Image("Icons/Gold", 34, 34).Left(-4),
            _price = Label("", 22, Palette.Paper, 66, 28).Outlined().Right(6)).At(0, 92),
            _left = Label("", 22, Palette.Ink, 104, 26).At(0, 124), PressArea(Press));
    }

    protected override void OnStart()
    {
        if (StrengThen) Listeners += Rexes.SecondAction.AddActionListener(ShowRest);
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        Object.Id((StrengThen ? "Strengthen_" : "Shop_") + Data.Card);
        var pet = Pet;
        var price = StrengThen ? Data.GetStrengthenGold(ShopConfig.Default!, pet.Level) : Data.GetLevelGold(ShopConfig.Default!, 1);
        _card.PerformDisplay(pet);
        _price.Text = $"{price:#,0}";
        _price.Color = PriceLook.ColorOf(price >= 0 && DataCache.Data?.Gold >= price);
        var left = StrengThen ? pet.GetRestStrengthenTimes() : Data.GetLevelUpRemainTimes(ShopConfig.Default!);
        _left.Text = (StrengThen ? ClientText.GetAvailableStrengthenTimes : ClientText.GetAvailableBuyTimes)
            .GetTextFormat(StringHelper.StringGold($"{left}"));
        if (StrengThen) ShowRest();
    }

    void ShowRest()
    {
        if (DisplayedData is not { } offer) return;
        var (bar, rest) = (_card.CardNumProgress, offer.CDEndTimeStamp - DataCache.Now);
        bar.Active = rest > TimeSpan.Zero;
        if (!bar.Active) return;
        bar.SetText(DateTimeHelper.GetFormatString(rest));
        bar.UpdateProgress(1 - (float)(rest / (offer.CDEndTimeStamp - offer.CDStartTimeStamp)));
    }

    void Press()
    {
        if (!StrengThen) Handle(new BuyingCardVo { Card = Data });
        else if (Pet.CanStrengthen()) Handle(new StrengthenVo { ShopCard = Data });
        else Handle(new OkDialogVo { Message = ClientText.MaxStrengthen });
    }
}
