/*
 * Names the shared colours, which skins use for text and TextCursor for its marks; Rgb makes them
 * all opaque, so code that needs transparency makes a copy with another A, as the selection does
 * with Lantern.
 */
namespace Stage;

/// <summary>The colours of the night market.</summary>
public static class Palette
{
    public static readonly Color Night = Color.Rgb(0x2A1B3D);
    public static readonly Color Wood = Color.Rgb(0x8A4B2D);
    public static readonly Color Paper = Color.Rgb(0xFFF3DC);
    public static readonly Color PaperEdge = Color.Rgb(0xE3C896);
    public static readonly Color Lantern = Color.Rgb(0xFF9F2E);
    public static readonly Color LanternEdge = Color.Rgb(0xC96A10);
    public static readonly Color Chilli = Color.Rgb(0xE5432D);
    public static readonly Color Leaf = Color.Rgb(0x4DAA57);
    public static readonly Color Sky = Color.Rgb(0x3F9BD8);
    public static readonly Color Ink = Color.Rgb(0x4A2A1A);
}
