using Stage.Hosting;

namespace Stage;

/// <summary>A drawing on the board, in its natural size: 100 units of the SVG file are as long as a cell.</summary>
public sealed class Sprite : BoardGraphic
{
    public Sprite() { }

    public Sprite(string key, int order = 0)
    {
        Key = key;
        Order = order;
    }

    /// <summary>The drawing, or null to show nothing.</summary>
    public Picture? Picture { get; set; }

    /// <summary>The key of the drawing. An unknown key shows the placeholder.</summary>
    public string? Key
    {
        get => Picture?.Key;
        set => Picture = string.IsNullOrEmpty(value) ? null : Theatre.Current.Pictures.Get(value);
    }

    public override Rect Bounds
    {
        get
        {
            var size = (Picture?.Size ?? default) / Camera.UnitsPerCell;
            return new(-size.X / 2, -size.Y / 2, size.X, size.Y);
        }
    }

    protected internal override void Paint(Painter painter)
    {
        if (Picture != null) painter.Draw(Picture, Bounds, Color.White);
    }
}
