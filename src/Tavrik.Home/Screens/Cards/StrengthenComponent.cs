using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// Strengthens a pet: it scores more, as often as its level allows, with a rest in between. Paid in rings for one's own, in gold for an
/// offer of the shop.
/// </summary>
public sealed class StrengthenComponent() : PopUpWindow<StrengthenVo>(WindowLayers.Normal)
{
    Gui_CardItemBehavior _card = null!;
    Label _name = null!, _effect = null!, _times = null!;
    ProgressBarComponent _rest = null!;
    Button _buy = null!;
    Image _currency = null!;
    string _key = "";
    ShopCardItem? _offer;

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    IEconomyService Economy => Get<IEconomyService>()!;
    PlayerPetItem Pet => Cache.GetPetItem(_key) ?? new() { Pet = _key };

    /// <summary>The offer of now: each purchase replaces it.</summary>
    ShopCardItem? Offer => _offer == null ? null : Cache.Data?.ShopCardStrengthen.Find(item => item.Card == _key) ?? _offer;

    int Price => Offer is { } offer ? offer.GetStrengthenGold(ShopConfig.Default!, Pet.Level) : Pet.GetStrengthenRing();
    (DateTime Start, DateTime End) Rest => Offer is { } offer
        ? (offer.CDStartTimeStamp, offer.CDEndTimeStamp) : (Pet.CDStartTimeStamp, Pet.CDEndTimeStamp);

    protected override void Open(StrengthenVo vo)
    {
        if ((vo.PlayerPet?.Pet ?? vo.ShopCard?.Card) is not { } key) return;
        (_key, _offer) = (key, vo.PlayerPet == null ? vo.ShopCard : null);
        PopUp(forceClearOthers: true);
        Refresh();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listeners += Rexes.SecondAction.AddActionListener(ShowRest);
    }

    protected override SceneObject BuildWindow()
    {
        _card = Make<Gui_CardItemBehavior>();
        _rest = ProgressBarComponent.Build(240);
        _buy = Button("", Buy, width: 220, height: 70).Id("Strengthen_Buy", "NormalButton");
        _buy.Content.With(_currency = Image("Icons/Ring", 40, 40).Left(20));
        _buy.Label.Fill(60, 4, 14, 4);
        return Window(new() { Title = ClientText.Strengthen, Closes = true }, Box(10, 14), _card, _name = Label("", 32, Palette.Ink),
            _effect = Label("", 26, Palette.Leaf), _times = Label("", 22, Palette.Ink), _rest, _buy);
    }

    void Refresh()
    {
        var pet = Pet;
        _card.PerformDisplay(pet);
        _name.Text = CardHelper.GetPetName(pet);
        _name.Color = CardHelper.GetRareColor(pet.GetRare());
        // What one more strengthening changes: nothing more, once the pet is strong.
        var (now, then) = (pet.GetScoreRate() * 100, pet.GetScoreRate(strengthen: true) * 100);
        _effect.Text = FormattableString.Invariant($"{now:0}%") + (then > now ? FormattableString.Invariant($"  +{then - now:0}%") : "");
        _times.Text = ClientText.GetStrengthenTimes.GetTextFormat(pet.GetRestStrengthenTimes());
        _buy.Text = FormattableString.Invariant($"{Price:#,0}");
        _currency.Key = _offer == null ? "Icons/Ring" : "Icons/Gold";
        ShowRest();
    }

    void ShowRest()
    {
        if (!Active || Cache.ServerTime is not { } clock) return;
        var (start, end) = Rest;
        var rest = end - clock.RemoteNow;
        _rest.Active = rest > TimeSpan.Zero && end > start;
        if (!_rest.Active) return;
        _rest.UpdateProgress((float)((clock.RemoteNow - start) / (end - start)));
        _rest.SetText(DateTimeHelper.GetFormatString(rest));
    }

    void Buy()
    {
        if (!Pet.CanStrengthen()) Tell(TavrikStatusCode.MaxPetStrengthen.GetText());
        else if (Offer?.IsInCD() ?? Pet.IsInCD()) AskToEndRest();
        else if (_offer == null) Economy.TestRingOrDiamond(Price, Strengthen);
        else Economy.TestGoldOrDiamond(Price, Strengthen);
    }

    void Strengthen(ConsumeState payment)
    {
        if (payment == ConsumeState.Cancel) return;
        var useDiamond = payment == ConsumeState.UseDiamond;
        if (_offer == null)
            TavrikClientGlobal.Sender.SendPetStrengthen(new() { Key = _key, ConsumeDiamond = useDiamond }).OnResult(_ => ShowPet()).OnError(Handle);
        else
            TavrikClientGlobal.Sender.SendShopBuyStrengthen(new() { Card = _key, Count = 1, ConsumeDiamond = useDiamond })
                .OnResult(_ => Celebrate()).OnError(Handle);
    }

    /// <summary>Back to all about the pet, in the place where it stands.</summary>
    void ShowPet()
    {
        if (Object.IsDestroyed) return;
        var slot = Cache.GetAttackCardDeck()?.Cards.IndexOf(_key) ?? -1;
        Close();
        Handle(new CardInfoVo { Pet = Pet, State = slot >= 0 ? CardUseState.Equip : CardUseState.UnEquip, EquipIndex = Math.Max(slot, 0) });
    }

    void Celebrate()
    {
        if (Object.IsDestroyed) return;
        Refresh();
        _name.Pulse(0.2f);
        Rexes.GuiShowCenterNotifyText.Invoke(CardHelper.GetPetName(Pet) + " " + ClientText.StrengthenSuccess);
    }

    void AskToEndRest()
    {
        var diamonds = Offer?.GetClearCDDiamond(ShopConfig.Default!) ?? Pet.GetClearCDDiamond(ShopConfig.Default!);
        if (!Economy.CanUseDiamond(diamonds))
        {
            Tell(ClientText.NotEnoughDiamond);
            return;
        }
        Handle(new YesNoDialogVo
        {
            Message = ClientText.GetAskDiamondClearStrengthenCD.GetTextFormat(StringHelper.StringDiamond(FormattableString.Invariant($"{diamonds}"))),
            OnYes = EndRest,
        });
    }

    void EndRest()
    {
        if (_offer == null)
            TavrikClientGlobal.Sender.SendPetClearStrengthenCD(new() { Pet = _key }).OnResult(_ => Refresh()).OnError(Handle);
        else
            TavrikClientGlobal.Sender.SendShopClearStrengthenCD(new() { Card = _key }).OnResult(_ => Refresh()).OnError(Handle);
    }

    void Tell(string message) => Handle(new OkDialogVo { Message = message });
}
