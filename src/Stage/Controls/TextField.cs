using System.Text;

namespace Stage;

/// <summary>A field for text input, with one or several lines. The host provides the input methods, for example for Chinese.</summary>
public sealed partial class TextField : Control
{
    const float Margin = 14, IconSize = 28;

    readonly List<Rune> _runes = [];
    Image _face = null!;
    Label _label = null!;
    Label _hint = null!;
    SceneObject _opening = null!;

    /// <summary>Raised with the new text when the user or code changes it.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised with the text when Enter is pressed in a field with one line.</summary>
    public event Action<string>? Submitted;

    /// <summary>Raised when some of the typed or pasted text was left out, because the field is full.</summary>
    public event Action? Overflowed;

    public string Text
    {
        get => string.Concat(_runes);
        set
        {
            if (Text == value) return;
            _runes.Clear();
            _runes.AddRange(Accepted(value ?? ""));
            _caret = _anchor = _runes.Count;
            TextChanged();
        }
    }

    /// <summary>The text that is shown while the field is empty.</summary>
    public string Hint { get => _hint.Text; set => _hint.Text = value; }

    /// <summary>The key of a picture before the text.</summary>
    public string Icon
    {
        set
        {
            Object.With(Widgets.Image(value, IconSize, IconSize).Left(Margin - 2));
            _opening.Fill(Margin + IconSize + 4, 8, Margin, 8);
        }
    }

    /// <summary>The maximum length in bytes, because servers limit texts in the same way. A Chinese character has three.</summary>
    public int MaxBytes { get; set; } = 1000;

    public bool IsReadOnly { get; set; }

    /// <summary>Whether dots are shown instead of letters. The text then can't be copied.</summary>
    public bool IsMasked { get; init; }

    public bool IsMultiline { get; init; }

    internal override bool TakesDrags => IsSelected;

    protected override void Build()
    {
        _face = Widgets.Image(Skin.Field.Picture).Fill();
        _face.CatchesPointer = true;
        _label = Widgets.Label("", align: Align.Left);
        _label.Marks = false;
        _label.Style = Skin.Field.Text;
        _label.VerticalAlign = VerticalAlign.Top;
        _label.Object.Pivot = new(0, 1);
        _label.Wraps = IsMultiline;
        _hint = Widgets.Label("", align: Align.Left);
        _hint.Style = Skin.Field.Text with { Color = Palette.Ink with { A = 0.5f } };
        _hint.Object.Pivot = new(0, 1);
        _opening = Widgets.Box(0, 0, _hint, _label).Fill(Margin, 8, Margin, 8);
        _opening.ClipsChildren = true;
        _label.Object.Add(new TextCursor(this));
        Object.With(_face, _opening);
    }

    protected override void LookChanged() => _face.Key = IsSelected ? Skin.Field.On : Skin.Field.Picture;

    protected override void OnSelect()
    {
        var bounds = Object.GetBounds();
        var camera = Theatre.Camera;
        var upperLeft = camera.ToScreen(new(bounds.Left, bounds.Top));
        Theatre.Services.Platform.ShowTextInput(IsSelected && !IsReadOnly
            ? new(upperLeft.X, upperLeft.Y, bounds.Width * camera.Scale, bounds.Height * camera.Scale) : null);
        _blink = 0;
    }

    protected override void OnDestroy()
    {
        if (IsSelected) Theatre.Services.Platform.ShowTextInput(null);
    }

    protected override void OnUpdate()
    {
        _blink++;
        if (IsSelected && Interactable)
            foreach (var stroke in Theatre.Keyboard.Strokes)
                Take(stroke);
        _hint.Active = _runes.Count == 0;
        if (IsMultiline) _label.Object.Width = _opening.Width;
        KeepCaretInSight();
    }

    void TextChanged()
    {
        _label.Text = IsMasked ? new string('•', _runes.Count) : Text;
        Raise(Changed, Text);
    }

    IEnumerable<Rune> Accepted(string text)
    {
        var room = MaxBytes - _runes.Sum(r => r.Utf8SequenceLength);
        return text.EnumerateRunes().Where(IsAccepted).TakeWhile(r => (room -= r.Utf8SequenceLength) >= 0);
    }

    bool IsAccepted(Rune rune) => !Rune.IsControl(rune) || IsMultiline && rune.Value == '\n';
}
