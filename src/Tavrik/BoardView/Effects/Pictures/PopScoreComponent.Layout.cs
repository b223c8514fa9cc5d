using static Stage.Widgets;

namespace Tavrik.Game;

partial class PopScoreComponent
{
    public Label ScoreText { get; private set; } = null!;

    // Numbers are behind notices, so that the player can read these. The damage to the steps is in front of the clock.
    const int Order = 54, PillOrder = 60;

    SceneObject _number = null!;
    Image _pill = null!;

    // The component scales its own object, so the text needs another one.
    protected override void Build() => Object.With(_number = Page("Number", Order, _pill = Image("Ui/Pill", 82, 46).Center().Hidden(),
        ScoreText = Label("", 30).Outlined(4).Center()));

    /// <summary>Creates a number of a certain size and colour. The distance by which it rises is in cells.</summary>
    /// <param name="onPill">Whether the number is on a dark pill, so that it can be read in front of colourful pictures.</param>
    public static SceneObject Create(float size, Color color, float distance, float duration, bool onPill = false)
    {
        var score = Make<PopScoreComponent>();
        score.DistanceY = distance;
        score.Duration = duration;
        score.ScoreText.FontSize = size;
        score.ScoreText.Color = color;
        score._pill.Active = onPill;
        if (onPill) score._number.Get<Page>()!.Order = PillOrder;
        return score.Object;
    }
}
