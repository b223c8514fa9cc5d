/*
 * Builds the widgets of the profile and, separately, fills them from _info. BuildWindow creates
 * the frame with empty rows, and ShowHead, ShowFigures, ShowPets and ShowGuildRow put the current
 * player's values in. They need a built window and an _info that is already set; ShowGuildRow also
 * expects the guild fields to be up to date. Figures are made anew each time, whereas pet cards
 * are kept and reused.
 */
namespace Tavrik;

partial class PlayerInfoWindow
{
    const float Inner = 412, PetScale = 0.65f;

    /// <summary>
    /// Holds one card for each box in _pets, in the same order, so both must grow and shrink
    /// together.
    /// </summary>
    readonly List<Gui_Item_TVCardBehavior> _petCards = [];
    Image _castle = null!, _flag = null!, _guildTitle = null!;
    PlayerPortrait _portrait = null!;
    ShipComponent _ship = null!;
    TooltipTrigger _guildTitleTip = null!;
    Label _name = null!, _id = null!, _guildName = null!, _contribution = null!;
    SceneObject _idRow = null!, _figures = null!, _pets = null!, _guild = null!, _buttons = null!;
    Button _changeTitle = null!, _remove = null!;

    protected override SceneObject BuildWindow()
    {
        // The copy button reads _info when it is pressed, so it copies the ID of the player shown
        // then and not of the one at build time.
        _idRow = Row(8, _id = Label("", 22, Palette.LanternEdge),
            CopyButton.Create(() => _info.PlayerPubId).Id("PlayerInfo_CopyId", "NormalButton"));
        _changeTitle = Button(ClientText.ButtonText_ChangeGuildTitle, ChangeTitle, Skin.Quiet, 170, 56)
            .Id("PlayerInfo_Title", "NormalButton");
        _remove = Button(ClientText.ButtonText_KickGuildMember, AskToRemove, Skin.Danger, 170, 56).Id("PlayerInfo_Remove", "NormalButton");
        _ship = Make<ShipComponent>();
        _ship.Object.Scale = new(0.8f);
        _portrait = Make<PlayerPortrait>();
        _portrait.Object.Scale = new(0.6f);
        return Window(new() { Title = ClientText.Label_PlayerInfo, Width = 460, Spacing = 10, Closes = true },
            Box(Inner, 142, _castle = Image("Castle/1", 150, 135).At(0, -8), _ship.At(96, 56), _portrait.At(-14, 44),
                _name = Label("", 32, Palette.Ink, 226, 40, Align.Left).At(186, 24), _idRow.At(186, 70)),
            _figures = Row(8), _pets = Row(5), _guild = GuildRow(), _buttons = Row(14, _changeTitle, _remove));
    }

    SceneObject GuildRow()
    {
        var press = Image("Ui/Row").Fill();
        // The background fills the row and carries the click, so a press need not hit the arrow.
        press.CatchesPointer = true;
        press.Object.Add<Control>().Clicked += ShowGuildDetails;
        _guildTitle = Image(null, 36, 36);
        _guildTitleTip = _guildTitle.Object.AddTip();
        return Box(Inner, 62, press, _flag = Image(null, 42, 50).Left(12),
            _guildName = Label("", 24, Palette.Ink, 176, 34, Align.Left).At(64, 13),
            _guildTitle.At(242, 12), Image("Icons/Heart", 30, 30).At(284, 15),
            _contribution = Label("", 22, Palette.Ink, 54, 30, Align.Left).At(317, 15),
            Image("Icons/Arrow", 24, 24).Set(static arrow => arrow.Color = Palette.LanternEdge).Right(10))
            .Id("PlayerInfo_Guild", "NormalButton");
    }

    void ShowHead()
    {
        _portrait.Show(_info.PlayerId);
        _castle.Key = CardPictures.OfCastle(_info.CharacterLevel);
        // A missing configuration or a negative index counts as 0, so the ship is still set up for
        // the lowest index.
        _ship.SetShipSailTransfrom(Math.Max(0, BattleConfig.Default?.GetRankIndex(_info.BattleRank) ?? 0));
        _name.Text = TextMarks.Plain(NameHelper.GetDisplayName(_info.PlayerName, _info.PlayerId));
        // Hides the copy button together with the ID, since there would be nothing to copy.
        _idRow.Active = !string.IsNullOrEmpty(_info.PlayerPubId);
        _id.Text = "ID : " + _info.PlayerPubId;
    }

