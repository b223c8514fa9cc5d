/*
 * Builds the goal panel and changes its look during play. Build creates the widgets that the other
 * methods rely on, so it has to run first. Shrink rearranges those same widgets instead of
 * building new ones, so the counter's text and state survive.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

partial class BattleGoalComponent
{
    Image _slot = null!, _done = null!;

    public Label GoalText { get; private set; } = null!;
    public Image Icon { get; private set; } = null!;

    protected abstract string IconKey { get; }

    protected override void Build() => Frame(280, 118, new("Ui/GoalPanel"),
        Box(236, 94, _slot = Image("Ui/GoalSlot").Fill(), Icon = Image(IconKey, 78, 78).Center(right: -44),
            GoalText = Label("", 56).Center(right: 48, down: -2),
            _done = Image("Icons/Check", 60, 60).Center(right: 48, down: -2).Hidden().Set(static check => check.Color = Palette.Leaf)).Top(10));

    /// <summary>
    /// Reduces the goal to its picture and number and moves it below the pause button, because the defender needs the space.
    /// </summary>
    public void Shrink()
    {
        Object.Get<Image>()!.Enabled = false;
        _slot.Active = false;
        this.Sized(60, 60).At(6, 62);
        Icon.Object.Parent!.Fill();
        Icon.Sized(54, 54).Center(down: -6);
        GoalText.FontSize = 26;
        GoalText.Outlined(4).Center(right: 8, down: 26);
        // The check mark shares the number's place, since ShowRest never shows both.
        _done.Sized(30, 30).Center(right: 8, down: 26);
    }

    void Bounce()
    {
        if (!Theatre.IsWatched) return;
        // Pieces can land in quick succession, so a bounce still running is stopped and the size
        // reset. Otherwise the next one would start from a half-grown panel.
        this.StopMotions(MotionKinds.Size);
        Object.Scale = Vector2.One;
        this.ScaleTo(1.15f, 0.2f).Loop(2, Repeat.BackAndForth);
    }
}
