namespace Tavrik;

/// <summary>A cat on the shelf with a text below it. Everything can be pressed.</summary>
public sealed class CatView : Component
{
    public const float Width = 98, Height = 124;

    string _cat = "";
    Image _picture = null!;

    public Control Button { get; private set; } = null!;
    public Label Text { get; private set; } = null!;

    public static CatView Create(string cat)
    {
        var view = Make<CatView>();
        view._cat = cat;
        view.Show(isReady: false);
        return view;
    }

    /// <summary>Shows the cat cheering if there is something to collect, and with closed eyes if it is asleep.</summary>
    public void Show(bool isReady, bool isAsleep = false)
    {
        var key = $"Cats/{_cat}{(isAsleep ? "Closed" : isReady ? "Full" : "")}";
        if (_picture.Key != key) _picture.Key = key;
    }

    protected override void Build()
    {
        Button = PressArea();
        Frame(Width, Height, null, _picture = Image(null, 70, 83).Top(12),
            Text = Label("", 22, Palette.Paper, 94, 28).Outlined().Top(95), Button);
        Button.Pressed += () => _picture.Pulse(0.08f, 0.2f);
    }
}
