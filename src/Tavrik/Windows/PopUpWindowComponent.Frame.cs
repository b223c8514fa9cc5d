using static Stage.Widgets;

namespace Tavrik;

/// <summary>How the frame of a window looks.</summary>
public sealed record WindowLook
{
    /// <summary>On the ribbon over the upper edge; none has no ribbon.</summary>
    public string? Title { get; init; }

    /// <summary>A drawing of whom or what the window is about, behind the upper edge.</summary>
    public string? Picture { get; init; }

    /// <summary>The same, but anything larger: its foot stands on the edge, behind the ribbon.</summary>
    public SceneObject? Behind { get; init; }

    public float Width { get; init; } = 448;

    /// <summary>Between the parts of its content.</summary>
    public float Spacing { get; init; } = 18;

    /// <summary>Has a button on its corner that closes it.</summary>
    public bool Closes { get; init; }
}

partial class PopUpWindowComponent
{
    const float Padding = 24, PictureSize = 96;

    /// <summary>The text on the ribbon, for windows that change it.</summary>
    protected Label TitleText { get; private set; } = null!;

    /// <summary>The drawing behind the upper edge.</summary>
    protected Image AboutPicture { get; private set; } = null!;

    /// <summary>
    /// The paper that nearly all windows are made of: it is as high as what stands on it, one below the other. Over its upper edge lie
    /// the title or a picture, on its corner the button that closes it.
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
        if (look.Behind is { } behind)
        {
            paper.With(behind.Top(2 - behind.Height).Floating());
            WindowPopup -= new Vector2(0, behind.Height / 2);
        }
        if (look.Title != null)
        {
            TitleText = Label(look.Title, 32, width: 226, height: 44).Outlined(4);
            TitleText.Wraps = false;
            paper.With(Box(290, 52, Image(Skin.Title.Picture).Fill(), TitleText.Center(down: -2)).Top(-24).Floating());
        }
        paper.With(content);
        if (!look.Closes) return paper;
        var close = IconButton("Ui/ButtonClose", Close);
        EscapeButton = close;
        return paper.With(close.At(look.Width - 38, -18).Floating());
    }
}
