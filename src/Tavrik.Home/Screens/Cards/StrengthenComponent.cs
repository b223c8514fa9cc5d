namespace Tavrik;

/// <summary>
/// Strengthens a pet, which then scores more in its next battles. The pet's level limits how often it can be
/// strengthened, and it has to rest in between. The price is in rings, or in gold for an offer of the shop.
/// </summary>
public sealed class StrengthenComponent() : PopUpWindow<StrengthenVo>(WindowLayers.Normal)
{
    const float CardSize = 1.6f, MaxArrows = 7, EffectTime = 1;

    Gui_CardItemBehavior _card = null!;
    StrengthenEffect _effect = null!;
    Label _name = null!, _score = null!, _gain = null!, _price = null!, _owned = null!;
    SceneObject _times = null!;
    ProgressBarComponent _rest = null!;
    Button _buy = null!;
    Image _currency = null!;
    string _key = "";
    ShopCardItem? _offer;

    IEconomyService Economy => Get<IEconomyService>()!;
    PlayerPetItem Pet => DataCache.GetPetItem(_key) ?? new() { Pet = _key };

    /// <summary>The current record of the offer, which is replaced with each purchase.</summary>
    ShopCardItem? Offer => _offer == null ? null : DataCache.Data?.ShopCardStrengthen.Find(item => item?.Card == _key) ?? _offer;

    int Price => Offer is { } offer ? offer.GetStrengthenGold(ShopConfig.Default!, Pet.Level) : Pet.GetStrengthenRing();
    (DateTime Start, DateTime End) Rest => Offer is { } offer
        ? (offer.CDStartTimeStamp, offer.CDEndTimeStamp) : (Pet.CDStartTimeStamp, Pet.CDEndTimeStamp);

    protected override void Open(StrengthenVo vo)
    {
        if ((vo.PlayerPet?.Pet ?? vo.ShopCard?.Card) is not { } key) return;
        (_key, _offer) = (key, vo.PlayerPet == null ? vo.ShopCard : null);
        _effect.StopMotions(MotionKinds.Call);
        _effect.StopEffect();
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
        _card.Object.Scale = new(CardSize);
        _rest = ProgressBarComponent.Build(240);
        _buy = Button("", Buy, width: 360, height: 74).Id("Strengthen_Buy", "NormalButton");
        _buy.Content.With(Row(10, Label(ClientText.Strengthen, 30, Palette.Paper).Outlined(), _currency = Image("Icons/Ring", 44, 44),
            _price = Label("", 30, Palette.Paper).Outlined()).Center());
        // The card stands out above the window's upper edge.
        var rays = Image("Effects/Rays", 440, 440).Bottom(-190);
        rays.RotateBy(360, 30, Ease.Linear).Loop();
        var sky = Box(440, 250, rays).Bottom();
        sky.ClipsChildren = true;
        var about = Box(210, 140, sky, _card.Center(down: 50), (_effect = Make<StrengthenEffect>()).Bottom(166));
        var figure = Row(8, Image("Icons/Star", 38, 38), _score = Label("", 26), _gain = Label("", 26, Palette.Leaf));
        figure.AddTip(ClientText.Tips_ScoreRate);
        return Window(new() { TopObject = about, Closes = true, Width = 420 }, Box(10, 36), _times = Row(4), _name = Label("", 34), figure,
            _rest, _buy, _owned = Label("", 22, Palette.Wood));
    }

    protected override void Refresh()
    {
        var pet = Pet;
        _card.PerformDisplay(pet);
        _name.Text = CardHelper.GetPetName(pet);
        _name.Color = CardHelper.GetRareInk(pet.GetRare());
        // Only the first strengthening raises the score. Further ones last for more battles.
        var (now, then) = (PetTraits.Round(pet.GetScoreRate() * 100), PetTraits.Round(pet.GetScoreRate(strengthen: true) * 100));
        _score.Text = $"{now:0}%";
        _gain.Text = then > now ? $"+{then - now:0}%" : pet.CanStrengthen() ? ClientText.StrengthenLonger : "";
        _price.Text = $"{Price:#,0}";
        // An offer without a price has -1.
        _buy.ShowPayable(Price >= 0 && (_offer == null ? Economy.CanUseRing(Price) : Economy.CanUseGold(Price)), _price);
        _currency.Key = _offer == null ? "Icons/Ring" : "Icons/Gold";
        // The header shows the player's gold, but not their rings.
        _owned.Active = _offer == null;
        _owned.Text = ClientText.GetStrengthenOwned.GetTextFormat(DataCache.GetCurrency(CurrencyTypes.Ring));
        ShowTimes(pet);
        ShowRest();
    }

