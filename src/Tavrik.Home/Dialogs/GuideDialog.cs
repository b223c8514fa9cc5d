namespace Tavrik;

/// <summary>A character who speaks to the player: either a single message of a lesson, or a talk that continues with each tap.</summary>
public sealed partial class GuideDialog : TutorialWindow<TutorialMessageVo>, IVuzHandler<DialogSequenceVo>
{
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
        // Elsewhere, a press on a tip also reaches what is behind it.
        if (isTip) _bubble.Get<Image>()!.CatchesPointer = place == _aboveNavigation || place == _overBoard;
        // A notice that stays would be behind the words.
        if ((vo.Align == Valigns.Top || place == _overBoard) && VuzMapper.Global.Get<QuorlBoard>() is { LayerMain: not null } board)
            board.BoardView.Indicator.HideLastingNotice();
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
