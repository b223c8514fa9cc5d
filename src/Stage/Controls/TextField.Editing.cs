/*
 * Handles the caret, the selection and the keys of a text field. OnUpdate passes each key stroke
 * to Take, which inserts text, runs a command or moves the caret, and then KeepCaretInSight
 * scrolls the label. Insert and Erase change _runes, join caret and anchor, and call TextChanged
 * last, so that the label and the handlers get the finished state. Positions are indexes into
 * _runes, from 0 to its count, and not indexes into a string.
 */
namespace Stage;

partial class TextField
{
    int _caret;
    /// <summary>
    /// The end of the selection that stays in place while the caret moves. Nothing is selected when
    /// both are equal.
    /// </summary>
    int _anchor;
    int _blink;

    internal int Caret => _caret;
    internal (int From, int To) Selection => (Math.Min(_caret, _anchor), Math.Max(_caret, _anchor));
    /// <summary>
    /// _blink grows by one per update, so the caret shows for updates 0 to 29 and hides for 30 to
    /// 59.
    /// </summary>
    internal bool ShowsCaret => IsSelected && !IsReadOnly && _blink / 30 % 2 == 0;

    protected override void OnPress() => _caret = _anchor = GetIndexAt(Theatre.Pointer.World);

    protected override void OnDrag(Vector2 way) => _caret = GetIndexAt(Theatre.Pointer.World);

    void Take(in KeyStroke stroke)
    {
        _blink = 0;
        if (stroke.Text is { } text) Insert(text);
        else if (stroke.Control) Command(stroke.Key);
        else
            switch (stroke.Key)
            {
                case Key.Backspace: Erase(-1); break;
                case Key.Delete: Erase(1); break;
                case Key.Left: Go(Math.Max(0, _caret - 1), stroke.Shift); break;
                case Key.Right: Go(Math.Min(_runes.Count, _caret + 1), stroke.Shift); break;
                case Key.Up: GoByLines(-1, stroke.Shift); break;
                case Key.Down: GoByLines(1, stroke.Shift); break;
                case Key.Home: Go(LineStart(_caret), stroke.Shift); break;
                case Key.End: Go(LineEnd(_caret), stroke.Shift); break;
                case Key.Enter when IsMultiline: Insert("\n"); break;
                case Key.Enter: Submit(); break;
                case Key.Escape: Theatre.Pointer.Selected = null; break;
            }
    }

    void Command(Key key)
    {
        var platform = Theatre.Services.Platform;
        var (from, to) = Selection;
        switch (key)
        {
            case Key.A:
                (_anchor, _caret) = (0, _runes.Count);
                break;
            case Key.C or Key.X when from < to && !IsMasked:
                platform.Clipboard = string.Concat(_runes.GetRange(from, to - from));
                // The selection isn't empty here, so the direction doesn't matter. In a read-only
                // field Erase does nothing, and the text is just copied.
                if (key == Key.X) Erase(0);
                break;
            case Key.V:
                Insert(platform.Clipboard);
                break;
        }
    }

    void Insert(string text)
    {
        if (IsReadOnly || text.Length == 0) return;
        var (from, to) = Selection;
        // The selection goes first, because Accepted measures the free bytes from _runes when it
        // is called.
        _runes.RemoveRange(from, to - from);
        // The list is needed because Accepted is lazy and uses up its room while it runs; a second
        // pass would find less.
        var added = Accepted(text).ToList();
        _runes.InsertRange(from, added);
        _caret = _anchor = from + added.Count;
        if (added.Count > 0 || to > from) TextChanged();
        // Refused control characters don't count as overflow. With room for 4 bytes, two Chinese
        // characters of 3 bytes give one added out of two, which raises the event.
        if (added.Count < text.EnumerateRunes().Count(IsAccepted)) Raise(Overflowed);
    }

    /// <summary>Deletes the selection. If nothing is selected, deletes the letter before the caret (-1) or after it (1).</summary>
    void Erase(int way)
    {
        if (IsReadOnly) return;
        // Moving just the caret selects one letter: from 3, Backspace gives the range 2 to 3. At
        // the ends the range stays empty, and nothing is raised.
        if (_caret == _anchor) _caret = Math.Clamp(_caret + way, 0, _runes.Count);
        var (from, to) = Selection;
        if (from == to) return;
        _runes.RemoveRange(from, to - from);
        _caret = _anchor = from;
        TextChanged();
    }

    void Go(int index, bool selects)
    {
        _caret = index;
        if (!selects) _anchor = index;
    }

    void GoByLines(int lines, bool selects)
    {
        var (x, y) = GetPen(_caret);
        Go(GetIndexNear(x, y + lines * _label.Layout.Line.Height), selects);
    }

    int LineStart(int index)
    {
        var y = GetPen(index).Y;
        // Pens of one line share the same y, so wrapped lines end here as well as those with a
        // line break.
        while (index > 0 && GetPen(index - 1).Y == y)
            index--;
        return index;
    }

    int LineEnd(int index)
    {
        var y = GetPen(index).Y;
        while (index < _runes.Count && GetPen(index + 1).Y == y)
            index++;
        return index;
    }

    void Submit() => Raise(Submitted, Text);

    internal (float X, float Y) GetPen(int index) => _label.Layout.GetPen(index, _label.Style, Theatre.Services.Glyphs);

    int GetIndexAt(Vector2 world)
    {
        var place = _label.Object.ToLocal(world);
        // Pens lie on the baseline. Half the ascent is added so that a click on the middle of a
        // letter matches its own line.
        return GetIndexNear(place.X, -place.Y + _label.Layout.Line.Ascent * 0.5f);
    }

    int GetIndexNear(float x, float y)
    {
        var best = 0;
        var least = float.PositiveInfinity;
        // Includes the place after the last letter, so an empty field gives 0.
        for (var i = 0; i <= _runes.Count; i++)
        {
            var pen = GetPen(i);
            // The factor makes the nearest line more important than the nearest letter.
            var distance = MathF.Abs(pen.Y - y) * 1000 + MathF.Abs(pen.X - x);
            if (distance < least) (best, least) = (i, distance);
        }
        return best;
    }

    void KeepCaretInSight()
    {
        var box = _opening.Box;
        var (x, y) = GetPen(_caret);
        var line = _label.Layout.Line;
        var place = _label.Object.Position;
        if (IsMultiline)
        {
            var scrolled = place.Y - box.Top;
            // Scrolls no farther than needed. With a height of 100, a descent of 6 and the caret
            // at y 150, 0 becomes 56.
            scrolled = MathF.Max(0, MathF.Max(MathF.Min(scrolled, y - line.Ascent), y + line.Descent - box.Height));
            _label.Object.Position = new(box.Left, box.Top + scrolled, 0);
        }
        else
        {
            var scrolled = box.Left - place.X;
            // The 4 units leave room for the caret, which is 2.5 wide.
            scrolled = MathF.Max(0, MathF.Max(MathF.Min(scrolled, x), x + 4 - box.Width));
            _label.Object.Position = new(box.Left - scrolled, box.Center.Y + (line.Ascent + line.Descent) / 2, 0);
        }
        _hint.Object.Position = new(box.Left, _label.Object.Y, 0);
    }
}
