using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// The message of a lesson. Its <see cref="TutorialMode"/> decides how it opens and closes, and whether the player can
/// continue in the meantime.
/// </summary>
public abstract class TutorialWindow<TVo>() : AnswerWindow<TVo>(WindowLayers.Dialog) where TVo : class
{
    const float BoardPause = 0.1f;

    TutorialMode _mode = TutorialMode.Create(default);
    long _openedAt;

    /// <summary>The button that closes the message, if its mode has one.</summary>
    protected Button NextButton { get; private set; } = null!;

    protected abstract TutorialDialogModes GetMode(TVo vo);
    protected abstract Action? GetCallback(TVo vo);

    protected sealed override bool CanBeReplaced(TVo shown) => !TutorialMode.Create(GetMode(shown)).CanBeClosed;

    /// <summary>Opens the window in a mode. Fill it first.</summary>
    protected void Open(TutorialDialogModes mode, Valigns align)
    {
        _mode = TutorialMode.Create(mode);
        _openedAt = Theatre.StepCount;
        NextButton.Active = _mode.HasButton;
        if (_mode.IsTip) PopUpTips(align);
        else PopUp(forceClearOthers: true, align);
        this.StopMotions(MotionKinds.Call);
        if (_mode.Seconds is { } seconds) this.After(seconds, () => Answer(GetCallback));
    }

    protected Button MakeNextButton() =>
        NextButton = Button(ClientText.ButtonText_Next, OnPressed, width: 170).Id("Tutorial_Next", "NormalButton");

    protected override void OnUpdate()
    {
        if (AwaitsAnswer && _mode is { HasButton: false, CanBeClosed: true }
            && Theatre.Pointer.WasPressed && _openedAt != Theatre.StepCount && !IsPressMeantForOther())
            OnPressed();
    }

    // A question in front of the message handles its own presses. A tip closes with any press, because the player has
    // continued and other tips may be waiting.
    bool IsPressMeantForOther() =>
        !_mode.IsTip && Theatre.Pointer.HitTest(Theatre.Pointer.World)?.Object.FindAbove<PopUpWindowComponent>() is { } window
            && window != this;

    void OnPressed()
    {
        if (_mode.HoldsBoard) Rexes.TutorialHoldOn.Invoke(BoardPause);
        this.StopMotions(MotionKinds.Call);
        Answer(GetCallback);
    }
}
