using System.Text;

namespace Stage.Hosting;

/// <summary>
/// Gives the pictures of letters. Sizes and places are in interface units; the host rasterises them for the window's real size.
/// Line breaking, alignment and colours are the stage's work.
/// </summary>
public interface IGlyphSource
{
    /// <summary>How a line of that size stands.</summary>
    FontLine GetLine(float size);

    /// <summary>
    /// A white glyph, grown by <paramref name="outline"/> on every side. The stage draws the grown one in the outline's colour
    /// below the plain one (outline 0).
    /// </summary>
    Glyph GetGlyph(Rune rune, float size, float outline);
}

/// <summary>How far a line reaches above and below the baseline, and from one baseline to the next.</summary>
public readonly record struct FontLine(float Ascent, float Descent, float Height);

/// <summary>
/// One letter. <paramref name="Offset"/> leads from the pen on the baseline to the picture's upper left corner (y up),
/// <paramref name="Size"/> is the picture's size; both are without meaning when there is no picture, as for a space.
/// The advance doesn't depend on the outline.
/// </summary>
public readonly record struct Glyph(Picture? Picture, Vector2 Offset, Vector2 Size, float Advance);
