/*
 * Builds the panel with four piece counters, plus a dark background and a title that stay hidden
 * until the preview. The background is centred on the panel, not the page, and is therefore twice
 * the page's size.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

partial class LevelGoalPopPieceComponent
{
    public static readonly Vector3 PreviewPosition = new(0, 60, 0);

    const float PreviewScale = 1.35f;

    /// <summary>Darkens the board while the goal is shown large.</summary>
    public Image BackGround { get; private set; } = null!;
    public Label LevelGoalText { get; private set; } = null!;
    public LevelGoal_PieceCountComponent[] Goals { get; } = new LevelGoal_PieceCountComponent[4];

    protected override void Build()
    {
        // The counters must exist before Row receives the array.
        for (var i = 0; i < Goals.Length; i++) Goals[i] = Make<LevelGoal_PieceCountComponent>();
        Frame(280, 118, null,
            BackGround = Fill(Palette.Night with { A = 0.6f }, PageWidth * 2, PageHeight * 2).Center().Hidden(),
            Image("Ui/GoalPanel").Fill(),
            LevelGoalText = Label(ClientText.Game_LevelGoal, 26).Outlined().Top(-40).Hidden(),
            Row(6, Goals).Top(10));
    }
}
