using static Stage.Widgets;

namespace Tavrik.Game;

partial class BattleGoalComponent
{
    public DigiImageGroup GoalText { get; private set; } = null!;
    public Image Icon { get; private set; } = null!;

    protected abstract string IconKey { get; }

    protected override void Build() => Frame(280, 118, new("Ui/GoalPanel"),
        Box(110, 88, Image("Ui/GoalSlot").Fill(), Icon = Image(IconKey, 78, 78).Center()).Left(22).Top(12),
        Image("Icons/Cross", 18, 18).Left(148).Set(times => times.Color = Palette.Ink),
        (GoalText = DigiImageGroup.Build(52, DigiImageGroup.AlignModes.Left)).Center(right: 40));

    void Bounce()
    {
        if (!Theatre.IsWatched) return;
        this.StopMotions(Channel.Size);
        Object.Scale = Vector2.One;
        this.ScaleTo(1.15f, 0.2f).Loop(2, Repeat.BackAndForth);
    }
}
