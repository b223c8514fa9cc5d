/// <summary>Shows a number with drawn digits on a page.</summary>
public sealed class DigiImageGroup : Component
{
    public enum AlignModes { Left, Right, Center }

    // The order is from the last character to the first, so that the last digits keep their images when the number gets longer.
    readonly List<Image> _images = [];
    string _text = "";
    Color _color = Color.White;

    public DigitFont Font { get; set; } = DigitFont.White;

    /// <summary>Creates the image for another character.</summary>
    public Func<Image> ImageSample { get; set; } = () => Widgets.Image();

    /// <summary>The distance from one character to the next.</summary>
    public float Width { get; set; } = 10;

    public AlignModes AlignMode { get; set; }

    public string Text { get => _text; set => UpdateText(value); }
    public Color Color { get => _color; set => UpdateColor(value); }

    /// <summary>Creates digits with a height, which is that of the drawings by default.</summary>
    public static DigiImageGroup Build(float height = 52, AlignModes align = AlignModes.Center) =>
        new SceneObject("Digits") { Size = new(0, height) }.Add(new DigiImageGroup
        {
            // The pivot is at the left edge of each digit, so that the alignment of the whole number is right.
            ImageSample = () => Widgets.Image(null, height * 36 / 52, height).Set(image => image.Object.Pivot = new(0, 0.5f)),
            Width = height * 0.6f,
            AlignMode = align,
        });

    public void UpdateText(string? text)
    {
        text ??= "";
        if (text == _text) return;
        _text = text;
        if (HasStarted) Show();
    }

    public void UpdateColor(Color color)
    {
        _color = color;
        foreach (var image in _images) image.Color = color;
    }

    protected override void OnStart() => Show();

    void Show()
    {
        while (_images.Count < _text.Length) _images.Add(MakeImage());
        while (_images.Count > _text.Length)
        {
            _images[^1].Object.Destroy();
            _images.RemoveAt(_images.Count - 1);
        }

        var start = AlignMode switch
        {
            AlignModes.Right => -Width * _text.Length,
            AlignModes.Center => -Width * _text.Length / 2,
            _ => 0,
        };
        for (var i = 0; i < _text.Length; i++)
        {
            var image = _images[^(i + 1)];
            image.Picture = Font[_text[i]];
            image.Active = image.Picture != null;
            image.Object.Position = new(start + Width * i, 0, 0);
        }
    }

    Image MakeImage()
    {
        var image = ImageSample();
        image.Object.Name = $"c{_images.Count + 1}";
        image.Object.Parent = Object;
        image.Color = _color;
        return image;
    }
}
