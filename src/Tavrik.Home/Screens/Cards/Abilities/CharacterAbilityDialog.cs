/*
 * Keeps one icon for each shown slot and one button for each profession, and redraws them from
 * DataCache in ShowAbilities. Open, Refresh and a successful change of profession lead there. The
 * two ShowUnlocked methods lay an announcement over that state: they fade the rest and activate
 * _unlocked, which also serves as the flag that holds back Refresh. They look only among active
 * icons and buttons, so ShowAbilities must have filled the window before them.
 */
namespace Tavrik;

/// <summary>
/// Shows the abilities of the player's character. They depend on the profession of the attack deck, which the player
/// can change here.
/// </summary>
public sealed class CharacterAbilityDialog() : PopUpWindow<CharacterAbilityDialogVo>(WindowLayers.Normal)
{
    // All slots except the one for the defence.
    static readonly ProfessionSlots[] _shownSlots =
    [
        ProfessionSlots.Top, ProfessionSlots.LeftSide, ProfessionSlots.RightSide, ProfessionSlots.Match45, ProfessionSlots.Match6,
        ProfessionSlots.StickLength, ProfessionSlots.DishLength, ProfessionSlots.Step,
    ];

    const float Faded = 0.3f;

    readonly List<CharacterAbilityIcon> _icons = [];
    readonly List<Button> _professions = [];
    Label _unlocked = null!, _explanation = null!;
    SceneObject _choice = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.CharacterAbilityUnlockEffect.AddActionListener(ShowUnlocked);
        Listeners += Rexes.ProfessionUnlockEffect.AddActionListener(ShowUnlocked);
    }

    protected override void Open(CharacterAbilityDialogVo vo)
    {
        // Opening the window again while it is up would redraw it and wipe out an announcement.
        // Missing data counts as not enabled.
        if (IsPoppedUp() || DataCache.Data?.CharacterAbility is not { Enabled: true }) return;
        ShowAbilities();
        PopUp(forceClearOthers: true);
    }

    protected override SceneObject BuildWindow()
    {
        foreach (var slot in _shownSlots)
        {
            var icon = Make<CharacterAbilityIcon>();
            icon.SlotType = slot;
            _icons.Add(icon);
        }
        // The position of a button in the list is later cast to its profession and back, so the
        // values of CardProfession have to run from 0 without gaps.
        foreach (var profession in Enum.GetValues<CardProfession>())
            _professions.Add(IconButton(CardPictures.OfProfession(profession), () => ChangeProfession(profession)).Sized(62, 66)
                .Id($"Profession_{profession}", "NormalButton"));
        return Window(new() { Title = "", Closes = true },
            _unlocked = Label("", 28, Palette.Lantern, 380).Outlined(4), _explanation = Label("", 24, Palette.Ink, 400),
            Grid(3, 8).With([.. _icons]),
            Image("Ui/Divider", 400, 4), _choice = Row(6).With([.. _professions]),
            Button(ClientText.ButtonText_OK, Close).Id("Abilities_Ok", "NormalButton"));
    }

    // The news of an ability stays until the player closes it.
    protected override void Refresh()
    {
        if (!_unlocked.Active) ShowAbilities();
    }

    void ShowAbilities()
    {
        if (DataCache.Data?.CharacterAbility is not { } character) return;
        var current = DataCache.GetAttackProfession();
        TitleText.Text = current.GetText();
        _unlocked.Active = false;
        _explanation.Text = ClientText.Abilities_Hint;
        _choice.Alpha = 1;
        foreach (var (i, button) in _professions.Index())
        {
            var profession = (CardProfession)i;
            button.Active = character.Professions.Contains(profession);
            button.Interactable = profession != current;
            // Ends the pulsing that ShowUnlocked may have started, which would otherwise go on
            // changing the scale set below.
            button.StopMotions();
            button.Object.Scale = new(profession == current ? 1.15f : 0.9f);
            button.Object.Alpha = profession == current ? 1 : 0.6f;
        }
        foreach (var icon in _icons)
        {
            // Must come first, because it sets the icon's Ability, which the next line looks up.
            // The other way round, the ability of the previous profession would be checked.
            icon.UpdateProfession(current);
            icon.SetIconEnabled(character.Abilities.Contains(icon.Ability));
            icon.Object.Alpha = 1;
        }
    }

    /// <summary>Explains a new ability. Everything else fades, because the player doesn't have to choose anything.</summary>
    void ShowUnlocked(CharacterAbilities ability, float delay)
    {
        // Nothing is announced if the ability has no visible slot, for example because it belongs
        // to another profession than the one shown.
        if (_icons.Find(icon => icon.Active && icon.Ability == ability) is not { } icon) return;
        foreach (var other in _icons) other.Object.Alpha = other == icon ? 1 : Faded;
        _choice.Alpha = Faded;
        icon.UnlockEffect(delay);
        Announce(ClientText.Title_NewAbility, ability.GetText(),
            ClientText.GetAbilities_New.GetTextFormat(CharacterAbilityDetailDialog.Explain(icon.Profession, ability).Description));
    }

    /// <summary>Shows which profession is new, and where the player can choose it.</summary>
    void ShowUnlocked(CardProfession profession, float delay)
    {
        // A number beyond the list gives null, as it does before the buttons exist. A hidden
        // button is a profession that the character didn't have at the last ShowAbilities.
        if (_professions.ElementAtOrDefault((int)profession) is not { Active: true } shield) return;
        foreach (var icon in _icons) icon.Object.Alpha = Faded;
        foreach (var other in _professions) other.Object.Alpha = other == shield ? 1 : Faded;
        shield.ScaleTo(1.15f, 0.5f, Ease.InOutQuad).Delay(delay).Loop(repeat: Repeat.BackAndForth);
        Announce(ClientText.Title_NewProfession, profession.GetText(), ClientText.Abilities_NewProfession);
    }

    void Announce(string title, string name, string explanation)
    {
        (TitleText.Text, _unlocked.Text, _explanation.Text) = (title, name, explanation);
        // From now on Refresh does nothing, until Open or ShowChange calls ShowAbilities, which
        // hides the label again.
        _unlocked.Active = true;
    }

    void ChangeProfession(CardProfession profession) => Sender
        .SendChangeProfession(new() { CardDeck = DataCache.Data!.SelectedAttackCardDeck, Profession = profession })
        .OnResult(_ => ShowChange(profession)).OnError(Handle);

    /// <summary>Shows the abilities of the profession that the player has chosen. Those that have changed pulse.</summary>
    void ShowChange(CardProfession profession)
    {
        // The server's reply can arrive after the window has been destroyed.
        if (Object.IsDestroyed) return;
        // Has to be taken before ShowAbilities overwrites the icons. ConvertAll copies the values
        // at once. If a slot showed 3 and then shows 5, the two tuples differ and the icon pulses.
        var before = _icons.ConvertAll(static icon => icon.Shown);
        HoldUpperEdge();
        ShowAbilities();
        // ShowAbilities puts the general hint here, so this text has to follow it. The argument
        // only fills the text; the abilities come from DataCache.
        _explanation.Text = ClientText.GetAbilities_Changed.GetTextFormat(profession.GetText());
        foreach (var (icon, old) in _icons.Zip(before))
            if (icon.Shown != old) icon.Pulse();
    }
}