    /// <summary>
    /// Shows an arrow for each strengthening that the pet's level allows. The arrows for those that it already has are green.
    /// </summary>
    void ShowTimes(PlayerPetItem pet)
    {
        _times.DestroyChildren();
        for (var i = 0; i < pet.Level; i++) _times.With(Image(i < pet.Strengthen ? "Icons/LevelUp" : "Icons/LevelUpOff", 50, 50));
        _times.Scale = new(MathF.Min(1, MaxArrows / MathF.Max(1, pet.Level)));
    }

    void ShowRest()
    {
        if (!Active) return;
        var (start, end) = Rest;
        var rest = end - DataCache.Now;
        _rest.Active = rest > TimeSpan.Zero && end > start;
        if (!_rest.Active) return;
        _rest.UpdateProgress((float)((DataCache.Now - start) / (end - start)));
        _rest.SetText(ClientText.GetStrengthenCDTime.GetTextFormat(DateTimeHelper.GetFormatString(rest)));
    }

    void Buy()
    {
        if (_effect.IsPlaying) return;
        if (!Pet.CanStrengthen()) ShowMessage(ClientText.MaxStrengthen);
        else if (Offer?.IsInCD() ?? Pet.IsInCD()) AskToEndRest();
        else if (_offer == null) Pay.Rings(Price, Strengthen);
        else Pay.Gold(Price, Strengthen);
    }

    void Strengthen(bool useDiamond)
    {
        if (_offer == null)
            Sender.SendPetStrengthen(new() { Key = _key, ConsumeDiamond = useDiamond }).OnResult(_ => PlayEffect(ShowPet))
                .OnError(Handle);
        else
            Sender.SendShopBuyStrengthen(new() { Card = _key, Count = 1, ConsumeDiamond = useDiamond })
                .OnResult(_ => Celebrate()).OnError(Handle);
    }

    /// <summary>Plays the effect, and then calls an action unless the player has already closed the window.</summary>
    void PlayEffect(Action? then)
    {
        if (Object.IsDestroyed) return;
        _effect.StartEffect();
        _effect.After(EffectTime, () =>
        {
            _effect.StopEffect();
            if (IsPoppedUp()) then?.Invoke();
        });
    }

    /// <summary>Returns to the window about the pet.</summary>
    void ShowPet()
    {
        var slot = DataCache.GetAttackCardDeck()?.Cards.IndexOf(_key) ?? -1;
        Close();
        AnnounceSuccess();
        Handle(new CardInfoVo { Pet = Pet, State = slot >= 0 ? CardUseState.Equip : CardUseState.UnEquip, EquipIndex = Math.Max(slot, 0) });
    }

    /// <summary>Shows the stronger pet. If it can't get any stronger, the window says so and closes.</summary>
    void Celebrate()
    {
        if (Object.IsDestroyed) return;
        Refresh();
        _name.Pulse(0.2f);
        if (Pet.CanStrengthen())
        {
            AnnounceSuccess();
            PlayEffect(then: null);
        }
        else PlayEffect(() =>
        {
            Close();
            ShowMessage(ClientText.MaxStrengthen);
        });
    }

    void AnnounceSuccess() => Rexes.GuiShowCenterNotifyText.Invoke(
        CardHelper.GetRareLightString(Pet.GetRare(), CardHelper.GetPetName(Pet)) + ClientText.StrengthenSuccess);

    void AskToEndRest() => Pay.Diamonds(Offer?.GetClearCDDiamond(ShopConfig.Default!) ?? Pet.GetClearCDDiamond(ShopConfig.Default!),
        ClientText.GetAskDiamondClearStrengthenCD, EndRest);

    void EndRest()
    {
        if (_offer == null) Sender.SendPetClearStrengthenCD(new() { Pet = _key }).OnResult(_ => Refresh()).OnError(Handle);
        else Sender.SendShopClearStrengthenCD(new() { Card = _key }).OnResult(_ => Refresh()).OnError(Handle);
    }

    void ShowMessage(string message) => Handle(new OkDialogVo { Message = message });
}
