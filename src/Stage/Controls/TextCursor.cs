/*
 * Paints the selection, then the caret, in the coordinates of the label to which TextField.Build
 * adds it. Pens count y downwards from the top of the text, but painting counts it upwards, so
 * each y is negated.
 */
using Stage.Hosting;

namespace Stage;

/// <summary>The caret and the selection of a text field.</summary>
sealed class TextCursor(TextField field) : Graphic
{
    internal override void CopyLook(SceneObject target) { }

    protected internal override void Paint(Painter painter)
    {
        var line = Object.Get<Label>()!.Layout.Line;
        var (from, to) = field.Selection;
        if (field.IsSelected)
            for (var i = from; i < to; i++)
            {
                var (a, b) = (field.GetPen(i), field.GetPen(i + 1));
                // If the next pen is on another line, their distance is no width, so the mark is 8
                // wide.
                painter.Fill(new(a.X, -a.Y - line.Descent, b.Y == a.Y ? b.X - a.X : 8, line.Ascent + line.Descent),
                    Palette.Lantern with { A = 0.4f });
            }
        if (!field.ShowsCaret) return;
        var pen = field.GetPen(field.Caret);
        painter.Fill(new(pen.X, -pen.Y - line.Descent, 2.5f, line.Ascent + line.Descent), Palette.LanternEdge);
    }
}
