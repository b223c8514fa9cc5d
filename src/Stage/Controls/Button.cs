namespace Stage;

/// <summary>A button: a face that goes down when it is pressed, and what stands on it.</summary>
public sealed class Button : Control
{
    // Left free beside the text, which shrinks rather than touch the edge.
    const float Margin = 14;

    bool _grey;
    bool _isDown;

    /// <summary>Its text; empty on a button that shows a picture only.</summary>
    public string Text { get => Label.Text; set => Label.Text = value; }

    public Label Label { get; private set; } = null!;

    /// <summary>What it shows lies on this; turn, grow or tint it without disturbing the button's place.</summary>
    public Image Face { get; private set; } = null!;

    /// <summary>Holds the text and whatever else is put on the face; sinks with it.</summary>
    public SceneObject Content { get; private set; } = null!;

    public Skin Skin
    {
        get;
        set
        {
            field = value;
            Label.Style = value.Text;
            LookChanged();
        }
    } = Skin.Button;

    /// <summary>
    /// Makes the button look disabled: as its skin defines, otherwise in grey. This is independent of whether it is interactable: that
    /// alone doesn't change its look.
    /// </summary>
    public bool Grey
    {
        get => _grey;
        set
        {
            _grey = value;
            foreach (var graphic in Object.FindAll<Graphic>(alsoInactive: true))
                graphic.Grey = value && Skin.Disabled is null ? 1 : 0;
            LookChanged();
        }
    }

    protected override void Build()
    {
        Face = Widgets.Image().Named("Face").Fill();
        Face.CatchesPointer = true;
        Label = Widgets.Label();
        Label.FitsBox = false;
        Label.Shrinks = true;
        Content = Widgets.Box(0, 0, Label.Fill(Margin, 4, Margin, 4)).Named("Content").Fill();
        Object.With(Face.Object.With(Content));
        Skin = Skin.Button;
    }

    protected override void LookChanged()
    {
        var down = IsHeld && IsOver;
        Face.Key = down ? Skin.Pressed ?? Skin.Picture : _grey ? Skin.Disabled ?? Skin.Picture : Skin.Picture;
        Content.PinY = Pin.Stretch(Skin.Lift - (down ? Skin.Sink : 0), (down ? Skin.Sink : 0) - Skin.Lift);
        if (down == _isDown)
            return;
        _isDown = down;
        if (Skin.Pressed is not null)
            return;
        Face.StopMotions();
        Face.ScaleTo(down ? 0.9f : 1, down ? 0.06f : 0.2f, down ? Ease.OutQuad : Ease.OutBack);
    }

    protected override void OnClick() => Theatre.Sounds.Play(Skin.Sound);
}
