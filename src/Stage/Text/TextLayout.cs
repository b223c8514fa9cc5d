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

    // The positions of the pen before each letter and after the last one, if all of them were in one line.
    readonly List<float> _pens = [];

    public ReadOnlySpan<Letter> Letters => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_letters);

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
            Place(style, glyphs, wraps ? room.X : float.PositiveInfinity, balances);
            if (!shrinks || Size.X <= room.X + 0.01f && Size.Y <= room.Y + 0.01f || FontSize <= style.Size * SmallestShare)
                return;
            // The size of a single line can be calculated. Wrapped text has to be tried out, because its lines break
            // differently in each size. Only whole sizes are used, so that the host has to create fewer glyphs.
            var fitting = wraps ? FontSize - 1 : MathF.Floor(FontSize * MathF.Min(room.X / Size.X, room.Y / Size.Y));
            FontSize = MathF.Max(MathF.Min(fitting, FontSize - 1), MathF.Ceiling(style.Size * SmallestShare));
        }
    }

    /// <summary>Returns the position of the pen before a letter, or after the last one.</summary>
    public (float X, float Y) GetPen(int index, TextStyle style, IGlyphSource glyphs)
    {
        if (_letters.Count == 0) return (0, Line.Ascent);
        if (index < _letters.Count) return (_letters[index].X, _letters[index].Y);
        var last = _letters[^1];
        return last.Rune.Value == '\n'
            ? (0, last.Y + Line.Height * style.LineHeight)
            : (last.X + glyphs.GetGlyph(last.Rune, FontSize, 0).Advance + style.Spacing, last.Y);
    }

    void Place(TextStyle style, IGlyphSource glyphs, float limit, bool balances)
    {
        // Sums of widths aren't exact.
        limit += 0.01f;
        Line = glyphs.GetLine(FontSize);
        _widths.Clear();
        _pens.Clear();
        _pens.Add(0);
        for (var i = 0; i < _letters.Count; i++)
        {
            var advance = glyphs.GetGlyph(_letters[i].Rune, FontSize, 0).Advance;
            var isSqueezed = LineBreaks.IsStop(_letters[i].Rune) && i + 1 < _letters.Count && LineBreaks.IsClosing(_letters[i + 1].Rune);
            _pens.Add(_pens[^1] + (isSqueezed ? advance / 2 : advance) + style.Spacing);
        }
        var height = Line.Height * style.LineHeight;
        var start = 0;
        for (var i = 0; i < _letters.Count; i++)
            if (_letters[i].Rune.Value == '\n') PlaceParagraph(i + 1);
        PlaceParagraph(_letters.Count);
        var width = 0f;
        foreach (var line in _widths)
            width = MathF.Max(width, line);
        Size = new(width, Line.Ascent + Line.Descent + (_widths.Count - 1) * height);

        void PlaceParagraph(int end)
        {
            if (GetWidth(start, end, style.Spacing) <= limit)
            {
                PlaceLine(end);
                return;
            }
            var first = start;
            var ends = FindLineEnds(start, end, style.Spacing, limit, balances);
            while (start < end) PlaceLine(ends[start - first]);
        }

        void PlaceLine(int end)
        {
            for (var i = start; i < end; i++)
                _letters[i] = _letters[i] with { X = _pens[i] - _pens[start], Y = Line.Ascent + _widths.Count * height, Line = _widths.Count };
            var last = end - 1;
            while (last > start && Rune.IsWhiteSpace(_letters[last].Rune)) last--;
            // The blank half of a stop would make a centred line look shifted. An opening mark at the start makes up for it.
            var hasBlankEnd = last > start && LineBreaks.IsStop(_letters[last].Rune) && !LineBreaks.IsOpening(_letters[start].Rune);
            _widths.Add(GetWidth(start, end, style.Spacing) - (hasBlankEnd ? (_pens[last + 1] - _pens[last] - style.Spacing) / 2 : 0));
            start = end;
        }
    }

    /// <summary>Returns the width of a line. Spaces can extend beyond its end.</summary>
    float GetWidth(int start, int end, float spacing)
    {
        while (end > start && Rune.IsWhiteSpace(_letters[end - 1].Rune)) end--;
        return end == start ? 0 : _pens[end] - spacing - _pens[start];
    }

    /// <summary>
    /// Finds the best way to break a paragraph into as few lines as possible. Returns for each letter where a line that starts
    /// with this letter should end.
    /// </summary>
    int[] FindLineEnds(int start, int end, float spacing, float limit, bool balances)
    {
        // A line costs more if a large part of it is empty, or if it ends without a pause, because this can split a Chinese word.
        // The last line also costs more if it is so short that it may only consist of one character.
        const double LineCost = 1000, NoPauseCost = 0.45, ShortEndCost = 0.5, Tolerance = 1e-6;
        var ends = new int[end - start];
        // The costs of all lines from a letter to the end. They are calculated backwards.
        var costs = new double[end - start + 1];
        for (var from = end - 1; from >= start; from--)
        {
            var best = double.MaxValue;
            for (var to = from + 1; to <= end; to++)
            {
                var width = GetWidth(from, to, spacing);
                if (width > limit && to > from + 1) break;
                var isLast = to == end;
                var isAllowed = isLast || LineBreaks.IsAllowed(_letters[to - 1].Rune, _letters[to].Rune);
                // A word is only split if it is longer than a line.
                var cost = isAllowed ? LineCost + costs[to - start] : double.MaxValue;
                if (!isLast && !LineBreaks.IsPause(_letters[to - 1].Rune)) cost += NoPauseCost;
                if (!isLast || balances) cost += Math.Pow(1 - width / limit, 2);
                if (isLast && from > start && width < limit / 5) cost += ShortEndCost;
                if (cost > best + Tolerance) continue;
                (best, ends[from - start]) = (cost, to);
            }
            costs[from - start] = best < double.MaxValue ? best : LineCost + costs[ends[from - start] - start];
        }
        return ends;
    }
}
