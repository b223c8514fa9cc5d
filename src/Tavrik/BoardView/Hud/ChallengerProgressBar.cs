/*
 * Uses one bar for two comparisons. SetupAssessment stores the best score and shows the player's
 * defence score against the score for three stars. UpdateHighScore then measures a given score
 * against the stored best, so it depends on an earlier SetupAssessment. Both hand a ratio to
 * UpdateProgressBar, which limits it to the range from 0 to 1.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>Compares a score with the player's best score on the level.</summary>
public sealed class ChallengerProgressBar : Component
{
    int _myDefendScore, _myHighScore;

    public Image ScoreBar { get; private set; } = null!;
    public Label TitleText { get; private set; } = null!;
    public Label ScoreText { get; private set; } = null!;
    public Image NewIcon { get; private set; } = null!;

    public void SetupAssessment(PlayerLevelItem? level)
    {
        var setup = GamePlays.Setup;
        _myHighScore = level?.HighScore ?? 0;
        _myDefendScore = setup.GetMyDefendScore();
        NewIcon.Active = level is null or { State: LevelPlayState.New };
        TitleText.Text = ClientText.Game_MyDefenseScore;
        ShowScore(_myDefendScore);
        UpdateProgressBar((float)_myDefendScore / Math.Max(1, setup.GetStarScore(3)));
    }

    public void UpdateHighScore(float score)
    {
        TitleText.Text = ClientText.Game_MyBestScore;
        NewIcon.Active = false;
        ShowScore(Math.Max((int)score, _myHighScore));
        // Without a best score, the bar is full. With a best of 2,000, a score of 500 fills a
        // quarter, while the text still shows 2,000.
        UpdateProgressBar(_myHighScore < 1 ? 1 : score / _myHighScore);
    }

    public void UpdateProgressBar(float rate) => ScoreBar.Amount = Math.Clamp(rate, 0, 1);

    protected override void Build() => Frame(300, 28, null,
        Image("Ui/ProgressTrack").Fill(), ScoreBar = Image("Ui/ProgressFill").Fill(4).Set(bar => bar.Amount = 0),
        TitleText = Label("", 22).Outlined().Left(10), ScoreText = Label("", 22).Outlined().Right(10),
            NewIcon = Image("Ui/BadgeDot", 22, 22).Right(-10).Hidden());

    void ShowScore(int score) => ScoreText.Text = $"{score:#,0}";
}
