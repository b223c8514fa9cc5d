/*
 * Shows the chosen option and builds the list anew each time it opens. Open puts a cover and a
 * panel of rows into the page; a press on the cover closes them, and a click on a row also sets
 * Index. Choices by user and code meet in the Index setter, which limits the value, updates the
 * label and raises Changed.
 */
namespace Stage;

/// <summary>Shows the chosen option. A click opens the list of all options.</summary>
public sealed class DropDown : Control
{
    const float RowHeight = 42;

    Label _label = null!;
    SceneObject? _list;

    /// <summary>Raised with the new index when the user or code chooses another option.</summary>
    public event Action<int>? Changed;

    public IReadOnlyList<string> Options
    {
        get;
        set
        {
            field = value;
            // The new options must already be stored, because the Index setter limits against
            // them. Index 4 with three new options becomes 2 and raises Changed. If the index
            // stays the same, only the ShowChosen call below updates the text.
            Index = Math.Min(Index, value.Count - 1);
            ShowChosen();
        }
    } = [];

    /// <summary>The index of the chosen option, or -1 if none is chosen.</summary>
    public int Index
    {
        get;
        set
        {
            // With three options, 7 becomes 2 and -5 becomes -1. Without options only -1 is
            // possible, so Options has to be set before Index.
            value = Math.Clamp(value, -1, Options.Count - 1);
            if (field == value) return;
            field = value;
            ShowChosen();
            Raise(Changed, value);
        }
    } = -1;

    public bool IsOpen => _list.Exists();

    public void Open()
    {
        if (IsOpen || Options.Count == 0) return;
        var page = Object.FindAbove<Page>()?.Object ?? Object;
        var cover = Widgets.PageCover();
        cover.Object.Add<Control>().Pressed += Close;
        var rows = Widgets.Column(0);
        var width = Object.Width;
        for (var i = 0; i < Options.Count; i++)
            rows.With(Row(i, width - 24));
        var panel = Widgets.Panel(width, Options.Count * RowHeight + 28, Skin.DropDownList, rows.Top(11));
        _list = Widgets.Box(Widgets.PageWidth, Widgets.PageHeight, cover, panel).Named("DropDownList");
        page.With(_list);

        var bounds = Object.GetBounds(_list);
        // Y grows upwards here. Three options give a panel 3 * 42 + 28 = 154 high, so its centre
        // lies 77 under the control's lower edge. If the panel would reach the bottom of the
        // list's box, it opens above the control instead.
        var below = bounds.Bottom - panel.Height / 2;
        var isBelow = below - panel.Height / 2 > _list.Box.Bottom;
        panel.Position = new(bounds.Center.X, isBelow ? below : bounds.Top + panel.Height / 2, 0);
        panel.Scale = new(1, 0.6f);
        panel.Alpha = 0;
        panel.ScaleTo(1, 0.2f, Ease.OutBack);
        panel.FadeTo(1, 0.1f);
    }

    public void Close()
    {
        _list.Alive()?.Destroy();
        _list = null;
    }

    protected override void Build()
    {
        var face = Widgets.Image(Skin.DropDown.Picture).Fill();
        face.CatchesPointer = true;
        _label = Widgets.Label("", align: Align.Left);
        _label.Style = Skin.DropDown.Text;
        Object.Size = face.Picture?.Size ?? default;
        Object.With(face, _label.Left(18));
    }

    protected override void OnClick()
    {
        Theatre.Sounds.Play(Skin.DropDown.Sound);
        Open();
    }

    /// <summary>
    /// The list may belong to the page and not to this object, so it is removed explicitly.
    /// </summary>
    protected override void OnDestroy() => Close();

    void ShowChosen() => _label.Text = Index >= 0 && Index < Options.Count ? Options[Index] : "";

    SceneObject Row(int index, float width)
    {
        var mark = Widgets.Fill(Palette.Lantern with { A = index == Index ? 0.35f : 0 }).Fill(2);
        mark.CatchesPointer = true;
        var text = Widgets.Label(Options[index], align: Align.Left);
        text.Style = Skin.DropDownList.Text;
        var row = Widgets.Box(width, RowHeight, mark, text.Left(10));
        var control = row.Add<Control>();
        control.Entered += () => mark.Color = Palette.Lantern with { A = 0.35f };
        control.Left += () => mark.Color = Palette.Lantern with { A = 0 };
        control.Clicked += () =>
        {
            // Closing first means that handlers of Changed find the list closed.
            Close();
            Index = index;
        };
        return row;
    }
}
