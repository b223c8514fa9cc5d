using System.Text;
using SkiaSharp;
using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>
/// The font of the game. It combines a rounded font for Latin letters with another for all Chinese characters, and
/// makes both equally bold.
/// </summary>
/// <param name="centersMarks">Whether Chinese punctuation marks stand in the middle of their squares, as in Taiwan.</param>
sealed class Font(Func<bool> centersMarks) : IGlyphSource
{
    // The space around a letter in its picture, so that no edge is cut off.
    const float Margin = 1;

    // The length of a letter's contours, as a multiple of the font size, up to which it gets the full boldness.
    const float LongestFullyBold = 9;

    const string Stops = "，。、；：！？", ClosingMarks = "」』）》";

    // How far the middle of a Chinese character is above the line, as a fraction of the font size.
    const float MiddleHeight = .37f;

    readonly Face _latin = new("URWGothic-Demi.otf", boldness: .025f);
    readonly Face _chinese = new("DroidSansFallbackFull.ttf", boldness: .045f);
    readonly Dictionary<(Rune, float, float, bool), Glyph> _glyphs = [];

    public FontLine GetLine(float size) => new(size * .95f, size * .25f, size * 1.2f);

    public Glyph GetGlyph(Rune rune, float size, float outline)
    {
        var isCentered = rune.IsBmp && (Stops + ClosingMarks).Contains((char)rune.Value) && centersMarks();
        if (!_glyphs.TryGetValue((rune, size, outline, isCentered), out var glyph))
            _glyphs[(rune, size, outline, isCentered)] = glyph = Make(rune, size, outline, isCentered);
        return glyph;
    }

    Glyph Make(Rune rune, float size, float outline, bool isCentered)
    {
        var face = _latin.Has(rune) || !_chinese.Has(rune) ? _latin : _chinese;
        var (path, advance) = face.Draw(rune, size);
        if (path == null || path.IsEmpty) return new(null, default, default, advance);
        if (isCentered) path.Transform(GetShiftInTaiwan(rune, path.TightBounds, size));
        else if (face == _chinese) path.Transform(SKMatrix.CreateTranslation(GetShift(rune, path.TightBounds, size), 0));

        var letter = new Letter(path, outline * 2 + face.GetBoldness(path, size) * size);
        var box = path.TightBounds;
        var grown = letter.Stroke / 2 + Margin;
        box.Inflate(grown, grown);
        letter.Origin = new(-box.Left, -box.Top);
        var picture = new Picture($"Letter {rune}", new(box.Width, box.Height)) { HostData = new Painting(letter) };
        return new(picture, new(box.Left, -box.Top), picture.Size, advance);
    }

    /// <summary>
    /// Returns how far to move a Chinese punctuation mark. The font centres these marks, as if there were spaces around them.
    /// Instead, a mark belongs next to the text that it ends, and a bracket next to the text that it encloses.
    /// </summary>
    static float GetShift(Rune rune, SKRect bounds, float size) => rune.IsBmp ? (char)rune.Value switch
    {
        '，' or '？' => size * .1f - bounds.Left,
        '！' or '：' or '；' => size * .2f - bounds.Left,
        '「' or '『' or '（' or '《' => size * .94f - bounds.Right,
        '」' or '』' or '）' or '》' => size * .06f - bounds.Left,
        _ => 0,
    } : 0;

    /// <summary>
    /// Returns how to move a mark into the middle of its square. A closing bracket leaves room for a mark before it.
    /// </summary>
    static SKMatrix GetShiftInTaiwan(Rune rune, SKRect bounds, float size) => ClosingMarks.Contains((char)rune.Value)
        ? SKMatrix.CreateTranslation(size * .24f - bounds.Left, 0)
        : SKMatrix.CreateTranslation(size / 2 - bounds.MidX, -MiddleHeight * size - bounds.MidY);

    sealed class Face(string file, float boldness)
    {
        readonly SKFont _font = new(Load(file)) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };

        /// <summary>
        /// Returns how much bolder a letter becomes, as a fraction of the font size. This is less for Chinese characters with
        /// many strokes, because otherwise the gaps between the strokes would disappear.
        /// </summary>
        public float GetBoldness(SKPath path, float size)
        {
            using var contours = new SKPathMeasure(path);
            var length = 0f;
            do length += contours.Length;
            while (contours.NextContour());
            return boldness * MathF.Min(1, MathF.Pow(LongestFullyBold * size / length, 2));
        }

        public bool Has(Rune rune) => _font.GetGlyph(rune.Value) != 0;

        public (SKPath? Path, float Advance) Draw(Rune rune, float size)
        {
            _font.Size = size;
            var glyph = _font.GetGlyph(rune.Value);
            return (_font.GetGlyphPath(glyph), _font.GetGlyphWidths([glyph])[0]);
        }

        static SKTypeface Load(string file)
        {
            foreach (var folder in new[] { AppContext.BaseDirectory, "/usr/share/fonts" })
            {
                var found = Directory.EnumerateFiles(folder, file, SearchOption.AllDirectories).FirstOrDefault();
                if (found != null && SKTypeface.FromFile(found) is { } typeface) return typeface;
            }
            Log.Warning($"The font {file} is missing; letters will look plain.");
            return SKTypeface.Default;
        }
    }

    sealed class Letter(SKPath path, float stroke) : Figure
    {
        public float Stroke => stroke;
        public SKPoint Origin { get; set; }

        public override void Paint(SKCanvas canvas)
        {
            using var paint = new SKPaint
            {
                Color = SKColors.White,
                IsAntialias = true,
                Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
                StrokeWidth = stroke,
                StrokeJoin = SKStrokeJoin.Round,
            };
            canvas.Translate(Origin);
            canvas.DrawPath(path, paint);
        }
    }
}
