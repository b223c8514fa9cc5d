using System.Text;
using Stage.Hosting;

namespace Stage;

/// <summary>
/// A letter with the position of its pen. X starts at the left end of the line, Y is the distance from the top of the
/// text down to the baseline.
/// </summary>
readonly record struct Letter(Rune Rune, Color? Color, float X, float Y, int Line);

/// <summary>Breaks a text into lines and places its letters.</summary>
sealed class TextLayout
{
    const float SmallestShare = 0.4f;

    readonly List<Letter> _letters = [];
    readonly List<float> _widths = [];

    public ReadOnlySpan<Letter> Letters => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_letters);
    public int LineCount => _widths.Count;

    /// <summary>The size of the letters after shrinking.</summary>
    public float FontSize { get; private set; }
    public FontLine Line { get; private set; }
    public Vector2 Size { get; private set; }

    public float WidthOf(int line) => _widths[line];

    /// <param name="room">
    /// The available space. If <paramref name="wraps"/> is set, lines are wrapped at its width. If
    /// <paramref name="shrinks"/> is set, the letters become smaller until they fit.
    /// </param>
    /// <param name="balances">
    /// Whether wrapped lines become about equally long, so that the last one doesn't consist of a single word or character.
    /// </param>
    public void Update(string text, bool marks, TextStyle style, IGlyphSource glyphs, Vector2 room, bool wraps, bool shrinks, bool balances)
    {
        _letters.Clear();
        TextMarks.Read(text, marks, _letters);
        FontSize = style.Size;
        while (true)
        {
            Place(style, glyphs, wraps ? room.X : float.PositiveInfinity);
            if (!shrinks || Size.X <= room.X + 0.01f && Size.Y <= room.Y + 0.01f || FontSize <= style.Size * SmallestShare)
                break;
            // The size of a single line can be calculated. Wrapped text has to be tried out, because its lines break
            // differently in each size. Only whole sizes are used, so that the host has to create fewer glyphs.
            var fitting = wraps ? FontSize - 1 : MathF.Floor(FontSize * MathF.Min(room.X / Size.X, room.Y / Size.Y));
            FontSize = MathF.Max(MathF.Min(fitting, FontSize - 1), MathF.Ceiling(style.Size * SmallestShare));
        }
        if (balances && wraps && LineCount > 1)
            Balance(style, glyphs);
    }

    /// <summary>Returns the position of the pen before a letter, or after the last one.</summary>
    public (float X, float Y) GetPen(int index, TextStyle style, IGlyphSource glyphs)
    {
        if (_letters.Count == 0)
            return (0, Line.Ascent);
        if (index < _letters.Count)
            return (_letters[index].X, _letters[index].Y);
        var last = _letters[^1];
        return last.Rune.Value == '\n'
            ? (0, last.Y + Line.Height * style.LineHeight)
            : (last.X + glyphs.GetGlyph(last.Rune, FontSize, 0).Advance + style.Spacing, last.Y);
    }

    // Finds the smallest width that doesn't need more lines.
    void Balance(TextStyle style, IGlyphSource glyphs)
    {
        var lines = LineCount;
        var (tooNarrow, wide) = (0f, Size.X);
        while (wide - tooNarrow > 2)
        {
            var middle = (tooNarrow + wide) / 2;
            Place(style, glyphs, middle);
            if (LineCount > lines)
                tooNarrow = middle;
            else
                wide = middle;
        }
        Place(style, glyphs, wide);
    }

    void Place(TextStyle style, IGlyphSource glyphs, float limit)
    {
        Line = glyphs.GetLine(FontSize);
        _widths.Clear();
        var height = Line.Height * style.LineHeight;
        var x = 0f;
        var lineStart = 0;
        var breakAt = -1;
        for (var i = 0; i < _letters.Count; i++)
        {
            var rune = _letters[i].Rune;
            if (rune.Value == '\n')
            {
                Put(i, x);
                EndLine(i + 1);
                continue;
            }
            if (i > lineStart && LineBreaks.IsAllowed(_letters[i - 1].Rune, rune))
                breakAt = i;
            var advance = glyphs.GetGlyph(rune, FontSize, 0).Advance;
            // Spaces can extend beyond the end of a line.
            if (x + advance > limit && i > lineStart && !Rune.IsWhiteSpace(rune))
            {
                i = breakAt > lineStart ? breakAt : i;
                EndLine(i);
                i--;
                continue;
            }
            Put(i, x);
            x += advance + style.Spacing;
        }
        EndLine(_letters.Count);
        var width = 0f;
        foreach (var line in _widths)
            width = MathF.Max(width, line);
        Size = new(width, Line.Ascent + Line.Descent + (_widths.Count - 1) * height);

        void Put(int index, float pen) =>
            _letters[index] = _letters[index] with { X = pen, Y = Line.Ascent + _widths.Count * height, Line = _widths.Count };

        void EndLine(int end)
        {
            var last = end - 1;
            while (last >= lineStart && Rune.IsWhiteSpace(_letters[last].Rune))
                last--;
            _widths.Add(last < lineStart ? 0 : _letters[last].X + glyphs.GetGlyph(_letters[last].Rune, FontSize, 0).Advance);
            x = 0;
            lineStart = end;
            breakAt = -1;
        }
    }
}
