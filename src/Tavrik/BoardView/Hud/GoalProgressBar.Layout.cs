using static Stage.Widgets;

namespace Tavrik.Game;

partial class GoalProgressBar
{
    const float BarWidth = 268;

    public Image GoalBar { get; private set; } = null!;
    public Image GoalDefenderBar { get; private set; } = null!;
    public Label ScoreText { get; private set; } = null!;
    public Image[] Stars { get; } = new Image[3];
    public Image[] HotpotStars { get; } = new Image[3];

    // The bar is in the upper edge of the board's frame, beside the score.
    protected override void Build()
    {
        var bar = Box(BarWidth, 14, Image("Ui/ProgressTrack").Fill(),
            GoalBar = Image("Ui/ProgressFillLantern").Fill(2).Set(fill => fill.Amount = 0),
            GoalDefenderBar = Image("Ui/ProgressFill").Fill(2).Set(fill => fill.Amount = 0));
        Frame(388, 28, null, bar.Right(8),
            Box(96, 28, Image("Ui/Pill").Fill(), ScoreText = Label("0", 22, Palette.Paper).Center(down: -1)).Left(24));
        for (var i = 0; i < Stars.Length; i++)
        {
            Stars[i] = Image("Icons/StarOff", 26, 26);
            HotpotStars[i] = Image("Home/Hotpot", 18, 18).Hidden();
            // The stars are about evenly spaced. The scores at which the player earns them are set in BattleConfig.
            var share = i switch { 0 => 0.35f, 1 => 0.68f, _ => 1f };
            bar.With(Stars[i].Pin(Pin.At(share, 0.5f), Pin.Middle(1)), HotpotStars[i].Pin(Pin.At(share, 0.5f), Pin.Middle(-20)));
        }
    }
}
