namespace Stage;

/// <summary>A button. Its face shows a drawing and carries the text and any other content.</summary>
public sealed class Button : Control
{
    // The space that stays free beside the text. Longer texts shrink.
    const float Margin = 14;

    bool _grey;
    bool _isDown;

    /// <summary>The text, which is empty if the button only shows a picture.</summary>
    public string Text { get => Label.Text; set => Label.Text = value; }

    public Label Label { get; private set; } = null!;

    /// <summary>
    /// The drawing of the button, with the content on it. Effects can rotate, scale or colour the face without moving
    /// the button itself.
    /// </summary>
    public Image Face { get; private set; } = null!;

    /// <summary>Contains the text and everything else on the face. It moves down a little while the button is held.</summary>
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
    /// Whether the button looks disabled: it shows its skin's drawing for this state, or turns grey if there is none.
    /// This doesn't depend on <see cref="Control.Interactable"/>, which has no effect on the look.
    /// </summary>
    public bool Grey
    {
        get => _grey;
        set
        {
            _grey = value;
            foreach (var graphic in Object.FindAll<Graphic>(alsoInactive: true))
                graphic.Grey = value && Skin.Disabled == null ? 1 : 0;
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
        if (down == _isDown) return;
        _isDown = down;
        if (Skin.Pressed != null) return;
        Face.StopMotions();
        Face.ScaleTo(down ? 0.9f : 1, down ? 0.06f : 0.2f, down ? Ease.OutQuad : Ease.OutBack);
    }

    protected override void OnClick() => Theatre.Sounds.Play(Skin.Sound);
}
