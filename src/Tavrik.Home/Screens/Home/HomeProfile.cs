/*
 * Presents the player's castle, name, experience, rank and three round buttons. Build creates the
 * views once, and UpdateDisplay sets them from Data and DataCache, with UpdateLevel for the bar
 * and its tooltip. Some of these values change without new GameData, so OnStart subscribes to them
 * and calls Refresh, as the page does after a change of currency. The buttons for player info and
 * defense open their windows themselves, while CastleBtn and FunctionBtn get no action here and
 * are public so that others can attach one.
 */
namespace Tavrik;

/// <summary>
/// Shows the player's name, level and rank beside their house, which depends on the level. Pressing the house opens the
/// page with all stalls.
/// </summary>
public sealed class HomeProfile() : ViewBehaviour<GameData>(provideMe: false)
{
    const float Width = 472, Height = 160;

    Image _castle = null!, _rankIcon = null!;
    Label _userName = null!, _rankText = null!;
    ProgressBarComponent _levelBar = null!;
    TooltipTrigger _levelTip = null!, _rankTip = null!;

    public Control CastleBtn { get; private set; } = null!;
    public Button PlayerInfoBtn { get; private set; } = null!;
    public Button DefenseSetupButton { get; private set; } = null!;

    /// <summary>Opens the window for developers.</summary>
    public Button FunctionBtn { get; private set; } = null!;

    /// <summary>
    /// Displays the data given last once more, so that UpdateDisplay reads the castle, the rank and
    /// the unlocked parts anew.
    /// </summary>
    public void Refresh() => PerformDisplay(DisplayedData);

    protected override void Build()
    {
        _castle = Image("Castle/1", 176, 158);
        _castle.CatchesPointer = true;
        CastleBtn = _castle.Object.Add<Control>();
        CastleBtn.Id("HomePage_Castle", "NormalButton");
        _userName = Label("", 28, Palette.Paper, 260, 36, Align.Left).Outlined();
        _userName.Marks = false;
        _levelBar = ProgressBarComponent.Build(150).Set(static bar => bar.DisableLightOnFull = true);
        _levelTip = _levelBar.Object.AddTip();
        _rankIcon = Image("Rank/1", 52, 52);
        _rankTip = _rankIcon.Object.AddTip();
        PlayerInfoBtn = IconButton("Icons/People", () => Handle(MyPlayerInfoVo.Empty), Skin.Round).Sized(48, 48);
        DefenseSetupButton = IconButton("Icons/Shield", () => Handle(ProtectCatVo.Empty), Skin.Round).Sized(48, 48);
        FunctionBtn = IconButton("Icons/Settings", skin: Skin.Round).Sized(48, 48);
        // The glow comes first so that it lies behind the castle. It spans -24 to 206 across,
        // around the castle's 4 to 180, so the two have to be moved together.
        Frame(Width, Height, null, Image("Effects/Glow", 230, 190).At(-24, -20), _castle.At(4, 0),
            _userName.At(196, 8),
            Image("Icons/Star", 40, 40).At(192, 48), _levelBar.At(222, 54),
            _rankIcon.At(384, 40), _rankText = Label("", 22, Palette.Paper, 60, 28).Outlined().At(380, 90),
            Row(10, PlayerInfoBtn.Id("HomePage_PlayerInfo", "NormalButton"), DefenseSetupButton.Id("HomePage_Defense", "NormalButton"),
                FunctionBtn.Id("HomePage_Function", "NormalButton")).At(196, 100));
    }

    protected override void OnStart()
    {
        // The custom castle and the unlocked parts aren't read from Data, so a change of them has
        // to ask for a new display. The name is read from Data, so Refresh shows a new one once
        // the displayed object contains it.
        Listeners += Rexes.CustomCastle.AsVuzListener().Subscribe(_ => Refresh());
        Listeners += DataCache.PlayerNameUpdated.AsVuzListener().Subscribe(_ => Refresh());
        Listeners += DataCache.OpenGameSystemUpdated.AsVuzListener().Subscribe(_ => Refresh());
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        // A custom castle wins over the one for the level. Null and an empty text both mean that
        // none is chosen.
        _castle.Key = Rexes.CustomCastle.Value is { Length: > 0 } custom
            ? ResPathHelper.Path_Castle + custom : CardPictures.OfCastle(Data.CharacterLevel);
        _userName.Text = Data.PlayerName ?? "";
        var rank = DataCache.GetRankLevel();
        // Ranks below 1 use the picture of rank 1, while the tooltip gets the real number: rank 0
        // shows picture 1 and a text with 0.
        _rankIcon.Key = ResPathHelper.Path_Rank + Math.Max(1, rank);
        // This is the player's BattleRank, not the rank level that picks the icon and the tooltip.
        _rankText.Text = $"{Data.BattleRank:#,0}";
        _rankTip.Text = ClientText.GetTipsCurrentRankLevel.GetTextFormat(rank);
        UpdateLevel();
        // Both buttons are hidden, not greyed out, while the player lacks the unlocked part or the
        // authority.
        DefenseSetupButton.Active = DataCache.IsGameSystemOpened(GameSystemEnum.ProtectCat);
        FunctionBtn.Active = DataCache.HasAuthority(DevAuthority.ModifyCurrency);
    }

    void UpdateLevel()
    {
        // The experience needed for the next level, which divides the current one below. The cast
        // to float comes before the division: 300 of 1200 fills the bar to 0.25, where dividing
        // whole numbers would give 0.
        var next = DataCache.GetNextLevelExperience();
        _levelBar.SetText(ClientText.GetLv.GetTextFormat(Data.CharacterLevel));
        // At the highest level, the bar stays as it is.
        if (next > 0) _levelBar.UpdateProgress((float)Data.Experience / next);
        var experience = StringHelper.StringDarkGreen($"{Data.Experience:#,0}/{next:#,0}");
        _levelTip.Text = ClientText.Castle + ClientText.GetLv.GetTextFormat(Data.CharacterLevel)
            + " " + ClientText.GetType_Exp.GetTextFormat(experience);
    }
}
