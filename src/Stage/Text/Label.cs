using Stage.Hosting;

namespace Stage;

/// <summary>A text. By default, its box has the size of the text.</summary>
public sealed class Label : Graphic, IArranged
{
    TextLayout _layout = new();
    Vector2 _room = new(-1);
    bool _isCurrent;
    bool _isQueued;

    public Label() => Color = Palette.Ink;

    public string Text
    {
        get;
        set
        {
            value ??= "";
            if (field == value) return;
            field = value;
            Changed();
        }
    } = "";

    /// <summary>The size, outline and shadow of the text. If the style has a colour, the label takes it over.</summary>
    public TextStyle Style
    {
        get;
        set
        {
            field = value;
            Color = value.Color ?? Color;
            Changed();
        }
    } = new();

    public float FontSize
    {
        get => Style.Size;
        set
        {
            if (value != Style.Size) Style = Style with { Size = value };
        }
    }

    /// <summary>The horizontal alignment. If wrapped lines are centred, they also become about equally long.</summary>
    public Align Align { get; set { field = value; Changed(); } } = Align.Center;

    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    /// <summary>Whether lines are wrapped at the width of the box.</summary>
    public bool Wraps { get; set { field = value; Changed(); } }

    /// <summary>
    /// Whether the letters become smaller until the text fits into the box. This has no effect while
    /// <see cref="FitsBox"/> is set.
    /// </summary>
    public bool Shrinks { get; set { field = value; Changed(); } }

    /// <summary>Whether colour marks are applied. Switch this off for texts by other players.</summary>
    public bool Marks { get; set { field = value; Changed(); } } = true;

    /// <summary>Whether the box adapts to the size of the text. If lines are wrapped, only the height of the box changes.</summary>
    public bool FitsBox { get; set { field = value; Changed(); } } = true;

    /// <summary>Makes the letters light with a dark outline, so that they can be read on pictures.</summary>
    public Label Outlined(float width = 3)
    {
        Style = Style with { Color = Palette.Paper, Outline = width, Spacing = 1 };
        return this;
    }

    /// <summary>The size of the text itself.</summary>
    public Vector2 TextSize => Layout.Size;

    // Outlines, shadows and marked letters have their own colours, so the label's colour only contributes its alpha.
    internal override Color Tint => Material.Fade(Color.A);

    internal TextLayout Layout
    {
        get
        {
            if (!_isCurrent || !FitsBox && (Wraps || Shrinks) && _room != Object.Size || FitsBox && Wraps && _room.X != Object.Width)
            {
                _room = Object.Size;
                _isCurrent = true;
                _layout.Update(Text, Marks, Style, Theatre.Services.Glyphs, _room, Wraps, Shrinks && !FitsBox, Align == Align.Center);
            }
            return _layout;
        }
    }

    /// <summary>Returns the left end of a line and the top of the whole text, in the object's own coordinates.</summary>
    internal Vector2 GetLineStart(int line)
    {
        var box = Object.Box;
        var text = Layout;
        var spare = box.Width - text.WidthOf(line);
        var spareHeight = box.Height - text.Size.Y;
        return new(
            box.Left + (Align switch { Align.Left => 0, Align.Right => spare, _ => spare / 2 }),
            box.Top - (VerticalAlign switch { VerticalAlign.Top => 0, VerticalAlign.Bottom => spareHeight, _ => spareHeight / 2 }));
    }

    void IArranged.Arrange()
    {
        _isQueued = false;
        if (IsDestroyed || !FitsBox) return;
        var size = Layout.Size;
        Object.Size = Wraps ? new(Object.Width, size.Y) : size;
    }

    protected override void OnCreate() => Changed();

    protected internal override void Paint(Painter painter)
    {
        var text = Layout;
        if (text.Letters.IsEmpty) return;
        var style = Style;
        if (style.Shadow != default) PaintLetters(painter, text, style.Outline, style.Shadow, style.ShadowColor);
        if (style.Outline > 0) PaintLetters(painter, text, style.Outline, default, Palette.Ink);
        PaintLetters(painter, text, 0, default, null);
    }

    private protected override void Reset()
    {
        base.Reset();
        _layout = new();
        _isCurrent = _isQueued = false;
    }

    // All outlines are drawn before the letters, so that no outline covers the letter beside it.
    void PaintLetters(Painter painter, TextLayout text, float outline, Vector2 offset, Color? only)
    {
        var glyphs = Theatre.Services.Glyphs;
        var color = Color with { A = 1 };
        var line = -1;
        var start = Vector2.Zero;
        foreach (var letter in text.Letters)
        {
            if (letter.Line != line) start = GetLineStart(line = letter.Line) + offset;
            if (letter.Rune.Value <= ' ') continue;
            var glyph = glyphs.GetGlyph(letter.Rune, text.FontSize, outline);
            if (glyph.Picture == null) continue;
            var corner = start + new Vector2(letter.X, -letter.Y) + glyph.Offset;
            painter.Draw(glyph.Picture, new(corner.X, corner.Y - glyph.Size.Y, glyph.Size.X, glyph.Size.Y), only ?? letter.Color ?? color);
        }
    }

    void Changed()
    {
        _isCurrent = false;
        if (_isQueued || !FitsBox || !HasOwner) return;
        _isQueued = true;
        Theatre.QueueArrange(this);
    }
}
