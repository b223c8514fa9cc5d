namespace Stage;

/// <summary>A switch, a check box, a radio button or a tab.</summary>
public sealed class Toggle : Control
{
    Image _face = null!;

    /// <summary>Raised with the new value when the user or code changes it.</summary>
    public event Action<bool>? Changed;

    public Label Label { get; private set; } = null!;
    public string Text { get => Label.Text; set => Label.Text = value; }

    /// <summary>The group of the toggle. At most one toggle of a group is on.</summary>
    public ToggleGroup? Group { get; internal set; }

    public Skin Skin
    {
        get;
        set
        {
            field = value;
            _face.Key = value.Picture;
            Label.Style = value.Text;
            LookChanged();
        }
    } = Skin.Switch;

    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            // The other toggles are switched off first. The handlers of their events may also switch off this one again.
            if (value) Group?.TurnOffOthers(this);
            LookChanged();
            if (field == value) Raise(Changed, value);
        }
    }

    protected override void Build()
    {
        _face = Widgets.Image().Named("Face");
        _face.CatchesPointer = true;
        Label = Widgets.Label();
        Object.With(_face, Label);
        Skin = Skin.Switch;
    }

    protected override void LookChanged()
    {
        _face.Key = IsOn ? Skin.On : Skin.Picture;
        if (Skin.OnText is { } style) Label.Style = IsOn ? style : Skin.Text;
    }

    protected override void OnClick()
    {
        if (IsOn && Group is { AllowsNone: false }) return;
        Theatre.Sounds.Play(Skin.Sound);
        _face.Pulse(0.12f, 0.18f);
        IsOn = !IsOn;
    }

    /// <summary>Sets the size, and puts the text beside the drawing or on it.</summary>
    internal void Arrange(float width, float height, bool textInside)
    {
        if (textInside)
        {
            Object.Size = new(width > 0 ? width : _face.Picture!.Size.X, height > 0 ? height : _face.Picture!.Size.Y);
            _face.Fill();
            Label.Center(down: 5);
            return;
        }
        _face.NaturalSize().Left();
        Label.Left(_face.Object.Width + 10);
        Object.Size = new(width > 0 ? width : _face.Object.Width + (Text.Length > 0 ? 10 + Label.TextSize.X : 0), _face.Object.Height);
        // A click on the text also switches the toggle.
        Object.With(Widgets.Catcher());
    }
}

/// <summary>A group of toggles, of which at most one is on.</summary>
public sealed class ToggleGroup
{
    readonly List<Toggle> _toggles = [];

    public ToggleGroup(params ReadOnlySpan<Toggle> toggles)
    {
        foreach (var toggle in toggles)
            Add(toggle);
    }

    /// <summary>Whether a click can switch off the chosen toggle. Code always can.</summary>
    public bool AllowsNone { get; set; }

    public Toggle? Chosen => _toggles.Find(t => t.IsOn && t.Exists());

    public void Add(Toggle toggle)
    {
        toggle.Group = this;
        _toggles.Add(toggle);
        if (toggle.IsOn) TurnOffOthers(toggle);
    }

    internal void TurnOffOthers(Toggle chosen)
    {
        foreach (var toggle in _toggles.ToArray())
            if (toggle != chosen && toggle.Exists()) toggle.IsOn = false;
    }
}
