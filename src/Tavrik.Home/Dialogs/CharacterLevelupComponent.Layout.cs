/*
 * Builds the window and the rows that SetupWindow fills in. AddRow derives the place and the delay
 * of a row from the number of rows already in the group, so the group must be emptied before a new
 * series.
 */
namespace Tavrik;

partial class CharacterLevelupComponent
{
    const float RowWay = 50, RowsHeight = 282;

    CastleLevelupComponent _castle = null!;
    Label _content = null!;
    SceneObject _group = null!;
    /// <summary>
    /// Has to be set before the first call of AddRow, and must stay the same for the whole series.
    /// </summary>
    float _rowHeight;

    protected override SceneObject BuildWindow()
    {
        var next = Button(ClientText.ButtonText_OK, OnPressed, width: 240, height: 74).Id("Levelup_Next", "NormalButton");
        EscapeButton = next;
        return Box(PageWidth, PageHeight, _castle = Make<CastleLevelupComponent>().Top(),
            Celebration.Ribbon(Label(ClientText.RewardTitle_LevelUp, 36)).Top(326),
            Panel(440, RowsHeight + 84, Skin.Paper, _content = Label("", 26).Top(26), _group = Box(400, 0).Top(62)).Top(416),
            next.Bottom(12));
    }

    /// <summary>Adds a row with a value and its growth. The rows rise into place one after the other.</summary>
    void AddRow(string icon, string text, int value, int growth, string? tip, string unit = "")
    {
        // Counted before the row is added: the third row gets index 2, lies two row heights down
        // and starts after 0.2 seconds.
        var index = _group.Children.Count;
        var row = Box(400, _rowHeight, Image(icon, 38, 38).Left(4), Label(text, 22, width: 190, height: 34, align: Align.Left).Left(52),
            Number($"{value:#,0}{unit}", Palette.Ink, 90).Left(218),
            Number($"+{growth:#,0}{unit}", Palette.Leaf, 78).Left(318));
        if (tip != null) row.AddTip(tip);
        _group.With(row.Top(index * _rowHeight));
        // Displaces the row by the same distance that MoveBy adds again, so it ends exactly at its
        // place.
        row.Y -= RowWay;
        row.Alpha = 0;
        row.MoveBy(0, RowWay, RowTime, Ease.OutBack).Delay(index * RowDelay);
        row.FadeTo(1, RowTime).Delay(index * RowDelay);

        static Label Number(string number, Color color, float width) => Label(number, 24, color, width, 34, Align.Right);
    }
}
