using static Stage.Widgets;

namespace Tavrik;

/// <summary>The options for the frame of a window.</summary>
public sealed record WindowLook
{
    /// <summary>The text on the ribbon at the upper edge. If it is null, there is no ribbon.</summary>
    public string? Title { get; init; }

    /// <summary>The key of a drawing at the upper edge, which shows what the window is about.</summary>
    public string? Picture { get; init; }

    /// <summary>A larger object that stands on the upper edge, behind the ribbon. The window moves down to make room for it.</summary>
    public SceneObject? TopObject { get; init; }

    public float Width { get; init; } = 448;

    /// <summary>The space between the parts of the content.</summary>
    public float Spacing { get; init; } = 18;

    /// <summary>Whether there is a close button in the corner. A press beside the window then closes it, too.</summary>
    public bool Closes { get; init; }
}

partial class PopUpWindowComponent
{
    const float Padding = 24, PictureSize = 96;

    /// <summary>The text on the ribbon, for windows that change it. It only exists if the window was created with a title.</summary>
    protected Label TitleText { get; private set; } = null!;

    /// <summary>The drawing at the upper edge. It only exists if the window was created with a picture.</summary>
    protected Image AboutPicture { get; private set; } = null!;

    /// <summary>
    /// Creates the frame that nearly all windows have: a sheet of paper with the content in a column. Its height
    /// depends on the content. The title and the picture are at the upper edge, the close button in the corner.
    /// </summary>
    protected SceneObject Window(WindowLook look, params ReadOnlySpan<INode?> content)
    {
        var paper = Column(look.Spacing);
        var flow = paper.Get<Flow>()!;
        var top = look.Title != null ? 44 : look.Picture != null ? PictureSize / 2 + 8 : Padding;
        flow.Padding = new(Padding, top, Padding, Padding + 6);
        flow.MinSize = new(look.Width, 0);
        paper.Add<Image>().Set(static image => image.CatchesPointer = true).Key = Skin.Paper.Picture;
        if (look.Picture != null)
        {
            AboutPicture = Image(look.Picture, PictureSize, PictureSize);
            paper.With(Image("Effects/Glow", 190, 190).Top(-95).Floating(), AboutPicture.Top(-PictureSize / 2).Floating());
        }
        if (look.TopObject is { } figure)
        {
            paper.With(figure.Top(2 - figure.Height).Floating());
            WindowPopup -= new Vector2(0, figure.Height / 2);
        }
        if (look.Title != null)
        {
            var ribbon = Make<TitleRibbon>();
            TitleText = ribbon.Title;
            TitleText.Text = look.Title;
            paper.With(ribbon.Top(-24).Floating());
        }
        paper.With(content);
        if (!look.Closes) return paper;
        AeraClickClose = true;
        var close = IconButton("Ui/ButtonClose", Close);
        EscapeButton = close;
        return paper.With(close.At(look.Width - 38, -18).Floating());
    }
}
