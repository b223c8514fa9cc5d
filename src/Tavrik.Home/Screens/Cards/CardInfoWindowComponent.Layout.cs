/*
 * Builds the card window and fills it with the current Pet. BuildWindow creates the fixed controls
 * and the empty containers _figures, _traits and _price, so it has to run before the Show methods.
 * Those that fill a container destroy its old children first and can therefore run again after a
 * change of pet or level. ShowPrice also decides whether _levelUp is visible, which
 * ShowShareButton reads, so the price has to be shown before the share button.
 */
namespace Tavrik;

partial class CardInfoWindowComponent
{
    const float Width = 456, Inner = 426;

    Gui_CardItemBehavior _card = null!;
    Label _name = null!, _level = null!, _description = null!, _notice = null!;
    SceneObject _figures = null!, _traits = null!, _price = null!;
    Button _levelUp = null!, _equip = null!, _strengthen = null!, _share = null!;
    Image _levelUpLight = null!;
    TextBindComponent _equipText = null!, _shareText = null!;

    protected override SceneObject BuildWindow()
    {
        _card = Make<Gui_CardItemBehavior>();
        _card.UseState = CardUseState.Show;
        _name = Label("", 38, Palette.Sky, 250, 46, Align.Left);
        _level = Label("", 26, Palette.Ink, 250, align: Align.Left);
        _description = Label("", 22, Palette.Ink, 262, align: Align.Left);
        var words = Column(4, _name, _level, _description);
        words.Get<Flow>()!.Across = 0;
        _figures = Row(8);
        _traits = Column(8);
        _notice = Label("", 22, Palette.LanternEdge, 400);
        // The minimum width keeps the plate as wide as the other content, however few amounts are
        // on it.
        _price = OnSlot(Row(26));
        _price.Get<Flow>()!.MinSize = new(Inner, 0);
        _strengthen = Button(ClientText.Strengthen, () => Handle(new StrengthenVo { PlayerPet = Pet }), Skin.Info, 209, 60)
            .Id("CardInfo_Strengthen", "NormalButton");
        _equip = Button("", Equip, Skin.Quiet, 209, 60).Id("CardInfo_Equip", "NormalButton");
        _equipText = TextBindComponent.Bind(_equip.Label, ClientText.Key_ButtonText_Equip);
        _levelUp = Button(ClientText.ButtonText_Upgrade, LevelUp, width: 240, height: 72).Id("CardInfo_LevelUp", "NormalButton");
        _levelUp.Object.With(_levelUpLight = Image("Ui/CardGlow").Fill(-20, -16, -20, -16));
        // The light was added after the button's own content and would be drawn over the label.
        _levelUpLight.Object.ToBack();
        _share = Button("", AskToShare, Skin.Info, 178, 72).Id("CardInfo_Share", "NormalButton");
        _shareText = TextBindComponent.Bind(_share.Label, ClientText.Key_ButtonText_Share);
        var buttons = Column(8, Row(8, _equip, _strengthen), Row(8, _levelUp, _share));
        var close = IconButton("Ui/ButtonClose", Leave).Id("CardInfo_Close", "CloseButton");
        EscapeButton = close;
        AeraClickClose = true;
        // The words start at 136 and are up to 262 wide, so they end at 398, within the 426 of the
        // box.
        return Window(new() { Width = Width, Spacing = 10 },
            Box(Inner, 138, _card.At(6, -34), words.At(136, 0)), _figures, _traits, _notice, _price, buttons)
            .With(close.At(Width - 38, -18).Floating());
    }

    void ShowHead(PetInfo info)
    {
        _card.PerformDisplay(Pet);
        _card.Object.Scale = new(1.25f);
        _name.Text = CardHelper.GetPetName(Pet);
        _name.Color = CardHelper.GetRareInk(info.Rare);
        _level.Text = Pet.Level > 0 ? ClientText.GetLv.GetTextFormat(Pet.Level) : "";
        _description.Text = TextHelper.GetPetDescription(Pet.Pet);
    }

