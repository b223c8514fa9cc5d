namespace Tavrik;

/// <summary>
/// The market's gate, which every scene has. It closes before the scene changes and opens in the next one. While it is
/// moving, the last request waits until it has stopped, unless the gate is already moving that way.
/// </summary>
public sealed partial class DoorComponent : VuzBehaviour
{
    const float Duration = 1, Pause = 0.5f;

    bool _moving;
    Action? _next;

    /// <summary>Whether the gate is closed or closing.</summary>
    public bool IsClosed { get; private set; } = true;

    /// <summary>Whether the gate is open from the start.</summary>
    public bool IsOpen { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (IsOpen)
        {
            _gate.Active = IsClosed = false;
            Place(1);
        }
        Listeners += Rexes.GuiInputEnabledCustom.AsVuzListener().Subscribe(enabled => Mask.Active = !enabled).Push();
        Listeners += Rexes.OpenDoor.AddActionListener(done => Request(close: false, done));
        Listeners += Rexes.CloseDoor.AddActionListener(done => Request(close: true, done));
    }

    void Request(bool close, Action? done)
    {
        if (!_moving)
        {
            if (close) CloseDoor(done);
            else OpenDoor(done);
        }
        // The gate may already be moving that way because of an earlier request.
        else _next = close == IsClosed ? null : () => Request(close, done);
    }

    void OpenDoor(Action? done)
    {
        (_moving, IsClosed) = (true, false);
        Mask.Active = true;
        Rexes.PlaySound.Invoke(Sounds.UI_OpenDoor);
        this.Animate(0, 1, Duration, Place, Ease.InOutQuad).Then(() =>
        {
            _gate.Active = false;
            Rexes.GuiInputEnabledCustom.Value = true;
            FinishMove(done);
        });
    }

    void CloseDoor(Action? done)
    {
        var wasClosed = IsClosed;
        (_moving, IsClosed) = (true, true);
        Mask.Active = true;
        Object.After(Pause, () =>
        {
            Rexes.StopAllBgm.Invoke();
            Rexes.StopAllSound.Invoke();
            if (wasClosed)
            {
                FinishMove(done);
                return;
            }
            Rexes.PlaySound.Invoke(Sounds.UI_CloseDoor);
            _gate.Active = true;
            this.Animate(1, 0, Duration, Place, Ease.InQuad).Then(() =>
            {
                _gate.Shake(4, 0.3f);
                _tipText.Text = Get<IDataService>()?.GetRandomLoadingTips() ?? "";
                _tip.Active = _tipText.Text != "";
                FinishMove(done);
            });
        });
    }

    void FinishMove(Action? done)
    {
        _moving = false;
        done?.Invoke();
        var next = _next;
        _next = null;
        next?.Invoke();
    }
}
