namespace Tavrik;

/// <summary>The card of a pet. Its <see cref="UseState"/> decides what it shows besides the picture.</summary>
public sealed partial class Gui_CardItemBehavior() : ViewBehaviour<PlayerPetItem>(provideMe: false), ICardItemView
{
    const float MissingAlpha = 0.42f, LookedAtIconScale = 1.25f;
    static readonly Color _notFound = Color.Rgb(0xA8680A), _canCast = Color.Rgb(0xFFEB04);

    PetFoodType? _overridePetFoodType;
    bool _gray, _casting, _energyVisible = true;

    public CardUseState UseState
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            PerformDisplay(DisplayedData);
        }
    } = CardUseState.Show;

    /// <summary>The slot of the deck that contains the card.</summary>
    public int EquipIndex { get; set; }

    public bool CardBackMode { get; private set; }

    /// <summary>Whether the player can open the window with details about this pet.</summary>
    public bool CanShowInfo { get; private set; }

    public CardImageComponent? CardItem { get; private set; }

    bool IsMine => UseState is CardUseState.Equip or CardUseState.UnEquip;

    public void OpenCardInfoWindow() => Handle(new CardInfoVo { Pet = DisplayedData, State = UseState, EquipIndex = EquipIndex });

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        if (Data.GetPetObject() is not { } info) return;
        ShowPicture(info);
        ShowLevelAndEnergy(info);
        ShowCardCount();
        MenuBtn.Active = IsMine || UseState == CardUseState.Unopen;
        _newSign.Active = IsMine && Data.IsNew;
        _lock.Active = IsMine && !CardBackMode && !TavrikClientGlobal.DataCache.CanEquipPet(Data.Pet);
        ShowReason(info);
    }

    void ShowPicture(PetInfo info)
    {
        if (CardItem == null)
        {
            CardItem = CardImageComponent.Create(CardPictures.OfPet(Data.Pet));
            _pictureSpace.With(CardItem.Center());
        }
        var isMissing = UseState == CardUseState.Unopen;
        _frame.Key = isMissing ? "Cards/Unknown" : CardPictures.OfRarity(info.Rare, UseState == CardUseState.Show ? "Portrait" : "");
        CardItem.Object.Alpha = isMissing && !CardBackMode ? MissingAlpha : 1;
        if (CardBackMode) CardItem.LoadCardBack();
        else CardItem.LoadPetCard(Data.Pet);
        ApplyGray();
    }

    void ShowLevelAndEnergy(PetInfo info)
    {
        _levelText.Text = $"{Math.Max(Data.Level, 1)}";
        _levelFrame.Key = CardPictures.OfRarity(info.Rare, "Level");
        // In a game, the board decides whether the level is visible.
        SetLevelVisible(IsMine || UseState == CardUseState.GamePreview || UseState == CardUseState.Game && _level.Active);
        _food.Key = CardPictures.OfFood(_overridePetFoodType ?? info.FavorateFood);
        SetIconScale(UseState is CardUseState.Show or CardUseState.Game ? LookedAtIconScale : 1);
        _energyFill.Active = UseState == CardUseState.Game;
        _energyCount.Active = _energyFill.Active && !CardBackMode;
        // In a game, the board sets the missing energy.
        if (UseState == CardUseState.Game) ShowEnergyGroup();
        else UpdateSkillEnergy(Data.GetSkillEnergy(PlayerSides.MySide, 0));
    }

    /// <summary>Shows how many cards the player's pet needs for its next level. At the highest level, the bar is full.</summary>
    void ShowCardCount()
    {
        CardNumProgress.Active = IsMine && !CardBackMode;
        _ready.Active = CardNumProgress.Active && Data.CanLevelup();
        if (!CardNumProgress.Active) return;
        CardNumProgress.Reset();
        if (Data.GetNextLevel() is not { } next)
        {
            CardNumProgress.SetText(ClientText.HighestLevel);
            CardNumProgress.UpdateProgress(1);
            return;
        }
        CardNumProgress.SetText($"{Data.CardNum:#,0}/{next.CardNum:#,0}");
        CardNumProgress.UpdateProgress((float)Data.CardNum / next.CardNum, TavrikClientGlobal.DataCache.Data?.Gold >= next.Gold);
        // An arrow at the end leaves less room for the number.
        CardNumProgress.PercentTxt!.Center(CardNumProgress.Arrow!.Active ? -6 : 0, -1);
    }

    /// <summary>Shows why the player doesn't have the pet yet.</summary>
    void ShowReason(PetInfo info)
    {
        var isTooEarly = TavrikClientGlobal.DataCache.Data?.CharacterLevel < info.UnlockCharacterLevel;
        var isMissing = UseState == CardUseState.Unopen;
        CanShowInfo = !isMissing || !isTooEarly;
        _reason.Active = isMissing;
        if (!isMissing) return;
        (_reason.Text, _reason.Color) = isTooEarly
            ? (ClientText.GetLvOpen.GetTextFormat(info.UnlockCharacterLevel), Palette.Ink) : (ClientText.UnCollect, _notFound);
    }
}
