namespace Tavrik;

/// <summary>The stall of a chef level, with the pets that it unlocks and the points of the rank with the same number.</summary>
public sealed class Gui_Item_CastleBehavior() : ViewBehaviour<GameData>(provideMe: false)
{
    const float Width = 472, HeadHeight = 168, PetWidth = 65, PetHeight = 84, PetSpacing = -8;
    const int PetsInRow = 5;

    readonly List<CardImageComponent> _cards = [];
    SceneObject _petGrid = null!;
    Image _frame = null!, _castle = null!, _rankIcon = null!;
    Label _name = null!, _rankScore = null!;

    /// <summary>The level of the stall, counted from 1.</summary>
    public int RankLevel { get; set; } = 1;

    /// <summary>Returns the height of a level's stall, which depends on the number of its pets.</summary>
    public static float GetItemSpace(int rankLevel)
    {
        var rows = (PetInfo.GetPetsInCharacterLevel(rankLevel).Count() + PetsInRow - 1) / PetsInRow;
        return HeadHeight + Math.Max(0, rows - 1) * (PetHeight + PetSpacing);
    }

    protected override void Build()
    {
        _petGrid = Grid(PetsInRow, PetSpacing);
        _petGrid.Get<Flow>()!.Across = 0;
        Frame(Width, HeadHeight, null, _frame = Image("Ui/Row").Fill(), _castle = Image("Castle/1", 164, 147).At(10, 10),
            _name = Label("", 28, Palette.Ink, 270, 36, Align.Left).At(184, 10),
            _rankIcon = Image("Rank/1", 34, 34).At(182, 44), _rankScore = Label("", 22, Palette.Ink, 220, 28, Align.Left).At(222, 48),
            _petGrid.At(176, 78));
    }

    protected override void UpdateDisplay()
    {
        var ranks = BattleConfig.Default!.RankConfigs;
        RankLevel = Math.Clamp(RankLevel, 1, Math.Max(1, ranks.Count));
        Object.Height = GetItemSpace(RankLevel);
        _frame.Key = RankLevel == Math.Clamp(Data.CharacterLevel, 1, ranks.Count) ? "Ui/RowHere" : "Ui/Row";
        (_castle.Key, _rankIcon.Key) = (ResPathHelper.Path_Castle + RankLevel, ResPathHelper.Path_Rank + RankLevel);
        _name.Text = ClientText.GetCastleNameWithLv.GetTextFormat(RankLevel);
        var (from, next) = (ranks.GetListItemSafe(RankLevel - 1), ranks.GetListItemSafe(RankLevel));
        var points = next == null ? $"{from?.Rank:#,0} +" : $"{from?.Rank:#,0} - {next.Rank - 1:#,0}";
        _rankScore.Text = $"{ClientText.GetRankLevel.GetTextFormat(RankLevel)} ({points})";
        // A player can own the highlighted stall long before they reach the rank with the same number.
        _rankIcon.Object.Alpha = _rankScore.Object.Alpha = RankLevel <= DataCache.GetRankLevel() ? 1 : 0.4f;
        ShowPets();
    }

    void ShowPets()
    {
        foreach (var card in _cards) card.Object.Destroy();
        _cards.Clear();
        foreach (var pet in PetInfo.GetPetsInCharacterLevel(RankLevel))
        {
            var card = Get<ICardImageFactory>()!.CreatePetCard(pet).Sized(PetWidth, PetHeight);
            _cards.Add(card);
            _petGrid.With(card);
        }
    }
}
