/*
 * Builds the row for one of the player's battles: the stake with its stars, the opponent, the
 * result, the gains and the buttons. `Build` makes the elements with blank texts and pictures, and
 * `UpdateDisplay` later fills them in and hides what doesn't apply. The button handlers read the
 * row's data when they are pressed, so they needn't be attached again when the data changes.
 */
namespace Tavrik;

partial class Gui_Item_BattleBehavior
{
    const float Width = 440, Height = 154, TextLeft = 128;

    /// <summary>
    /// Filled by `Stake` with three images, of which `ShowStake` shows the first `Replay.Star`. Two
    /// stars leave images 0 and 1 visible.
    /// </summary>
    readonly List<Image> _stars = [];
    /// <summary>
    /// Takes the place of `Hotpot` at the centre of the slot. `ShowStake` makes just one of the two
    /// visible.
    /// </summary>
    Image _side = null!;
    /// <summary>
    /// Attached once in `Stake`. For another hotpot, only its text is replaced.
    /// </summary>
    TooltipTrigger _hotpotTip = null!;

    public Label Title { get; private set; } = null!;

    /// <summary>A sentence about the result. The opponent's name is in <see cref="Title"/>.</summary>
    public Label Name { get; private set; } = null!;
    public Label Level { get; private set; } = null!;
    public Label RankNum { get; private set; } = null!;
    public Label Time { get; private set; } = null!;
    public SceneObject TowerIconGroup { get; private set; } = null!;
    public Label TowerCount { get; private set; } = null!;
    /// <summary>
    /// Like the three icons below, a row made by `Gain`. `ShowGains` hides it if the amount is 0,
    /// and otherwise writes the signed amount into its label.
    /// </summary>
    public SceneObject GetRank { get; private set; } = null!;
    public SceneObject GoldIcon { get; private set; } = null!;
    public SceneObject RingIcon { get; private set; } = null!;
    public SceneObject DiamondIcon { get; private set; } = null!;
    public Image Hotpot { get; private set; } = null!;
    public Image HotpotType { get; private set; } = null!;
    public Button RevengeBtn { get; private set; } = null!;
    public Control CharacterInfoBtn { get; private set; } = null!;

    protected override void Build()
    {
        RevengeBtn = Button(ClientText.ButtonText_CounterAttack, Gui_Revenge, Skin.Danger, 160, 38)
            .Id("BattleItem_Revenge", "NormalButton");
        // Chinese letters need more height than the flat button has, and would become too small to read.
        RevengeBtn.Label.Shrinks = false;
        RevengeBtn.Label.Style = RevengeBtn.Label.Style with { Size = 22, Outline = 3 };
        Title = Label("", 26, Palette.Ink, 160, 34, Align.Left);
        // A player's name is shown as it is, without being read as marked-up text. The sentence in
        // `Name` does allow marks, so there the name goes through `TextMarks.Plain`.
        Title.Marks = false;
        // `OpponentId` is evaluated at the press, because it depends on the battle that the row
        // shows then.
        CharacterInfoBtn = PressArea(() => Get<IInfoCacheService>()?.ShowPlayerInfo(OpponentId)).Id("BattleItem_Player", "NormalButton");
        DiamondIcon = Gain("Icons/Diamond");
        DiamondIcon.AddTip(ClientText.DefendScoreDown);
        Frame(Width, Height, Skin.Row,
            Stake().At(12, 8),
            IconButton("Icons/Play", Gui_Replay, Skin.Round).Sized(40, 40).At(80, 0).Id("BattleItem_Replay", "NormalButton"),
            Box(160, 34, Title.Fill(), CharacterInfoBtn).At(TextLeft, 8),
            Time = Label("", 22, Palette.LanternEdge, 126, 28, Align.Right).Right(14).Top(12),
            Row(14, Box(34, 34, Image("Cards/LevelCommon", 34, 34).Fill(), Level = Label("", 22).Outlined().Center()),
                Row(4, Image("Icons/Rank", 30, 30), RankNum = Label("", 24, Palette.Ink)),
                TowerIconGroup = Row(4, Image("Pieces/Tower", 30, 30), TowerCount = Label("", 24, Palette.Ink))).At(TextLeft, 44),
            Name = Label("", 24, width: 412, height: 30, align: Align.Left).At(14, 82),
            Row(12, GetRank = Gain("Icons/Rank"), GoldIcon = Gain("Icons/Gold"), RingIcon = Gain("Icons/Ring"), DiamondIcon).At(14, 114),
            RevengeBtn.Right(10).Top(109));
    }

    /// <summary>
    /// Adds to `_stars`, so it may run only once for a row. A second call would leave six images in
    /// the list.
    /// </summary>
    SceneObject Stake()
    {
        for (var i = 0; i < 3; i++) _stars.Add(Image("Icons/Star", 26, 26));
        Hotpot = Image(null, 70, 62);
        _hotpotTip = Hotpot.Object.AddTip();
        return Box(88, 66, Image("Ui/Slot").Fill(), _side = Image(null, 54, 54).Center(), Hotpot.Center(down: -4),
            HotpotType = Image(null, 28, 28).At(-4, -4), Row(-2, [.. _stars]).Bottom(-8));
    }

    /// <summary>
    /// Holds a single label, because `ShowGains` finds it by its type and not through a field. A
    /// second label here would make that search ambiguous.
    /// </summary>
    static SceneObject Gain(string icon) => Row(2, Image(icon, 28, 28), Label("", 24, Palette.Ink));
}
