namespace Tavrik;

/// <summary>
/// Announces that a part of the game, a site or a profession was unlocked. The announcements slide in from below, one
/// after the other, and wait until no window is open and nobody speaks. The player can press everything behind them.
/// </summary>
public sealed class KeyEventPanel : VuzBehaviour
{
    const float Width = 420, Height = 100, Way = 300, TextWidth = 264;

    SceneObject _paper = null!;
    Image _rays = null!;
    Image _icon = null!;
    Label _message = null!;

    /// <summary>Whether the panel announces a part of the game. The later parts aren't announced here.</summary>
    public static bool CanGameSystemShow(GameSystemEnum system) => system < GameSystemEnum.ShopCard;

    public bool IsShown => _paper.Active;

    protected override void Build() => Frame(Width, Height, null, _paper = Panel(Width, Height, Skin.Paper,
        _rays = Image("Effects/Rays", 160, 160).Left(-22),
        _icon = Image(null, 96, 96).Left(10),
        Box(TextWidth, Height - 10, _message = Label("", 24, Palette.Ink, TextWidth).Center()).Right(22)).Hidden());

    protected override void OnCreate()
    {
        base.OnCreate();
        _paper.Get<Image>()!.CatchesPointer = false;
        EffectHelper.RotationEffect(_rays.Object, true);
    }

    protected override void OnUpdate()
    {
        if (IsShown || Get<UnlockNews>() is not { HasAny: true } all || Rexes.IsAnyWindowPopped.Value || GuideDialog.IsSpeaking)
            return;
        if (all.TryTake(out var news)) Show(news.Icon, news.Text());
    }

    void Show(string icon, string text)
    {
        (_icon.Key, _message.Text) = (icon, text);
        _paper.Active = true;
        // A tooltip would cover the announcement.
        ToolTipComponent.Instance?.HideTooltip();
        var shown = _paper.Y;
        _paper.Y = shown - Way;
        _paper.MoveY(shown, 0.5f, Ease.OutBack).Delay(0.5f).OnBegin(() => Rexes.PlaySound.Invoke(Sounds.UI_KeyEvent)).Then(() =>
            _paper.MoveY(shown - Way, 0.5f, Ease.InQuad).Delay(3).Then(() =>
            {
                _paper.Y = shown;
                _paper.Active = false;
            }));
    }
}
