/*
 * Sells the cards of one pet, either a single one or as many as the offer still allows. Open keeps
 * only the pet's key; Offer and Left look the record up again on each use, so the labels, the
 * prices and the payment follow the cache. A press runs BuyCards, which passes the gold price to
 * Pay.Gold and sends the request from its callback. After a success, Send refreshes the window in
 * place, or hands over to Welcome if the pet is new.
 */
namespace Tavrik;

/// <summary>Sells the player one card of a pet, or all cards on offer.</summary>
public sealed class BuyingWindowComponent() : PopUpWindow<BuyingCardVo>(WindowLayers.Normal)
{
    Gui_CardItemBehavior _card = null!;
    SceneObject _buttons = null!;
    Label _name = null!, _hint = null!;
    Button _one = null!, _all = null!;
    string _pet = "";

    /// <summary>The current record of the offer, or null if there is no offer any more.</summary>
    ShopCardItem? Offer => DataCache.Data?.ShopCardItems.Find(item => item?.Card == _pet);
    /// <summary>
    /// Falls to 0 once the offer is gone, which hides the buttons in Refresh and makes BuyCards
    /// return early.
    /// </summary>
    int Left => Offer?.GetLevelUpRemainTimes(ShopConfig.Default!) ?? 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        // A new day with other offers can start while the window is open.
        Listeners += DataCache.ShopCardItemUpdated.AsVuzListener().Subscribe(_ =>
        {
            // An update that arrives while the window isn't popped up can be skipped, because Open
            // calls Refresh itself.
            if (IsPoppedUp()) RefreshInPlace();
        });
    }

    protected override void Open(BuyingCardVo vo)
    {
        if (string.IsNullOrEmpty(vo.Card?.Card)) return;
        _pet = vo.Card.Card;
        PopUp(forceClearOthers: true);
        Refresh();
    }

    protected override SceneObject BuildWindow()
    {
        _card = Make<Gui_CardItemBehavior>();
        (_one, _all) = (Buy(Skin.Quiet, () => 1, "One"), Buy(Skin.Button, () => Left, "All"));
        return Window(new() { Title = ClientText.Label_Shop_Card, Closes = true }, Box(10, 10), _card, _name = Label("", 28),
            _hint = Label(ClientText.Shop_CardPriceRises, 22, Palette.Ink, 380),
            _buttons = Row(16, Column(4, Label(ClientText.ButtonText_BuyOne, 22), _one),
                Column(4, Label(ClientText.ButtonText_BuyAll, 22), _all)));

        // The count is a function so that it is read at the press and not when the window is
        // built: "All" then buys what Left gives at that moment.
        Button Buy(Skin skin, Func<int> count, string id)
        {
            var button = Button("", () => BuyCards(count()), skin, 180, 66).Id("BuyCard_" + id, "NormalButton");
            button.Content.With(Image("Icons/Gold", 36, 36).Left(14));
            button.Label.Fill(48, 4, 12, 4);
            return button;
        }
    }

    void RefreshInPlace()
    {
        HoldUpperEdge();
        Refresh();
    }

    protected override void Refresh()
    {
        // A pet that the player doesn't have yet gets a temporary item with only its key, so that
        // its card and name can still be drawn.
        var pet = DataCache.GetPetItem(_pet) ?? new() { Pet = _pet };
        _card.PerformDisplay(pet);
        _name.Text = CardHelper.GetPetName(pet)
            + ClientText.GetAvailableBuyTimes.GetTextFormat(StringHelper.StringGold($"{Left}"));
        _name.Color = CardHelper.GetRareInk(pet.GetRare());
        _buttons.Active = Left > 0;
        // The hint about rising prices needs a next card to make sense: with Left = 1 the buttons
        // show without it, with Left = 0 both are hidden.
        _hint.Active = Left > 1;
        if (Offer is not { } offer || Left <= 0) return;
        ShowPrice(_one, offer.GetLevelGold(ShopConfig.Default!, 1));
        // This is the price of all remaining cards together, the same amount that BuyCards charges
        // for that count.
        ShowPrice(_all, offer.GetLevelGold(ShopConfig.Default!, Left));
    }

    void ShowPrice(Button button, int price)
    {
        button.Text = $"{price:#,0}";
        // While no data is loaded, the comparison with null gives false, so the price shows as not
        // payable.
        button.ShowPayable(DataCache.Data?.Gold >= price);
    }

    void BuyCards(int count)
    {
        if (Offer is not { } offer || count <= 0) return;
        Pay.Gold(offer.GetLevelGold(ShopConfig.Default!, count), useDiamond => Send(count, useDiamond));
    }

    void Send(int count, bool useDiamond)
    {
        // Read before the request, because the cache may already contain the pet when the answer
        // arrives.
        var isNew = DataCache.GetPetItem(_pet) == null;
        Sender.SendShopBuyCard(new() { Card = _pet, Count = count, ConsumeDiamond = useDiamond }).OnResult(_ =>
        {
            // The window can be destroyed while the request is under way, and its card must not be
            // touched then.
            if (Object.IsDestroyed) return;
            Rexes.AddStat.Invoke("ShopBuyCard", new() { ["PetKey"] = _pet });
            if (isNew)
            {
                Welcome(count);
                return;
            }
            if (DataStorage.GetObject<PetInfo>(_pet) is { } info) Rexes.PlayRare.Invoke(info.Rare);
            _card.Pulse(0.4f, 0.4f);
            RefreshInPlace();
        }).OnError(Handle);
    }

    /// <summary>Shows a pet that the player hasn't had before like one from a chest. Closes this window.</summary>
    void Welcome(int count) => Handle(new ChestGetVo { Reward = new() { Cards = [new() { PetCard = _pet, Count = count }] } });
}
