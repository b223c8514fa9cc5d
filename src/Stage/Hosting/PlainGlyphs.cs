using System.Text;

namespace Stage.Hosting;

/// <summary>Replaces letters by boxes with plausible widths, so that texts can be laid out and tested without a font.</summary>
public sealed class PlainGlyphs : IGlyphSource
{
    readonly Picture _box = new("Glyph", new(1, 1));

    public FontLine GetLine(float size) => new(size * 0.95f, size * 0.25f, size * 1.2f);

    public Glyph GetGlyph(Rune rune, float size, float outline)
    {
        var advance = size * WidthOf(rune);
        return Rune.IsWhiteSpace(rune)
            ? new(null, default, default, advance)
            : new(_box, new(-outline, size * 0.7f + outline), new(advance + outline * 2, size * 0.7f + outline * 2), advance);
    }

    static float WidthOf(Rune rune) => rune.Value switch
    {
        >= 0x2E80 => 1,
        ' ' or 'i' or 'j' or 'l' or '.' or ',' or ':' or ';' or '!' or '\'' or '|' => 0.3f,
        'm' or 'w' or 'M' or 'W' => 0.9f,
        _ => 0.6f,
    };
}
