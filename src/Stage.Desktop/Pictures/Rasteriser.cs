using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Stage.Desktop;

/// <summary>Paints pictures when they are first shown, in the size that they have on the screen.</summary>
sealed class Rasteriser(GraphicsDevice device) : IDisposable
{
    // Filtering looks good while a picture is shown at 0.6 to 1.2 times the size in which it was painted. For other
    // sizes, it is painted again.
    const float LargestStretch = 1.2f;
    const int LowestLevel = -3, HighestLevel = 3;

    // Only rays and other lights are enlarged to more than the whole page. They are painted smaller, because they need no
    // sharp edges, and would otherwise take half a texture.
    const float PageArea = Camera.Width * Camera.Height * Camera.UnitsPerCell * Camera.UnitsPerCell;

    // While the user resizes the window, pictures are only stretched. They are painted again when the size hasn't
    // changed for this number of frames.
    const int FramesToSettle = 12;

    // If the atlas has grown by more than this number of textures, most of them contain pictures that are no longer
    // shown. The atlas is then cleared.
    const int SparePages = 2;

    /// <summary>The colour of white in grey pictures. It is the plum of the night, so that they look asleep instead of dirty.</summary>
    public static readonly Color GreyWhite = Color.Rgb(0xD9BCEB);

    static readonly SKPaint _greyed = new()
    {
        ColorFilter = SKColorFilter.CreateColorMatrix(
        [
            .30f * GreyWhite.R, .59f * GreyWhite.R, .11f * GreyWhite.R, 0, 0,
            .30f * GreyWhite.G, .59f * GreyWhite.G, .11f * GreyWhite.G, 0, 0,
            .30f * GreyWhite.B, .59f * GreyWhite.B, .11f * GreyWhite.B, 0, 0,
            0, 0, 0, 1, 0,
        ]),
    };

    Atlas _atlas = new(device, 2048);
    Region _white;
    int _edition;
    float _scale, _wantedScale;
    int _framesSinceResize, _framesSinceStart, _maxPages;

    public Texture2D this[int page] => _atlas[page];

    /// <summary>A white spot for plain colours.</summary>
    public Region White => _white;

    /// <summary>
    /// Prepares the atlas for a frame. If the window's size has changed or the atlas has grown too large, clears it.
    /// </summary>
    public void Prepare(float pixelsPerUnit)
    {
        _framesSinceResize = pixelsPerUnit == _wantedScale ? _framesSinceResize + 1 : 0;
        _wantedScale = pixelsPerUnit;
        var fits = _edition > 0 && (_scale == _wantedScale || _framesSinceResize < FramesToSettle);
        if (++_framesSinceStart == 1) _maxPages = _atlas.PageCount + SparePages;
        if (fits && _atlas.PageCount <= _maxPages) return;

        _scale = _wantedScale;
        _framesSinceStart = 0;
        _edition++;
        var pageSize = _scale > 1.6f ? 4096 : 2048;
        if (_atlas.PageSize == pageSize) _atlas.Clear();
        else
        {
            _atlas.Dispose();
            _atlas = new Atlas(device, pageSize);
        }
        _white = _atlas.Add(new(4, 4, canvas => canvas.Clear(SKColors.White)));
        _white = new Region(_white.Page, (_white.From + _white.To) / 2, (_white.From + _white.To) / 2);
    }

    /// <summary>Returns the place of a picture in the atlas. If it hasn't been painted in about this size yet, paints it first.</summary>
    public Region Find(Picture picture, float pixelsPerUnit, bool grey) => GetRegion(picture, pixelsPerUnit, grey, isAhead: false).Value;

    /// <summary>Paints a picture in the background, so that the frame in which it is first shown isn't delayed.</summary>
    public void PaintAhead(Picture picture, float pixelsPerUnit) => GetRegion(picture, pixelsPerUnit, grey: false, isAhead: true);

    public void Dispose() => _atlas.Dispose();

    Lazy<Region> GetRegion(Picture picture, float pixelsPerUnit, bool grey, bool isAhead)
    {
        var painting = picture.HostData as Painting ?? CreatePainting(picture);
        var level = Math.Clamp((int)MathF.Ceiling(MathF.Log2(pixelsPerUnit / _scale / LargestStretch)), LowestLevel, HighestLevel);
        while (level > 0 && picture.Size.X * picture.Size.Y * (1 << 2 * level) > PageArea) level--;
        var regions = painting.RegionsOf(_edition);
        if (regions.TryGetValue((level, grey), out var region)) return region;

        var bitmap = Paint(picture, painting.Figure, level, grey);
        if (isAhead) _ = Task.Run(() => bitmap.Value);
        return regions[(level, grey)] = new(() => _atlas.Add(bitmap.Value));
    }

    static Painting CreatePainting(Picture picture)
    {
        var painting = new Painting(picture.File is { } file ? new Drawing(file, picture.Size) : new Placeholder(picture.Size));
        picture.HostData = painting;
        return painting;
    }

    /// <summary>Returns a bitmap that is painted when it is first requested, on any thread.</summary>
    Lazy<Bitmap> Paint(Picture picture, Figure figure, int level, bool grey)
    {
        var wanted = picture.Size * _scale * MathF.Pow(2, level);
        var width = Math.Clamp((int)MathF.Round(wanted.X), 1, _atlas.Largest);
        var height = Math.Clamp((int)MathF.Round(wanted.Y), 1, _atlas.Largest);
        return new(() => new(width, height, canvas =>
        {
            if (grey) canvas.SaveLayer(_greyed);
            canvas.Scale(width / picture.Size.X, height / picture.Size.Y);
            figure.Paint(canvas);
            if (grey) canvas.Restore();
        }));
    }
}
