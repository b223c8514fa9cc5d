namespace Tavrik;

/// <summary>The buttons that turn the pages of a list. They are hidden if there is only one page.</summary>
public sealed class PageTurner : Component
{
    Label _text = null!;

    public int PageIndex { get; private set; }
    public int TotalPage { get; private set; } = 1;
    public int PageSize { get; init; } = 6;

    /// <summary>Raised when the player turns the page.</summary>
    public event Action? Turned;

    public static PageTurner Create(int pageSize, string id)
    {
        var turner = new SceneObject("PageTurner").Add(new PageTurner { PageSize = pageSize });
        turner.Object.With(Row(8, ArrowButton(-1, () => turner.Turn(-1), 44).Id(id + "_PreviousPage", "NormalButton"),
            turner._text = Label("", 24, Palette.Ink, 56, 34),
            ArrowButton(1, () => turner.Turn(1), 44).Id(id + "_NextPage", "NormalButton")).Fill());
        turner.Object.Size = new(160, 44);
        return turner;
    }

    /// <summary>Creates a round button with an arrow to the left (-1) or to the right (1).</summary>
    public static Button ArrowButton(int way, Action turn, float size)
    {
        var button = Button("", turn, Skin.Round, size, size);
        button.Content.With(Image("Icons/Back", size * 0.6f, size * 0.6f).Set(icon => icon.Object.Scale = new(-way, 1)).Center());
        return button;
    }

    public void Begin() => PageIndex = 0;

    /// <summary>
    /// Returns the items of the current page with their positions in the list. If the page no longer exists, the last
    /// one takes its place.
    /// </summary>
    public IEnumerable<(int Index, T Item)> GetCurrentItems<T>(IReadOnlyCollection<T> items)
    {
        TotalPage = Math.Max(1, (items.Count + PageSize - 1) / PageSize);
        PageIndex = Math.Clamp(PageIndex, 0, TotalPage - 1);
        _text.Text = $"{PageIndex + 1}/{TotalPage}";
        Active = TotalPage > 1;
        return items.Index().Skip(PageIndex * PageSize).Take(PageSize);
    }

    void Turn(int way)
    {
        PageIndex = Math.Clamp(PageIndex + way, 0, TotalPage - 1);
        Turned?.Invoke();
    }
}
