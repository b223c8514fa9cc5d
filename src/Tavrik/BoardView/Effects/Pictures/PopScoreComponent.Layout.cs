using static Stage.Widgets;

namespace Tavrik.Game;

partial class PopScoreComponent
{
    public Label ScoreText { get; private set; } = null!;

    // The component grows and shrinks its own object, so the text has one of its own.
    protected override void Build() => Object.With(Page("Number", 60, ScoreText = Label("", 30).Outlined(4).Center()));

    /// <summary>A number of a size and colour that rises by so many cells.</summary>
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
