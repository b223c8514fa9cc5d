/*
 * Builds the goal counter and fits it to the number of counters on the panel. Share records
 * whether the counter stands alone, and CreateIcon and IconScale read this when SetCondition makes
 * the picture, so Share has to run before SetCondition. Number and check mark take the same place,
 * because SetRestCount shows the mark only at zero and the number only above it.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

partial class LevelGoal_PieceCountComponent
{
    SceneObject _slot = null!;
    bool _standsAlone;

    public Label TextCount { get; private set; } = null!;
    public Image ImageFinish { get; private set; } = null!;

    protected override void Build() => Frame(80, 98, null,
        _slot = Box(0, 62, Image("Ui/GoalSlot").Fill()).FillWidth().Top(),
        TextCount = Label("", 27).Bottom(2),
        ImageFinish = Image("Icons/Check", 30, 30).Bottom(3).Hidden().Set(check => check.Color = Palette.Leaf));

    /// <summary>Adapts the size to the number of counters on the panel. A single one shows its number large beside the picture.</summary>
    public void Share(int goals)
    {
        _standsAlone = goals == 1;
        Object.Width = goals switch { 1 => 236, 2 => 124, 3 => 80, _ => 62 };
        TextCount.FontSize = _standsAlone ? 56 : 27;
        ImageFinish.Sized(_standsAlone ? 60 : 30, _standsAlone ? 60 : 30);
        _slot.Height = _standsAlone ? 94 : 62;
        if (_standsAlone)
        {
            TextCount.Center(right: 48, down: -2);
            ImageFinish.Center(right: 48, down: -2);
        }
        else
        {
            TextCount.Center().Bottom(2);
            ImageFinish.Center().Bottom(3);
        }
    }

    Image CreateIcon(PieceInfo? piece)
    {
        var icon = Image(null, 52, 52);
        icon.Picture = piece?.GetPieceSprite();
        // A lone counter has its picture 44 left of the centre, opposite the number, which Share
        // puts 48 to the right.
        _slot.With(icon.Center(right: _standsAlone ? -44 : 0));
        return icon;
    }
}
