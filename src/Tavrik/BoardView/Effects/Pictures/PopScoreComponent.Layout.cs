using static Stage.Widgets;

namespace Tavrik.Game;

partial class PopScoreComponent
{
    public Label ScoreText { get; private set; } = null!;

    // The component scales its own object, so the text needs another one.
    protected override void Build() => Object.With(Page("Number", 60, ScoreText = Label("", 30).Outlined(4).Center()));

    /// <summary>Creates a number of a certain size and colour. The distance by which it rises is in cells.</summary>
    public static SceneObject Create(float size, Color color, float distance, float duration)
    {
        var score = Make<PopScoreComponent>();
        score.DistanceY = distance;
        score.Duration = duration;
        score.ScoreText.FontSize = size;
        score.ScoreText.Color = color;
        return score.Object;
    }
}
