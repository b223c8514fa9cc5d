using System.Text;

namespace Stage;

/// <summary>Text that the user writes: one line or several, hidden or only to be read. Chinese and other input methods work through the host.</summary>
public sealed partial class TextField : Control
{
    const float Margin = 14;

    readonly List<Rune> runes = [];
    Image face = null!;
    Label label = null!;
    Label hint = null!;
    SceneObject opening = null!;

    /// <summary>Hears every new text, whether the user or code has written it.</summary>
    public event Action<string>? Changed;

    /// <summary>Enter was pressed in a field of one line.</summary>
    public event Action<string>? Submitted;

    public string Text
    {
        get => string.Concat(runes);
        set
        {
            if (Text == value)
                return;
            runes.Clear();
            runes.AddRange(Accepted(value ?? ""));
            caret = anchor = runes.Count;
            TextChanged();
        }
    }

    /// <summary>Shown while the field is empty.</summary>
    public string Hint { get => hint.Text; set => hint.Text = value; }

    public int MaxLength { get; set; } = 1000;
    public bool IsReadOnly { get; set; }

    /// <summary>Shows dots for the letters and never gives them to the clipboard.</summary>
    public bool IsMasked { get; init; }

    public bool IsMultiline { get; init; }

    internal override bool TakesDrags => IsSelected;

    protected override void Build()
    {
        face = Widgets.Image(Skin.Field.Picture).Fill();
        face.CatchesPointer = true;
        label = Widgets.Label("", align: Align.Left);
        label.Marks = false;
        label.Style = Skin.Field.Text;
        label.VerticalAlign = VerticalAlign.Top;
        label.Object.Pivot = new(0, 1);
        label.Wraps = IsMultiline;
        hint = Widgets.Label("", align: Align.Left);
        hint.Style = Skin.Field.Text with { Color = Palette.Ink with { A = 0.5f } };
        hint.Object.Pivot = new(0, 1);
        opening = Widgets.Box(0, 0, hint, label).Fill(Margin, 8, Margin, 8);
        opening.ClipsChildren = true;
        label.Object.Add(new TextCursor(this));
        Object.With(face, opening);
    }

    protected override void LookChanged() => face.Key = IsSelected ? Skin.Field.On : Skin.Field.Picture;

    protected override void OnSelect()
    {
        var bounds = Object.GetBounds();
        var camera = Theatre.Camera;
        var upperLeft = camera.ToScreen(new(bounds.Left, bounds.Top));
        Theatre.Equipment.Platform.ShowTextInput(IsSelected && !IsReadOnly
            ? new(upperLeft.X, upperLeft.Y, bounds.Width * camera.Scale, bounds.Height * camera.Scale) : null);
        blink = 0;
    }

    protected override void OnDestroy()
    {
        if (IsSelected)
            Theatre.Equipment.Platform.ShowTextInput(null);
    }

    protected override void OnUpdate()
    {
        blink++;
        if (IsSelected && Interactable)
            foreach (var stroke in Theatre.Keyboard.Strokes)
                Take(stroke);
        hint.Active = runes.Count == 0;
        if (IsMultiline)
            label.Object.Width = opening.Width;
        KeepCaretInSight();
    }

    void TextChanged()
    {
        label.Text = IsMasked ? new string('•', runes.Count) : Text;
        Raise(Changed, Text);
    }

    IEnumerable<Rune> Accepted(string text) => text.EnumerateRunes()
        .Where(r => !Rune.IsControl(r) || IsMultiline && r.Value == '\n')
        .Take(Math.Max(0, MaxLength - runes.Count));
}
