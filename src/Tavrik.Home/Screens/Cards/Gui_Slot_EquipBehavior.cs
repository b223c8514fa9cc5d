namespace Tavrik;

/// <summary>
/// A slot of the deck with its pet, or with the level or price that unlocks it. While the player chooses a slot for a
/// pet, it shakes and can be pressed.
/// </summary>
public sealed class Gui_Slot_EquipBehavior() : ViewBehaviour<PlayerPetItem>(provideMe: false)
{
    const float Width = 100, Height = 130;

    bool _isOpen;
    SceneObject _holder = null!;
    Image _place = null!, _here = null!, _plus = null!, _lock = null!;
    Button _addButton = null!;
    Label _level = null!;

    public int Index { get; set; }
    public Gui_CardItemBehavior EquippedCard { get; private set; } = null!;

    /// <summary>Chooses this slot for a pet. It is only active while the player has to choose one.</summary>
    public Control SelectBtn { get; private set; } = null!;

    /// <summary>Buys the slot. The argument says whether diamonds replace missing gold.</summary>
    public Action<bool>? RequestOpenEquipSlot { get; set; }

    int Price => QuorlGameConfig.Default?.GetOpenEquipPetSlotPrice(Index, 1) ?? 0;

    /// <param name="isOpen">Whether the player has this slot.</param>
    /// <param name="canOpen">Whether this is the next slot that the player can buy.</param>
    public void SetOpenSlot(bool isOpen, bool canOpen)
    {
        _isOpen = isOpen;
        _place.Key = isOpen ? "Ui/DeckPlace" : canOpen ? "Ui/DeckPlaceOpen" : "Ui/DeckPlace";
        _plus.Active = _addButton.Active = canOpen && !isOpen;
        _addButton.Text = $"{Price:#,0}";
        _addButton.ShowPayable(DataCache.Data?.Gold >= Price);
        _lock.Active = _level.Active = !isOpen && !canOpen;
        _level.Text = ClientText.GetLvOpen.GetTextFormat(DataCache.GetPetSlotOpenLevel(Index));
    }

    /// <summary>Lets the player choose this slot: its pet shakes, or the empty slot lights up.</summary>
    public void Shake(bool isOn)
    {
        SelectBtn.Active = isOn && _isOpen;
        _here.Active = SelectBtn.Active && DisplayedData == null;
        _holder.StopMotions(MotionKinds.Rotation);
        _holder.Rotation = 0;
        if (SelectBtn.Active) _holder.ShakeTurn(3, 0.5f, vibrato: 5, fades: false).Loop();
    }

    /// <summary>Whether a press opens the pet's window. Otherwise, the press reaches what is behind the card.</summary>
    public void SetEquipButtonEnabled(bool isOn) => EquippedCard.MenuBtn.Object.Get<Image>()!.CatchesPointer = isOn;

    /// <summary>Fades in the card after a change of the deck. The slots appear one after the other.</summary>
    public void CardSimpleFadeIn()
    {
        _holder.StopMotions(MotionKinds.Placement | MotionKinds.Color);
        _holder.Position = new(0, 22, 0);
        _holder.Alpha = 0;
        _holder.MoveY(0, 0.15f).Delay(Index * 0.1f);
        _holder.FadeTo(1, 0.1f).Delay(Index * 0.1f);
    }

    /// <summary>Flies the card to this slot from another position on the page.</summary>
    public void CardEquipFadeIn(Vector3 start)
    {
        if (!EquippedCard.Active) return;
        Rexes.PlaySound.Invoke(Sounds.UI_Button1);
        Object.ToFront();
        _holder.StopMotions();
        _holder.Position = default;
        var place = _holder.WorldPosition;
        _holder.WorldPosition = start with { Z = place.Z };
        _holder.FlyTo(place, 0.4f, ease: Ease.InOutQuad).Then(() => _holder.Position = default);
    }

    protected override void Build()
    {
        EquippedCard = Produce<Gui_CardItemBehavior>()!;
        EquippedCard.UseState = CardUseState.Equip;
        _addButton = Button("", () => Pay.Gold(Price, Buy, ClientText.GetAskOpenPetSlot), Skin.Quiet, 92, 40);
        _addButton.Content.With(Image("Icons/Gold", 26, 26).Left(6));
        _addButton.Label.Fill(32, 2, 8, 2);
        // The whole slot can be pressed, not only the price.
        _addButton.Object.With(Catcher().Fill(-4, -82, -4, -8));
        // A press between two slots is meant for one of them.
        SelectBtn = PressArea().Fill(-6, -2, -6, -2).Hidden();
        Object.Size = new(Width, Height);
        Object.With(_place = Image("Ui/DeckPlace", Width, Height).Fill(), _here = Image("Ui/DeckPlaceHere", Width, Height).Fill().Hidden(),
            _plus = Image("Icons/Plus", 46, 46).Top(24).Hidden(),
            _level = Label("", 22, Palette.Paper, 98).Center(down: 16), _lock = Image("Icons/Lock", 48, 48).Top(4), _addButton.Bottom(8),
            _holder = Box(Width, Height, EquippedCard.Fill()).Center(), SelectBtn);
        _here.Pulse(0.03f, 1.4f).Loop();
        _plus.Pulse(0.1f, 1.4f).Loop();
        EquippedCard.Active = false;
    }

    protected override void OnStart()
    {
        Object.Id($"CardPage_Slot{Index}");
        _addButton.Id($"CardPage_Slot{Index}_Add", "NormalButton");
        EquippedCard.MenuBtn.Id($"CardPage_Slot{Index}_Card_Select");
        Listeners += GetMediators(this);
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        EquippedCard.EquipIndex = Index;
        EquippedCard.Active = true;
        EquippedCard.PerformDisplay(Data);
    }

    protected override void ClearDisplay() => EquippedCard.Active = false;

    void Buy(bool useDiamond) => RequestOpenEquipSlot?.Invoke(useDiamond);
}
