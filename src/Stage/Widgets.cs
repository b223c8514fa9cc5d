namespace Stage;

/// <summary>
/// Creates the parts of a view. Import the methods with <c>using static Stage.Widgets</c>, so that layouts are easy to
/// read. All sizes are in interface units.
/// </summary>
public static partial class Widgets
{
    public const float PageWidth = 500, PageHeight = 890;

    /// <summary>Creates a page of the interface that covers the view. It is drawn as a single layer with the given order.</summary>
    public static SceneObject Page(string name, int order, params ReadOnlySpan<INode?> children)
    {
        var page = new SceneObject(name) { Scale = new(1 / Camera.UnitsPerCell), Size = new(PageWidth, PageHeight) };
        page.Add<Page>().Order = order;
        return page.With(children);
    }

    public static SceneObject Page(string name, params ReadOnlySpan<INode?> children) => Page(name, 0, children);

    /// <summary>Creates an object with a component. All views are created in this way.</summary>
    public static T Make<T>() where T : Component, new() => Part<T>(typeof(T).Name);

    /// <summary>Creates an invisible box.</summary>
    public static SceneObject Box(float width, float height, params ReadOnlySpan<INode?> children) =>
        new SceneObject("Box") { Size = new(width, height) }.With(children);

    /// <summary>Creates an image in the size of its drawing, or in the given size.</summary>
    public static Image Image(string? key = null, float width = 0, float height = 0)
    {
        var image = Part<Image>(key == null ? "Image" : key[(key.LastIndexOf('/') + 1)..]);
        image.Key = key;
        image.NaturalSize();
        if (width > 0) image.Object.Width = width;
        if (height > 0) image.Object.Height = height;
        return image;
    }

    /// <summary>Creates a plain rectangle.</summary>
    public static Image Fill(Color color, float width = 0, float height = 0)
    {
        var image = Image(null, width, height);
        image.Color = color;
        return image;
    }

    /// <summary>
    /// Creates a text. By default, its box adapts to the text. With a width, lines are wrapped. With a height as well,
    /// the letters become smaller until the text fits.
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

    /// <summary>Creates a panel or a row: a frame with a skin and children, which catches the pointer.</summary>
    public static SceneObject Panel(float width, float height, Skin? skin = null, params ReadOnlySpan<INode?> children) =>
        new SceneObject("Panel").Framed(width, height, skin ?? Skin.Paper).With(children);

    /// <summary>Arranges nodes side by side.</summary>
    public static SceneObject Row(float spacing, params ReadOnlySpan<INode?> children) => Arranged("Row", 0, spacing, children);

    /// <summary>Arranges nodes below each other.</summary>
    public static SceneObject Column(float spacing, params ReadOnlySpan<INode?> children) => Arranged("Column", 1, spacing, children);

    /// <summary>Arranges nodes in rows with the given number of columns.</summary>
    public static SceneObject Grid(int columns, float spacing, params ReadOnlySpan<INode?> children) =>
        Arranged("Grid", columns, spacing, children);

    internal static SceneObject Framed(this SceneObject node, float width, float height, Skin? skin)
    {
        node.Size = new(width, height);
        if (skin != null)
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
