namespace Tavrik;

/// <summary>
/// A slot of the character with an ability of the profession, or empty if the player hasn't unlocked it. Pressing the
/// ability explains it.
/// </summary>
public sealed class CharacterAbilityIcon : Component
{
    const float Width = 112, Height = 126, UnlockPause = 0.2f;

    Image _icon = null!, _highlight = null!;
    Label _valueNumber = null!;
    TooltipTrigger _emptyTip = null!;

    public ProfessionSlots SlotType { get; set; }
    public CardProfession Profession { get; private set; }
    public CharacterAbilities Ability { get; private set; }

    /// <summary>What the player sees in the slot: whether it is there, its ability and the number on it.</summary>
    public (bool, CharacterAbilities, string) Shown => (Active, Ability, _valueNumber.Text);

    /// <summary>Shows the ability that a profession has in this slot, or hides the slot if there is none.</summary>
    public void UpdateProfession(CardProfession profession)
    {
        Profession = profession;
        _icon.StopMotions();
        _icon.Object.Scale = Vector2.One;
        Active = ProfessionInfo.GetAbilityInfo(profession, SlotType) is { } info && Show(info);
    }

    public void UpdateIcon(CharacterAbilities ability)
    {
        Ability = ability;
        _icon.Key = ResPathHelper.Path_Ability + ability;
    }

    /// <summary>Shows an unlocked ability. Otherwise, the slot stays empty.</summary>
    public void SetIconEnabled(bool isEnabled)
    {
        _icon.Active = isEnabled;
        _emptyTip.TriggerEnabled = !isEnabled;
    }

    /// <summary>Shows that the ability is new. It pulses until the window closes, because pressing it explains it.</summary>
    public void UnlockEffect(float delay)
    {
        _icon.Active = true;
        _icon.StopMotions();
        _icon.Object.Scale = default;
        _icon.ScaleTo(1, 0.5f, Ease.OutBack).Delay(delay + UnlockPause)
            .Then(Pulse);
        this.After(delay + UnlockPause, HighlightEffect);
    }

    public void Pulse() => _icon.ScaleTo(1.12f, 0.5f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);

    public void HighlightEffect()
    {
        EffectHelper.WaveEffect(_highlight, Object, 3, 5, 1, 0.2f);
        Rexes.PlaySoundOverlap.Invoke(Sounds.UI_QuestComplete);
    }

    protected override void Build()
    {
        _icon = Image("Ability/FoodCount", 92, 92);
        _icon.CatchesPointer = true;
        _icon.Object.Add<Control>().Clicked += () =>
            VuzMapper.Global.Handle(new CharacterAbilityDetailDialogVo { Profession = Profession, Ability = Ability });
        _emptyTip = Object.AddTip(ClientText.Tips_AbilityEmpty);
        _highlight = Image("Effects/Ring", 60, 60);
        _highlight.Color = Palette.Lantern;
        Frame(Width, Height, null, Image("Ability/Slot", 104, 104).Top(), _highlight.Top(22).Hidden(), _icon.Top(6),
            _valueNumber = Label("", 26, Palette.Paper, 60, 32).Outlined(4).Bottom(4));
    }

    bool Show(ProfessionAbilityInfo info)
    {
        UpdateIcon(info.Ability);
        _icon.Id($"Ability_{info.Ability}", "NormalButton");
        _valueNumber.Text = info.DisplayValue ? $"{info.Value}" : "";
        return true;
    }
}
