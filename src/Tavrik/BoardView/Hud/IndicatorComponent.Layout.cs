/*
 * Builds the signs, counters and banners around the board and keeps references to them, through
 * which the counter and banner methods fill, show and animate them. Build spreads them over pages
 * whose order numbers decide what covers what: the stick's side at -1, the darkness at 2, the
 * signs at 10 and the banners at 55. Banners, notices and clocks start hidden until one of those
 * methods activates them.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

partial class IndicatorComponent
{
    // The stick is drawn in front of the signs beside it. The darkness covers the board, but not highlighted pieces,
    // flights and the texts around the board.
    const int StickSideOrder = -1, BlackScreenOrder = 2, HighlightOrder = 3, SignOrder = 10, BannerOrder = 55;

    // Including a part of the frame.
    const float BoardHeight = 406;

    public static readonly Color BackgroundColorDawn = Color.Rgb(0xFFD8C0), BackgroundColorDark = Color.Rgb(0x8A88B8);

    /// <summary>
    /// The clocks are kept as whole pills, because ShowUrgency changes the picture of the pill, and
    /// hiding only the text would leave an empty pill.
    /// </summary>
    SceneObject _gains = null!, _stickSide = null!, _restClock = null!, _stepClock = null!;

    /// <summary>The object of the board, which shakes when the stick overflows or hits something.</summary>
    public required SceneObject MainBody { get; init; }
    public required SceneObject ProgressBody { get; init; }

    /// <summary>The distance from the top of the page to the board.</summary>
    public required float BoardTop { get; init; }

    /// <summary>The light around the stick, which moves with it.</summary>
    public required SceneObject PoppingIndicator { get; init; }
    public required RandomSprite Background { get; init; }

    /// <summary>
    /// Starts with a pause picture, which UpdateRestTime replaces with the settings picture when it
    /// turns on the battle clock.
    /// </summary>
    public Button SettingButton { get; private set; } = null!;

    /// <summary>The area over the counter of the stick. It opens a tip about the stick.</summary>
    public Control StickIconButton { get; private set; } = null!;
    public Button UndoButton { get; private set; } = null!;
    public Button ReplaySpeedButton { get; private set; } = null!;
    public SceneObject StepDisplay { get; private set; } = null!;
    public IndexedImage StepImageDisplay { get; private set; } = null!;
    public DigiImageGroup StepTextDisplay { get; private set; } = null!;
    public Label StepWord { get; private set; } = null!;
    public SceneObject StepShieldDisplay { get; private set; } = null!;
    public Label StepShieldTextDisplay { get; private set; } = null!;
    public SceneObject StickNumGroup { get; private set; } = null!;
    public Label StickNumTextDisplay { get; private set; } = null!;
    /// <summary>
    /// ShowGain switches the direct parent of this label and of ScoreRateDisplay, so each label
    /// needs a parent of its own.
    /// </summary>
    public Label DishLenTextDisplay { get; private set; } = null!;
    public Label ScoreRateDisplay { get; private set; } = null!;
    public Label RestTime { get; private set; } = null!;
    public Label OvertimeWord { get; private set; } = null!;
    public Label StepTime { get; private set; } = null!;
    /// <summary>
    /// Lies on the banner page and not inside _stepClock, so hiding the clock doesn't hide it.
    /// HideStepTime switches off both.
    /// </summary>
    public Label StepTimeBig { get; private set; } = null!;
    public Image DownIndicator { get; private set; } = null!;

    /// <summary>Shows what a tap on the stick does: one of the signs below, with a word.</summary>
    public SceneObject StickSign { get; private set; } = null!;
    public SceneObject PierceIndicator { get; private set; } = null!;
    public SceneObject StickTouchIndicator { get; private set; } = null!;
    public SceneObject PopIndicator { get; private set; } = null!;
    public SceneObject FullIndicator { get; private set; } = null!;
    public SceneObject FinishIndicator { get; private set; } = null!;
    public SceneObject FasterIndicator { get; private set; } = null!;
    public SceneObject PopRotator { get; private set; } = null!;
    public RandomSprite MatchCountIndicator { get; private set; } = null!;
    public Label StickOperationText { get; private set; } = null!;
    public SceneObject ComboIndicator { get; private set; } = null!;
    public Label ComboNumber { get; private set; } = null!;
    public Label ComboWord { get; private set; } = null!;
    public SceneObject AutoFillClosedIndicator { get; private set; } = null!;
    public Label Combo { get; private set; } = null!;
    /// <summary>
    /// Reaches beyond the page with 2.4 times its width and 1.2 times its height, so that no bright
    /// edge remains around it.
    /// </summary>
    public Image BlackScreen { get; private set; } = null!;
    public Label BigNotifyText { get; private set; } = null!;
    public Label SmallNotifyText { get; private set; } = null!;
    public SceneObject BigNotice { get; private set; } = null!;
    /// <summary>
    /// Kept as a property because each big notice sets its colour. The ribbon of the small notice
    /// has no reference, as it stays in the night colour.
    /// </summary>
    public Image BigRibbon { get; private set; } = null!;
    public SceneObject SmallNotice { get; private set; } = null!;
    /// <summary>
    /// The numbers in these names are one off the rank constants: ShowRank shows RankLvOne for
    /// rating 1 (LvTwoRank), RankLvTwo for 2 and RankLvThree for 3 or more. Rating 0 shows nothing.
    /// </summary>
    public SceneObject RankLvOne { get; private set; } = null!;
    public SceneObject RankLvTwo { get; private set; } = null!;
    public SceneObject RankLvThree { get; private set; } = null!;
    public SceneObject LevelClear { get; private set; } = null!;
    public SceneObject ReduceOneStep { get; private set; } = null!;
    public Label MySkillName { get; private set; } = null!;
    public Label DefenderSkillName { get; private set; } = null!;

    protected override void Build()
    {
        // Must exist before the pages are built, because StickNumGroup takes it as its last child,
        // over the pill and the number.
        StickIconButton = PressArea(static () => VuzMapper.Global.Handle(new StickInfoTipsVo())).Center().Sized(78, 44);
        Object.With(Page("Signs", SignOrder,
            SettingButton = IconButton("Ui/ButtonPause").At(15, 15),
            ReplaySpeedButton = Button("1x", HandleReplaySpeedChanged, Skin.Quiet, 62, 40).At(12, 78).Hidden(),
            Steps().At(372, -4),
            AutoFillClosedIndicator = Image("Icons/Lock", 26, 26).At(34, 146).Hidden().Object,
            _gains = Row(14, Gain("Skills/DishLength", DishLenTextDisplay = Label("", 22, Palette.Paper)),
                Gain("Skills/Score", ScoreRateDisplay = Label("", 22, Palette.Paper))).At(84, 562),
            StickNumGroup = Box(78, 34, Image("Ui/Pill").Fill(), StickNumTextDisplay = Label("", 22).Center(down: -1), StickIconButton)
                .At(146, 848)),
            _stickSide = Page("StickSide", StickSideOrder, StickSide(), ComboBurst().At(276, 612),
                UndoButton = IconButton("Ui/ButtonUndo").At(284, 764).Sized(66, 66).Hidden()),
            Page("Darkness", BlackScreenOrder, BlackScreen = Fill(Palette.Night, PageWidth * 2.4f, PageHeight * 1.2f).Center().Hidden()),
            Banners());
    }

    SceneObject Steps()
    {
        // The digits and the picture are created before the box, which takes them as children.
        StepTextDisplay = DigiImageGroup.Build(46);
        StepTextDisplay.Font = DigitFont.White;
        // An index selects from Sprites by position, so reordering the list changes which picture
        // each index shows. UpdateTowerText hides the picture altogether.
        StepImageDisplay = Image("Professions/Neutral", 30, 30).Object.Add(new IndexedImage
        {
            Sprites = ["Professions/Neutral", "Professions/Cooking", "Professions/Warrior",
                "Professions/Energy", "Professions/Spell", "Professions/Potion"],
            CurrentSprite = 0,
        });
        // Everything on the lantern is a child of StepDisplay, so the pulses in UpdateStepText
        // scale it as one. The glow is larger than the box: 200 against 115 lets it stand out by
        // 42.5 on either side.
        StepDisplay = Box(115, 144, Image("Effects/Glow", 200, 200).Center(), Image("Home/Lantern").Fill(),
            StepTextDisplay.Center(down: -13), StepWord = Label(ClientText.Step, 22).Outlined().Center(down: 21),
            StepImageDisplay.Center(down: 55),
            StepShieldDisplay = Box(44, 48, Image("Icons/Shield").Fill(), StepShieldTextDisplay = Label("", 22).Outlined().Center())
                .At(-14, 90).Hidden());
        return StepDisplay;
    }

    /// <summary>
    /// Later children are drawn in front, so a new banner belongs before the clocks if it mustn't
    /// cover them.
    /// </summary>
    SceneObject Banners() => Page("Banners", BannerOrder,
        Combo = Label("", 24).Outlined(4).Center(right: -32, down: -318).Hidden().Set(combo => combo.Color = Color.Rgb(0xFFE45A)),
        StepTimeBig = Label("", 90).Outlined(6).Center(down: -70).Hidden(),
        // The names of skills are on the lower edge of the card that casts.
        SkillName(MySkillName = Label("", 30, Palette.Paper, 210, 36), 386),
        SkillName(DefenderSkillName = Label("", 30, Palette.Paper, 210, 36), -274),
        // Below the board, beside the stick.
        RankLvOne = Banner(ClientText.Game_Rank1, "Effects/RibbonWin", 40).Center(down: 205),
        RankLvTwo = Banner(ClientText.Game_Rank2, "Effects/RibbonWin", 46).Center(down: 205),
        RankLvThree = Banner(ClientText.Game_Rank3, "Effects/RibbonWin", 52).Center(down: 205),
        LevelClear = Banner(ClientText.Game_LevelClear, "Effects/RibbonWin", 44),
        ReduceOneStep = Banner(ClientText.Game_ReduceOneStep, "Effects/RibbonLose", 40),
        BigNotice = Notice(BigRibbon = Ribbon(), BigNotifyText = Label("", 34, width: 480).Outlined(5)).Center(down: -80),
        SmallNotice = Notice(Ribbon(), SmallNotifyText = Label("", 26, width: 480).Outlined(4)),
        // In front of notices, because time runs on while the player reads.
        _restClock = Clock(OvertimeWord = Label(ClientText.Game_Overtime, 18, Palette.Paper).Hidden(),
            RestTime = Label("", 24, Palette.Paper)).At(6, 133),
        _stepClock = Clock(StepTime = Label("", 24, Palette.Paper)).Right(8).Top(140));

    // The pill is wide enough for the usual times, so that its size doesn't change with every second.
    static SceneObject Clock(params ReadOnlySpan<INode?> texts)
    {
        var clock = OnPill(Column(-6, texts)).Hidden();
        // Relies on OnPill returning an object with a Flow, whose minimum width is set here.
        // ShowUrgency likewise expects an Image on it.
        clock.Get<Flow>()!.MinSize = new(72, 0);
        return clock;
    }

    /// <summary>
    /// The box is hidden, but the properties hold the labels, so showing a name means activating
    /// the label's parent. Positive values of down lie below the middle: 386 for the player's name,
    /// -274 for the defender's.
    /// </summary>
    static SceneObject SkillName(Label text, float down) =>
        Box(236, 44, Image("Ui/Pill").Fill(), text.Center(down: -1)).Center(down: down).Hidden();

    // Across the whole board, so that the text stands out from the foods, and across the sides of a wide window.
    static Image Ribbon() => Fill(Palette.Night.Fade(0.85f), 0, 0).Fill(-PageWidth, 0, -PageWidth, 0);

    static SceneObject Notice(Image ribbon, Label text)
    {
        // The height is 0 until SetNotice makes it the height of the text plus 16, so the text has
        // to be set there before the notice is shown. Ribbon and edges are attached to the box and
        // follow its height.
        return Box(PageWidth, 0, ribbon, Edge().Top(-3), Edge().Bottom(-3), text.Center(down: -2)).Hidden();

        // Three page widths match the ribbon, which extends one page width beyond either side of
        // the notice.
        static Image Edge() => Fill(Palette.Lantern, PageWidth * 3, 3);
    }

    /// <summary>
    /// Stands 80 above the middle unless the caller centres it again, as Banners does for the
    /// ranks. ShowScaleUp activates it and lets it grow from zero.
    /// </summary>
    static SceneObject Banner(string text, string ribbon, float size) =>
        Box(400, 130, Image(ribbon).Fill(), Label(text, size).Outlined(5).Center(down: -12)).Center(down: -80).Hidden();

    /// <summary>
    /// Creates two emitters, at -4.5 and 4.5, which each release a burst of 45 at order 56, just in
    /// front of the banners. They destroy themselves when done, so no reference is kept and each
    /// call creates new ones.
    /// </summary>
    void Celebrate()
    {
        foreach (var side in (ReadOnlySpan<float>)[-4.5f, 4.5f])
            new SceneObject("Confetti", Object) { Position = new(side, -6, -20) }
                .Add(new Emitter(EffectStyles.Confetti) { Order = BannerOrder + 1, IsDestroyedWhenDone = true }).Burst(45);
    }
}
