namespace Tavrik;

/// <summary>A notice that slides in from the left when the player gets a quest, makes progress with it or completes it.</summary>
public sealed class QuestNoticeTips : VuzBehaviour
{
    const float Way = 250, FirstPause = 1, Stay = 2.5f, Left = 8;

    // Below the header or the goals. The windows after a game have their title there, but free space above the lowest button.
    const float UsualTop = 128, WindowTop = 724;

    SceneObject _banner = null!, _iconSpace = null!;
    Image _highlight = null!;
    Label _completeText = null!;
    bool _noticeEnabled;

    protected override void Build()
    {
        _highlight = Image("Effects/Ring", 60, 60).Left(6).Hidden();
        _banner = Box(236, 72, Image("Ui/Row").Fill(), _highlight, _iconSpace = Box(60, 60).Left(6),
            _completeText = Label("", 24, Palette.Ink, 156, 56, Align.Left).Left(72)).Hidden();
        Frame(236, 72, null, _banner);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listeners += Rexes.QuestAdded.AddActionListener(quest => Notice(quest, ClientText.QuestAdded));
        Listeners += Rexes.QuestProgress.AddActionListener(quest =>
        {
            if (DataStorage.GetObject<QuestInfo>(quest)?.ProgressNotice == true) Notice(quest, ClientText.QuestProgress);
        });
        Listeners += Rexes.QuestCompleted.AddActionListener(quest =>
        {
            if (Notice(quest, ClientText.QuestCompleted)) Rexes.PlaySound.Invoke(Sounds.UI_QuestComplete);
        });
        // Changes that are reported while the scene starts aren't new to the player.
        this.After(FirstPause, () => _noticeEnabled = true);
    }

    protected override void OnUpdate()
    {
        // The window with a reward often opens just after the notice.
        if (_banner.Active) Object.At(Left, Rexes.IsAnyWindowPopped.Value ? WindowTop : UsualTop);
    }

    /// <summary>Shows a notice in place of any earlier one. Returns whether it was shown.</summary>
    bool Notice(string quest, string text)
    {
        if (!_noticeEnabled || DataStorage.GetObject<QuestInfo>(quest) is not { } info) return false;
        _completeText.Text = text;
        _iconSpace.DestroyChildren();
        _iconSpace.With(RewardVoHelper.CreatePicture(RewardVoHelper.CreateRewardVo(info.Icon), 48)?.Center());
        if (!_banner.Active) EffectHelper.WaveEffect(_highlight, _banner, 3, 5, 1, 0.2f);
        _banner.Active = true;
        _banner.StopMotions();
        _banner.X = -Way;
        _banner.MoveX(0, 0.5f).Then(() =>
            _banner.MoveX(-Way, 0.5f, Ease.InQuad).Delay(Stay).Then(() => _banner.Active = false));
        return true;
    }
}
