namespace Stage;

/// <summary>
/// Makes the parts of a view, so that a layout reads as what it shows. Made for <c>using static Stage.Widgets</c>. All measures are
/// interface units.
/// </summary>
public static partial class Widgets
{
    public const float PageWidth = 500, PageHeight = 890;

    /// <summary>A whole page of the interface before the camera, drawn as one layer of the given number.</summary>
    public static SceneObject Page(string name, int order, params ReadOnlySpan<INode?> children)
    {
        var page = new SceneObject(name) { Scale = new(1 / Camera.UnitsPerCell), Size = new(PageWidth, PageHeight) };
        page.Add<Page>().Order = order;
        return page.With(children);
    }

    public static SceneObject Page(string name, params ReadOnlySpan<INode?> children) => Page(name, 0, children);

    /// <summary>A new object with a component that makes of it what it is: how every view is built.</summary>
    public static T Make<T>() where T : Component, new() => Part<T>(typeof(T).Name);

    /// <summary>A box without looks.</summary>
    public static SceneObject Box(float width, float height, params ReadOnlySpan<INode?> children) =>
        new SceneObject("Box") { Size = new(width, height) }.With(children);

    /// <summary>A picture in its own size, or stretched to another.</summary>
    public static Image Image(string? key = null, float width = 0, float height = 0)
    {
        var image = Part<Image>(key is null ? "Image" : key[(key.LastIndexOf('/') + 1)..]);
        image.Key = key;
        image.NaturalSize();
        if (width > 0)
            image.Object.Width = width;
        if (height > 0)
            image.Object.Height = height;
        return image;
    }

    /// <summary>A plain rectangle.</summary>
    public static Image Fill(Color color, float width = 0, float height = 0)
    {
        var image = Image(null, width, height);
        image.Color = color;
        return image;
    }

    /// <summary>
    /// A text. Its box follows it; with a width, lines are wrapped there; with a height too, the letters shrink until they fit.
    /// </summary>
    public static Label Label(string text = "", float size = 26, Color? color = null,
        float width = 0, float height = 0, Align align = Align.Center)
    {
        var label = Part<Label>("Label");
        label.Style = new(size, color);
        label.Object.Size = new(width, height);
        label.FitsBox = height <= 0;
        label.Wraps = width > 0;
        label.Shrinks = height > 0;
        label.Align = align;
        label.Text = text;
        return label;
    }

    /// <summary>A panel or a row: a frame of that skin with children in it. It catches the pointer.</summary>
    public static SceneObject Panel(float width, float height, Skin? skin = null, params ReadOnlySpan<INode?> children) =>
        new SceneObject("Panel").Framed(width, height, skin ?? Skin.Paper).With(children);

    /// <summary>Children beside each other.</summary>
    public static SceneObject Row(float spacing, params ReadOnlySpan<INode?> children) => Arranged("Row", 0, spacing, children);

    /// <summary>Children below each other.</summary>
    public static SceneObject Column(float spacing, params ReadOnlySpan<INode?> children) => Arranged("Column", 1, spacing, children);

    /// <summary>Children in lines of so many.</summary>
    public static SceneObject Grid(int columns, float spacing, params ReadOnlySpan<INode?> children) =>
        Arranged("Grid", columns, spacing, children);

    internal static SceneObject Framed(this SceneObject node, float width, float height, Skin? skin)
    {
        node.Size = new(width, height);
        if (skin is not null)
        {
            var image = node.Add<Image>();
            image.Key = skin.Picture;
            image.CatchesPointer = true;
        }
        return node;
    }

    static SceneObject Arranged(string name, int columns, float spacing, ReadOnlySpan<INode?> children)
    {
        var node = new SceneObject(name);
        var flow = node.Add<Flow>();
        flow.Columns = columns;
        flow.Spacing = new(spacing);
        return node.With(children);
    }

    internal static T Part<T>(string name) where T : Component, new() => new SceneObject(name).Add<T>();
}
