using System.Text;

namespace Stage.Hosting;

/// <summary>
/// Provides the pictures of letters. All sizes and positions are in interface units, and the host draws the letters in
/// the resolution of the window. Line breaks, alignment and colours are up to the stage.
/// </summary>
public interface IGlyphSource
{
    /// <summary>Returns the measures of a line with this font size.</summary>
    FontLine GetLine(float size);

    /// <summary>
    /// Returns a white glyph that is enlarged by <paramref name="outline"/> on every side. To draw an outline, the
    /// stage puts the enlarged glyph behind the normal one (outline 0).
    /// </summary>
    Glyph GetGlyph(Rune rune, float size, float outline);
}

/// <summary>The measures of a line: its height above and below the baseline, and the distance between two baselines.</summary>
public readonly record struct FontLine(float Ascent, float Descent, float Height);

/// <summary>
/// A letter. <paramref name="Offset"/> leads from the pen on the baseline to the upper left corner of the picture, with
/// y growing upwards. <paramref name="Size"/> is the size of the picture. Neither has a meaning without a picture, as
/// for a space. The advance doesn't depend on the outline.
/// </summary>
public readonly record struct Glyph(Picture? Picture, Vector2 Offset, Vector2 Size, float Advance);
