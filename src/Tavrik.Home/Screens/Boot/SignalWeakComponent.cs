/*
 * Builds a hidden plate with an icon and a label, and passes each value of Rexes.IsGameSignalWeak
 * to Show, which switches the plate and the blinking of its icon together.
 */
namespace Tavrik;

/// <summary>Shows that the connection is slow or lost.</summary>
public sealed class SignalWeakComponent : VuzBehaviour
{
    const int Order = 92;

    SceneObject _dialog = null!;
    Image _signalImg = null!;

    protected override void Build()
    {
        _signalImg = Image("Icons/SignalWeak", 40, 40);
        _dialog = Row(10, _signalImg, Label(InternalLocalization.Signal_Weak, 22).Outlined()).Top(128).Hidden();
        _dialog.Get<Flow>()!.Padding = new(20, 8, 24, 8);
        _dialog.Add<Image>().Key = "Ui/Plate";
        Object.With(Page("SignalWeak", Order, _dialog));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.IsGameSignalWeak.AsVuzListener().Subscribe(Show).Push();
    }

    void Show(bool isWeak)
    {
        // A repeated value ends here, so it doesn't restart the blinking.
        if (_dialog.Active == isWeak) return;
        _dialog.Active = isWeak;
        // Stopping the endless fade can leave the icon half transparent, so white makes it opaque
        // again.
        _signalImg.StopMotions(MotionKinds.Color);
        _signalImg.Color = Color.White;
        if (isWeak) _signalImg.AlphaTo(0.5f, 0.3f).Loop(repeat: Repeat.BackAndForth);
    }
}
