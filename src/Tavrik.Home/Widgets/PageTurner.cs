using static Stage.Widgets;

namespace Tavrik;

/// <summary>Turns the pages of a list in a window; hidden as long as there is only one.</summary>
public sealed class PageTurner : Component
{
    Label _text = null!;

    public int PageIndex { get; private set; }
    public int TotalPage { get; private set; } = 1;
    public int PageSize { get; init; } = 6;

    /// <summary>Another page is asked for.</summary>
    public event Action? Turned;

    public static PageTurner Of(int pageSize, string id)
    {
        var turner = new SceneObject("PageTurner").Add(new PageTurner { PageSize = pageSize });
        turner.Object.With(Row(8, turner.Arrow(-1).Id(id + "_PreviousPage", "NormalButton"),
            turner._text = Label("", 24, Palette.Ink, 56, 34),
            turner.Arrow(1).Id(id + "_NextPage", "NormalButton")).Fill());
        turner.Object.Size = new(160, 44);
        return turner;
    }

    public void Begin() => PageIndex = 0;

    /// <summary>The items of the open page, with their places in the list. A page that is gone makes room for the last one.</summary>
    public IEnumerable<(int Index, T Item)> Cut<T>(IReadOnlyCollection<T> items)
    {
        TotalPage = Math.Max(1, (items.Count + PageSize - 1) / PageSize);
        PageIndex = Math.Clamp(PageIndex, 0, TotalPage - 1);
        _text.Text = FormattableString.Invariant($"{PageIndex + 1}/{TotalPage}");
        Active = TotalPage > 1;
        return items.Index().Skip(PageIndex * PageSize).Take(PageSize);
    }

    Button Arrow(int way)
    {
        var button = Button("", () => Turn(way), Skin.Round, 44, 44);
        button.Content.With(Image("Icons/Back", 26, 26).Set(icon => icon.Object.Scale = new(-way, 1)).Center());
        return button;
    }

    void Turn(int way)
    {
        PageIndex = Math.Clamp(PageIndex + way, 0, TotalPage - 1);
        Turned?.Invoke();
    }
}