    /// <summary>Shows the values that depend on the player's level, and the results of the player's battles.</summary>
    void ShowFigures()
    {
        // Without this, each call would add two more columns beside the old ones.
        _figures.DestroyChildren();
        // If the level has no configuration, the figures come from a default object instead of
        // failing.
        var level = PlayerConfig.Default?.GetCharLevelConfigMinMax(_info.CharacterLevel) ?? new();
        _figures.With(
            Column(2, Figure(186, "Icons/Star", ClientText.CharPropLabel_Level, _info.CharacterLevel),
                Figure(186, "Icons/Rank", CurrencyTypes.Rank.GetText(), _info.BattleRank),
                Figure(186, "Pieces/Tower", ClientText.Label_AverageTowers, _info.AverageDefendTowerCount),
                Figure(186, "Icons/Vitality", ClientText.CharPropLabel_Vitality, level.VitalityMax),
                Figure(186, "Icons/Steps", ClientText.CharPropLabel_Step, level.GameStep)),
            Column(2, Figure(218, "Icons/Gold", ClientText.CharPropLabel_GoldPerHour, level.GoldCatPerHour),
                Figure(218, "Icons/Clock", ClientText.CharPropLabel_ProtectedTime, level.ProtectionCatHours, ClientText.Hour),
                Figure(218, "Icons/Trophy", ClientText.CharPropLabel_WinTimes, _info.Brief?.WinTimes ?? 0),
                Figure(218, "Icons/Star", ClientText.CharPropLabel_WinTimes3Star, _info.Brief?.WinStar3Times ?? 0),
                Figure(218, "Icons/Shield", ClientText.CharPropLabel_ProtectedTimes, _info.Brief?.ProtectedTimes ?? 0)));

        // The name gets the space that the icon and the number leave: with a width of 186, it
        // spans 33 to 137, and the number, 48 wide, starts at 138.
        static SceneObject Figure(float width, string icon, string name, int number, string unit = "") => Box(width, 32,
            Image(icon, 28, 28).Left(), Label(name, 20, Palette.Wood, width - 82, 28, Align.Left).At(33, 2),
            Label($"{number:#,0}{unit}", 22, Palette.Ink, 48, 30, Align.Right).Right());
    }

    /// <summary>Reuses the cards that showed the previous player's pets.</summary>
    void ShowPets(IEnumerable<PlayerPetItem> pets)
    {
        // Copied to an array because the count is needed several times, and the source may be a
        // lazy Take.
        PlayerPetItem[] shown = [.. pets];
        while (_petCards.Count < shown.Length)
        {
            var card = Produce<Gui_Item_TVCardBehavior>()!;
            card.Object.Scale = new(PetScale);
            _pets.With(Box(100 * PetScale, 130 * PetScale, card.At(0, 0)));
            _petCards.Add(card);
        }
        // Destroys the box around the card too, which would otherwise keep its place in the row.
        // After six pets, showing two adds no card, destroys four boxes and trims the list to two.
        foreach (var card in _petCards.Skip(shown.Length)) card.Object.Parent!.Destroy();
        _petCards.RemoveRange(shown.Length, _petCards.Count - shown.Length);
        foreach (var (card, pet) in _petCards.Zip(shown)) card.PerformDisplay(pet);
        _pets.Active = shown.Length > 0;
    }

    void ShowGuildRow()
    {
        // For a player without a guild, the row keeps its old texts but is hidden.
        _guild.Active = !string.IsNullOrEmpty(_info.GuildId);
        if (!_guild.Active) return;
        _flag.Key = "Flags/" + _info.GuildFlagKey;
        _guildName.Text = TextMarks.Plain(NameHelper.GetGuildName(_info.GuildId, _info.GuildName));
        _guildTitle.Key = $"Titles/{_info.GuildTitle}";
        _guildTitleTip.Text = _info.GuildTitle.GetText();
        _contribution.Text = $"{_info.GuildContribution:#,0}";
    }
}
