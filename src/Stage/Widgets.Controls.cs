namespace Stage;

partial class Widgets
{
    /// <summary>Creates a button with a text. By default, it has the size of its skin's drawing.</summary>
    public static Button Button(string text, Action? onClick = null, Skin? skin = null, float width = 0, float height = 0)
    {
        var button = Part<Button>("Button");
        button.Skin = skin ?? Skin.Button;
        button.Text = text;
        var natural = button.Face.Picture?.Size ?? default;
        button.Object.Size = new(width > 0 ? width : natural.X, height > 0 ? height : natural.Y);
        // Low buttons have smaller letters, which can still be read.
        button.Label.FontSize = MathF.Min(button.Label.FontSize, MathF.Max(22, MathF.Round(button.Object.Height * 0.46f)));
        button.Clicked += onClick;
        return button;
    }

    /// <summary>Creates a button that consists of a drawing. With a skin, the drawing becomes an icon on the button.</summary>
    public static Button IconButton(string icon, Action? onClick = null, Skin? skin = null)
    {
        var button = Button("", onClick, skin ?? new Skin(icon) { Sound = Skin.Button.Sound });
        if (skin != null) button.Content.With(Image(icon).Center());
        return button;
    }

    /// <summary>Creates a toggle with the text beside it.</summary>
    public static Toggle Toggle(string text = "", bool isOn = false, Action<bool>? onChange = null, Skin? skin = null)
    {
        var toggle = Part<Toggle>("Toggle");
        toggle.Skin = skin ?? Skin.Switch;
        toggle.Text = text;
        toggle.IsOn = isOn;
        toggle.Changed += onChange;
        toggle.Arrange(0, 0, textInside: false);
        return toggle;
    }

    /// <summary>Creates a toggle with the text on it.</summary>
    public static Toggle Tab(string text, Action<bool>? onChange = null, float width = 0, float height = 0, Skin? skin = null)
    {
        var toggle = Part<Toggle>("Tab");
        toggle.Skin = skin ?? Skin.Tab;
        toggle.Text = text;
        toggle.Changed += onChange;
        toggle.Arrange(width, height, textInside: true);
        return toggle;
    }

    public static Slider Slider(float width, float value = 0, Action<float>? onChange = null, float min = 0, float max = 1, float step = 0)
    {
        var slider = new SceneObject("Slider").Add(new Slider { Min = min, Max = max, Step = step });
        slider.Object.Width = width;
        slider.Value = value;
        slider.Changed += onChange;
        return slider;
    }

    /// <summary>Creates a text field with a single line.</summary>
    public static TextField TextField(float width, string text = "", string hint = "", bool masked = false) =>
        Field(new() { IsMasked = masked }, width, 48, text, hint);

    /// <summary>Creates a text field with several lines.</summary>
    public static TextField TextArea(float width, float height, string text = "", string hint = "") =>
        Field(new() { IsMultiline = true }, width, height, text, hint);

    public static DropDown DropDown(float width, IReadOnlyList<string> options, int index = 0, Action<int>? onChange = null)
    {
        var control = Part<DropDown>("DropDown");
        control.Object.Width = width;
        control.Options = options;
        control.Index = index;
        control.Changed += onChange;
        return control;
    }

    /// <summary>Creates an area that shows a part of its content and can be scrolled.</summary>
    public static ScrollArea Scroll(float width, float height, INode content, bool horizontal = false)
    {
        var area =
            new SceneObject("Scroll") { Size = new(width, height), ClipsChildren = true }.Add(new ScrollArea { IsHorizontal = horizontal });
        area.Object.With(Catcher(), content);
        area.Content = content.Object;
        area.Offset = 0;
        return area;
    }

    /// <summary>Creates an invisible image that catches the pointer. It is as large as its parent.</summary>
    public static Image Catcher()
    {
        var catcher = Fill(Color.Transparent).Fill();
        catcher.CatchesPointer = true;
        return catcher;
    }

    /// <summary>Creates a control that covers its parent, so that a picture, a text or a whole card can be clicked.</summary>
    public static Control PressArea(Action? onPress = null)
    {
        var area = Catcher().Object.Add<Control>();
        area.Clicked += onPress;
        return area;
    }

    /// <summary>
    /// Creates an image that covers the whole page, so that nothing below it can be pressed. It can also darken the page.
    /// </summary>
    public static Image PageCover(float darkness = 0)
    {
        // The image is larger than the page, so that its edges stay invisible when the page shakes or the window is wide.
        var cover = Fill(Palette.Night with { A = darkness }, PageWidth * 2.4f, PageHeight * 1.2f).Named("PageCover").Center();
        cover.CatchesPointer = true;
        return cover;
    }

    static TextField Field(TextField field, float width, float height, string text, string hint)
    {
        new SceneObject("TextField") { Size = new(width, height) }.Add(field);
        field.Hint = hint;
        field.Text = text;
        return field;
    }
}
