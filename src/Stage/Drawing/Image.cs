using Stage.Hosting;

namespace Stage;

/// <summary>The side from which an image fills up. <see cref="Round"/> fills it clockwise, starting at the top.</summary>
public enum FillFrom { Left, Right, Bottom, Top, Round }

/// <summary>
/// A picture of the interface, fitted into its object's box. A picture with borders becomes a frame. Without a picture,
/// the image is a plain rectangle.
/// </summary>
public sealed class Image : Graphic
{
    public Picture? Picture { get; set; }

    /// <summary>The key of the drawing. An unknown key shows the placeholder.</summary>
    public string? Key
    {
        get => Picture?.Key;
        set => Picture = string.IsNullOrEmpty(value) ? null : Theatre.Current.Pictures.Get(value);
    }

    /// <summary>The visible part of the image, from 0 (nothing) to 1 (everything).</summary>
    public float Amount { get; set; } = 1;

    public FillFrom FillFrom { get; set; }

    /// <summary>Whether a picture without borders keeps its proportions. Otherwise, it is stretched to the size of the box.</summary>
    public bool KeepsShape { get; set; } = true;

    /// <summary>Sets the object's size to that of the picture.</summary>
    public Image NaturalSize()
    {
        if (Picture != null) Object.Size = Picture.Size;
        return this;
    }

    protected internal override void Paint(Painter painter)
    {
        var area = Object.Box;
        if (KeepsShape && Picture is { Borders.IsEmpty: true } shape)
        {
            var size = shape.Size * MathF.Min(area.Width / shape.Size.X, area.Height / shape.Size.Y);
            area = new(area.Center.X - size.X / 2, area.Center.Y - size.Y / 2, size.X, size.Y);
        }
        if (Amount < 1)
        {
            if (Amount <= 0) return;
            if (FillFrom == FillFrom.Round)
            {
                painter.DrawRound(Picture, area, Amount);
                return;
            }
            painter.LimitTo(FillFrom switch
            {
                FillFrom.Right => new(area.Right - area.Width * Amount, area.Y, area.Width * Amount, area.Height),
                FillFrom.Bottom => area with { Height = area.Height * Amount },
                FillFrom.Top => new(area.X, area.Top - area.Height * Amount, area.Width, area.Height * Amount),
                _ => area with { Width = area.Width * Amount },
            });
        }
        if (Picture != null) painter.DrawFrame(Picture, area);
        else painter.Fill(area, Color.White);
    }
}
