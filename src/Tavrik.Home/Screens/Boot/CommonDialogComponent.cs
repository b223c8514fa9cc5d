namespace Tavrik;

/// <summary>
/// A dialog with a text and a button for messages of <see cref="SubSystems.Bootstrapper"/>, which doesn't need a window manager. A
/// new message replaces the one that is shown.
/// </summary>
public sealed class CommonDialogComponent : VuzBehaviour, IVuzHandler<CommonDialogVo>
{
    const int Order = 98;

    Label _content = null!;
    Button _updateBtn = null!;
    Action? _okHandle;

    public void Handle(CommonDialogVo value)
    {
        _content.Text = value.ContentText ?? "";
        _updateBtn.Text = value.ButtonText ?? "";
        _okHandle = value.OnClick;
        Active = true;
        _panel.Scale = new(0.8f);
        _panel.ScaleTo(1, 0.3f, Ease.OutBack);
    }

    SceneObject _panel = null!;

    protected override void Build()
    {
        _content = Label("", 26, Palette.Ink, width: 350);
        _updateBtn = Button("", OnClick, width: 260, height: 70).Id("CommonDialog_Ok", "NormalButton");
        _panel = BootPanel.Build(null, _content, _updateBtn).Center(down: 40);
        Object.With(Page("CommonDialog", Order, PageCover(0.5f), _panel));
        Active = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler(this);
    }

    void OnClick()
    {
        Active = false;
        var handle = _okHandle;
        _okHandle = null;
        handle?.Invoke();
    }
}
