using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Stage.Desktop;

/// <summary>Paints pictures when they are first shown, sharp for the size they are shown in.</summary>
sealed class Rasteriser(GraphicsDevice device) : IDisposable
{
    // Between half and 1.2 times the painted size filtering looks good; beyond, the next level is painted.
    const float LargestStretch = 1.2f;
    const int LowestLevel = -3, HighestLevel = 3;

    // More textures than this hold mostly what isn't shown any more.
    const int MostPages = 3;

    static readonly SKPaint Greyed = new()
    {
        ColorFilter = SKColorFilter.CreateColorMatrix(
        [
            .30f, .59f, .11f, 0, 0,
            .30f, .59f, .11f, 0, 0,
            .30f, .59f, .11f, 0, 0,
            0, 0, 0, 1, 0,
        ]),
    };

    Atlas atlas = new(device, 2048);
    Region white;
    int edition;
    float scale;

    public Texture2D this[int page] => atlas[page];

    /// <summary>A spot without picture, for plain colour.</summary>
    public Region White => white;

    /// <summary>Before a frame: how many pixels an interface unit has in this window.</summary>
    public void Prepare(float pixelsPerUnit)
    {
        if (edition > 0 && pixelsPerUnit == scale && atlas.PageCount <= MostPages) return;

        scale = pixelsPerUnit;
        edition++;
        atlas.Dispose();
        atlas = new Atlas(device, scale > 1.6f ? 4096 : 2048);
        white = atlas.Add(4, 4, canvas => canvas.Clear(SKColors.White));
        white = new Region(white.Page, (white.From + white.To) / 2, (white.From + white.To) / 2);
    }

    /// <summary>Where the picture lies in the atlas, painted for about that many pixels per interface unit.</summary>
    public Region Find(Picture picture, float pixelsPerUnit, bool grey)
    {
        var painting = picture.HostData as Painting ?? Hang(picture);
        var level = Math.Clamp((int)MathF.Ceiling(MathF.Log2(pixelsPerUnit / scale / LargestStretch)), LowestLevel, HighestLevel);
        var regions = painting.RegionsOf(edition);
        if (!regions.TryGetValue((level, grey), out var region))
            regions[(level, grey)] = region = Paint(picture, painting.Figure, level, grey);
        return region;
    }

    public void Dispose() => atlas.Dispose();

    static Painting Hang(Picture picture)
    {
        var painting = new Painting(picture.File is { } file ? new Drawing(file) : new Placeholder(picture.Size));
        picture.HostData = painting;
        return painting;
    }

    Region Paint(Picture picture, Figure figure, int level, bool grey)
    {
        var wanted = picture.Size * scale * MathF.Pow(2, level);
        var width = Math.Clamp((int)MathF.Round(wanted.X), 1, atlas.Largest);
        var height = Math.Clamp((int)MathF.Round(wanted.Y), 1, atlas.Largest);
        return atlas.Add(width, height, canvas =>
        {
            if (grey) canvas.SaveLayer(Greyed);
            canvas.Scale(width / picture.Size.X, height / picture.Size.Y);
            figure.Paint(canvas);
            if (grey) canvas.Restore();
        });
    }
}
