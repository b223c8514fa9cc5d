using static Stage.Widgets;

namespace Tavrik.Game;

partial class GoalProgressBar
{
    const float BarWidth = 268;

    SceneObject _bar = null!;

    public Image GoalBar { get; private set; } = null!;
    public Image GoalDefenderBar { get; private set; } = null!;
    public Label ScoreText { get; private set; } = null!;
    public Image[] Stars { get; } = new Image[3];
    public Image[] HotpotStars { get; } = new Image[3];

    // The bar is in the upper edge of the board's frame, beside the score.
    protected override void Build()
    {
        _bar = Box(BarWidth, 14, Image("Ui/ProgressTrack").Fill(),
            GoalBar = Image("Ui/ProgressFillLantern").Fill(2).Set(fill => fill.Amount = 0),
            GoalDefenderBar = Image("Ui/ProgressFill").Fill(2).Set(fill => fill.Amount = 0));
        Frame(388, 28, null, _bar.Right(8),
            Box(96, 28, Image("Ui/Pill").Fill(), ScoreText = Label("0", 22, Palette.Paper).Center(down: -1)).Left(24));
        for (var i = 0; i < Stars.Length; i++)
        {
            Stars[i] = Image("Icons/StarOff", 26, 26);
            HotpotStars[i] = Image("Home/Hotpot", 18, 18).Hidden();
            _bar.With(Stars[i], HotpotStars[i]);
        }
    }

    /// <summary>
    /// Puts each star where the bar ends when the player earns it. In guild adventures and the black-iron kitchen, stars don't
    /// depend on the score. The first points would already fill the bar, so it is hidden.
    /// </summary>
    public void PlaceStars()
    {
        var setup = GamePlays.Setup;
        _bar.Active = setup.GetStarScore(3) > 1;
        for (var i = 0; i < Stars.Length; i++)
        {
            var place = Pin.At((float)setup.GetStarScore(i + 1) / Math.Max(setup.GetStarScore(3), 1), 0.5f);
            Stars[i].Pin(place, Pin.Middle(1));
            HotpotStars[i].Pin(place, Pin.Middle(-20));
        }
    }
}