    /// <summary>Shows the pet's score rate, attack, shield and energy as they count in games, with the gains from the next level.</summary>
    void ShowFigures(bool canGrow)
    {
        _figures.DestroyChildren();
        // If the pet can't grow, both values come from the same pet, so no figure shows a gain.
        var next = canGrow ? PetTraits.WithNextLevel(Pet) : Pet;
        Figure("Icons/Star", ClientText.Tips_ScoreRate, static pet => pet.GetScoreRate() * 100, "%");
        // The bonuses count on top of 1: a group attack of 0.5, a multiple of 1 and an attack of
        // 100 give 1.5 * 2 * 100 = 300.
        Figure("Icons/Sword", ClientText.Tips_PetAttack, static pet => (pet.GetGroupAttack(0) + 1) * (pet.GetMultiple(0) + 1) * pet.GetAttack(0));
        Figure("Icons/Shield", ClientText.Tips_PetStay, static pet => pet.GetBuffDuration(0) * (pet.GetMultiple(0) + 1));
        Figure("Icons/Energy", ClientText.Tips_EnergyCost, static pet => pet.GetSkillEnergy(PlayerSides.MySide, 0), isLessBetter: true);
        // Makes the row smaller if the gains take up too much room.
        Theatre.Arrange();
        // Width is only up to date after arranging. A row 500 wide is scaled by 426 / 500 = 0.852,
        // and a narrower one keeps its size.
        _figures.Scale = new(MathF.Min(1, Inner / _figures.Width));

        void Figure(string icon, string meaning, Func<PlayerPetItem, float> value, string unit = "", bool isLessBetter = false)
        {
            // Rounded before the comparison, so a difference that disappears in rounding doesn't
            // count as a gain.
            var (now, then) = (PetTraits.Round(value(Pet)), PetTraits.Round(value(next)));
            // A figure that is 0 now but not at the next level still appears, because its gain is
            // worth showing.
            if (now == 0 && then == 0) return;
            // Energy improves when it falls: from 30 to 28, the label reads -2. A change for the
            // worse adds no second number.
            var isGain = isLessBetter ? then < now : then > now;
            var figure = OnSlot(Row(4, Image(icon, 36, 36), Label($"{now:0}{unit}", 24, Palette.Ink),
                isGain ? Label($"{then - now:+0;-0}{unit}", 22, Palette.Leaf) : null));
            figure.AddTip(meaning);
            _figures.With(figure);
        }
    }

    static SceneObject OnSlot(SceneObject row)
    {
        row.Get<Flow>()!.Padding = new(10, 5, 12, 7);
        row.Add<Image>().Key = Skin.Slot.Picture;
        return row;
    }

    void ShowTraits(IEnumerable<PetTrait> traits)
    {
        _traits.DestroyChildren();
        // Only the first five traits get a row, so their order decides which are seen.
        foreach (var trait in traits.Take(5))
        {
            var row = Produce<AdditionBoxComponent>()!;
            row.Show(trait);
            _traits.With(row);
        }
    }

    /// <summary>Shows the price of the next level and the experience for it. Null hides both and the button.</summary>
    void ShowPrice(CardLevelUpItem? price)
    {
        _levelUp.Active = _price.Active = price != null;
        // The old amounts stay in the hidden row until the next price replaces them.
        if (price == null) return;
        _price.DestroyChildren();
        var hasRings = DataCache.Data!.Ring >= price.Ring;
        _levelUpLight.Active = hasRings;
        EffectHelper.LightEffect(_levelUpLight, hasRings);
        // Lacking either gold or rings greys the button. Owning exactly the price is enough.
        _levelUp.Grey = DataCache.Data.Gold < price.Gold || !hasRings;
        Amount("Icons/Gold", price.Gold, DataCache.Data.Gold);
        if (price.Ring > 0) Amount("Icons/Ring", price.Ring, DataCache.Data.Ring);
        _price.With(Row(4, Image("Icons/Experience", 34, 34), Label($"+{price.Experience:#,0}", 26, Palette.Ink)));

        void Amount(string icon, int amount, int purse) => _price.With(Row(4, Image(icon, 34, 34),
            Label($"{amount:#,0}", 26, purse < amount ? Palette.Chilli : Palette.Ink)));
    }
}
