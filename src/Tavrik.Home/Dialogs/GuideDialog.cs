namespace Tavrik;

/// <summary>A character who speaks to the player: either a single message of a lesson, or a talk that continues with each tap.</summary>
public sealed partial class GuideDialog : TutorialWindow<TutorialMessageVo>, IVuzHandler<DialogSequenceVo>
{
    // Whether the words of a tip catch presses, so that these don't reach the page behind them.
    bool _isShield;

    /// <summary>Whether somebody is speaking at the moment.</summary>
    public static bool IsSpeaking =>
        VuzMapper.Global.Get<WindowManagerComponent>()?.GetWindowComponent<GuideDialog>()?.AwaitsAnswer == true;

    protected override TutorialDialogModes GetMode(TutorialMessageVo vo) => vo.Mode;
    protected override Action? GetCallback(TutorialMessageVo vo) => vo.CallBack;

    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler<DialogSequenceVo>(this);
    }

    protected override void Ask(TutorialMessageVo vo)
    {
        var hasPicture = vo.ImgId != TutorialImgId.None;
        _message.Text = vo.Message ?? "";
        _stall.Active = _tail.Active = !hasPicture;
        _picture.Active = hasPicture;
        if (hasPicture) _picture.Key = ResPathHelper.Path_Tutorial + vo.ImgId;
        else _speaker.Key = Speakers.GetPicture(vo.Character);
        var isTip = TutorialMode.Create(vo.Mode).IsTip;
        var place = isTip && vo.Align != Valigns.Middle ? FindLessonPlace(vo.Align) : _talk;
        Arrange(place, right: vo.RightSideMode && !hasPicture);
        Open(vo.Mode, vo.Align);
        // Elsewhere, a press on a tip also reaches what is behind it. A skewer without a sign can't do anything yet, and would only ask for food.
        _isShield = isTip && (place == _overBoard
            || vo.Align == Valigns.Bottom && Get<QuorlBoard>()?.BoardView.Indicator.ShownStickSign == null);
        _bubble.Get<Image>()!.CatchesPointer = _isShield || !isTip;
        // A notice that stays would be behind the words.
        if ((vo.Align == Valigns.Top || place == _overBoard) && VuzMapper.Global.Get<QuorlBoard>() is { LayerMain: not null } board)
            board.BoardView.Indicator.HideLastingNotice();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A window can open while somebody is speaking, for example after a win. Its buttons can be behind the words.
        if (_isShield && Get<WindowManagerComponent>()?.IsWindowPopped(WindowLayers.Normal) == true)
            _bubble.Get<Image>()!.CatchesPointer = false;
    }

    /// <summary>Shows the lines of a talk one after the other. Then calls back and notifies the scripts.</summary>
    void IVuzHandler<DialogSequenceVo>.Handle(DialogSequenceVo value)
    {
        if (value.Dialog is not { Dialogs: [.., var last] lines } talk)
        {
            if (value.CallBack != null) QueuedAction.Do(value.CallBack);
            return;
        }
        foreach (var line in lines)
            Handle(new TutorialMessageVo
            {
                Message = line.Dialog, Character = line.Character, Align = line.VAlign, RightSideMode = line.RightSideMode,
                Mode = TutorialDialogModes.FullScreenClose, CallBack = line == last ? End : null,
            });

        void End()
        {
            value.CallBack?.Invoke();
            Rexes.DoControllerAction.Invoke(new(GuiTypes.DialogSequenceOK, talk));
        }
    }
}
