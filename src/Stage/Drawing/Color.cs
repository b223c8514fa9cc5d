/*
 * Stores a colour as four floats, and creates it from hexadecimal numbers or text. TryParse splits
 * off the alpha and leaves the rest to Rgb. The arithmetic limits nothing, so parts outside 0 to 1
 * stay as they are.
 */
using System.Globalization;

namespace Stage;

/// <summary>A colour with alpha, each part from 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    /// <summary>
    /// White without alpha, so that blending it with White changes just the alpha.
    /// </summary>
    public static readonly Color Transparent = new(1, 1, 1, 0);

    /// <summary>Reads 0xRRGGBB.</summary>
    public static Color Rgb(int rgb) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.Length is not (7 or 9) || text[0] != '#'
            || !uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
            return false;
        var alpha = text.Length == 9 ? value & 255 : 255;
        // "#FF000080" gives alpha 128 / 255, and the shift by 8 bits leaves 0xFF0000 for Rgb.
        color = Rgb((int)(text.Length == 9 ? value >> 8 : value)) with { A = alpha / 255f };
        return true;
    }

    public Color Fade(float alpha) => this with { A = A * alpha };

    internal Vector4 ToVector() => new(R, G, B, A);

    internal static Color From(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>
    /// A t outside 0 to 1 goes beyond the two colours.
    /// </summary>
    public static Color Lerp(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);
}
