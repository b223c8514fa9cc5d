namespace Tavrik;

/// <summary>A small sign that appears when the server takes long to reply. It doesn't block the pointer.</summary>
public sealed class LoadingLockComponent : VuzBehaviour
{
    const int Order = 92;

    SceneObject _dialog = null!;
    Image _rollImg = null!;

    protected override void Build()
    {
        _rollImg = Image("Ui/Spinner", 56, 56).Center();
        _dialog = Box(84, 84, Image("Ui/Plate", 84, 84), _rollImg).Top(196).Hidden();
        Object.With(Page("LoadingLock", Order, _dialog));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.LoadingScreenLock.AsVuzListener().Subscribe(Show).Push();
    }

    void Show(bool isWaiting)
    {
        if (_dialog.Active == isWaiting) return;
        _dialog.Active = isWaiting;
        _rollImg.StopMotions();
        if (isWaiting) _rollImg.RotateBy(-360, 1, Ease.Linear).Loop();
    }
}
