namespace Tavrik;

/// <summary>A small sign that appears when the server takes long to reply. It doesn't block the pointer.</summary>
public sealed class LoadingLockComponent : VuzBehaviour
{
    const int Order = 92;

    SceneObject _dialog = null!;
    Image _rollImg = null!;
    Label _dots = null!;
    double _start;

    protected override void Build()
    {
        _rollImg = Image("Home/Hotpot", 80, 64).Center();
        // The words stay in their place while the dots change.
        _dots = Label("", 24, Palette.Paper, width: 24, height: 32, align: Align.Left);
        _dialog = Box(300, 124, Image("Ui/Plate").Fill(), Box(80, 64, _rollImg).Top(18),
            Row(0, Label(InternalLocalization.Loading, 24, Palette.Paper), _dots).Bottom(12)).Top(196).Hidden();
        Object.With(Page("LoadingLock", Order, _dialog));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.LoadingScreenLock.AsVuzListener().Subscribe(Show).Push();
    }

    protected override void OnUpdate()
    {
        if (_dialog.Active) _dots.Text = new('.', (int)(Theatre.Time - _start) % 4);
    }

    void Show(bool isWaiting)
    {
        if (_dialog.Active == isWaiting) return;
        _dialog.Active = isWaiting;
        _start = Theatre.Time;
        _rollImg.StopMotions();
        _rollImg.Object.Position = default;
        if (isWaiting) _rollImg.MoveBy(0, 13, 0.4f, Ease.OutCirc).Loop(repeat: Repeat.BackAndForth);
    }
}
