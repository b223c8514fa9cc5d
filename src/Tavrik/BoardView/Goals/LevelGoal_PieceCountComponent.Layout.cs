using static Stage.Widgets;

namespace Tavrik.Game;

partial class LevelGoal_PieceCountComponent
{
    SceneObject slot = null!;

    public Label TextCount { get; private set; } = null!;
    public Image ImageFinish { get; private set; } = null!;

    protected override void Build() => Frame(80, 98, null,
        slot = Box(0, 62, Image("Ui/GoalSlot").Fill()).FillWidth().Top(),
        TextCount = Label("", 27).Bottom(2),
        ImageFinish = Image("Icons/Check", 30, 30).Bottom(3).Hidden().Set(check => check.Color = Palette.Leaf));

    Image CreateIcon(PieceInfo? piece)
    {
        var icon = Image(null, 52, 52);
        icon.Picture = piece?.GetPieceSprite();
        slot.With(icon.Center());
        return icon;
    }
}
