namespace Tavrik.Game;

/// <summary>
/// Everything that is written and hinted around the board. It knows nothing of the game: the board says what to show, and whenever
/// nobody looks only what is shown counts, not how it appears.
/// </summary>
public sealed partial class IndicatorComponent : VuzBehaviour
{
    bool _init;
    int _replaySpeed = 1;

    public void Initialize()
    {
        if (_init) return;
        _init = true;
        StepImageDisplay.UpdateIndex((int)GamePlays.Setup.GetCardDeckProfession(PlayerSides.MySide));
        StepShieldDisplay.Active = _stepShieldCache > 0;
    }

    /// <summary>Another game begins: nothing of the last one stays.</summary>
    public void Reset()
    {
        StopBanner();
        HideStickIndicators();
        HideUndo();
        HideCombo();
        HideStepTime();
        BlackScreen.StopMotions(Channel.Color);
        BlackScreen.Active = false;
        SettingButton.Active = true;
    }

    /// <summary>Shows one of the scenes behind the board, in its colours by day, at dawn or in the dark.</summary>
    public void UpdateBackground(int index, SceneColorMode colorMode)
    {
        Background.UpdateIndex(index);
        var picture = Background.Object.Get<Image>()!.NaturalSize();
        picture.Color = colorMode switch
        {
            SceneColorMode.Dark => BackgroundColorDark,
            SceneColorMode.Dawn => BackgroundColorDawn,
            _ => Color.White,
        };
    }

    /// <summary>Nothing of the display depends on it yet.</summary>
    public void UpdateProfession(PlayerSides side, CardProfession profession) { }

    /// <summary>Nothing falls in from above in this level.</summary>
    public void SetAutoFillClosed(bool closed) => AutoFillClosedIndicator.Active = closed;
    public void SetSettingButtonVisible(bool visible) => SettingButton.Active = visible;
    public void SetStepIndicatorVisible(bool visible) => StepDisplay.Active = visible;
    public void SetReplaySpeedButtonEnabled(bool enabled) => ReplaySpeedButton.Active = enabled;

    /// <summary>1, 2, 4 and back to 1.</summary>
    public void HandleReplaySpeedChanged()
    {
        _replaySpeed = _replaySpeed switch { 1 => 2, 2 => 4, 4 => 1, _ => _replaySpeed };
        ReplaySpeedButton.Text = FormattableString.Invariant($"{_replaySpeed}x");
        Rexes.TimeScale.Value = _replaySpeed;
    }

    public void ShowSkillText(PlayerSides side, string text)
    {
        var isMine = side == PlayerSides.MySide;
        (isMine ? MySkillName : DefenderSkillName).Text = text;
        (MySkillName.Active, DefenderSkillName.Active) = (isMine, !isMine);
    }

    public void HideSkillText() => MySkillName.Active = DefenderSkillName.Active = false;

    public void ShowBlackScreen(float alpha, float duration)
    {
        BlackScreen.StopMotions(Channel.Color);
        BlackScreen.Active = true;
        BlackScreen.Color = Palette.Night with { A = 0 };
        BlackScreen.AlphaTo(alpha, duration, Ease.Linear);
    }

    public void HideBlackScreen(float duration)
    {
        BlackScreen.StopMotions(Channel.Color);
        BlackScreen.AlphaTo(0, duration, Ease.Linear).Then(() => BlackScreen.Active = false);
    }

    public void ShakeMainBody(float strength) => Shake(MainBody, strength * 0.25f);
    public void ShakeStep(float strength) => Shake(StepDisplay, strength);
    public void ShakeProgressBody() => Shake(ProgressBody, 4);

    void Shake(SceneObject obj, float strength)
    {
        Rexes.PlaySound.Invoke("Game_GarbageTouch");
        if (!Theatre.IsWatched) return;
        obj.StopMotions(Channel.Place, complete: true);
        obj.Shake(strength, 0.5f, 14);
    }

    /// <summary>Swells to a size and back.</summary>
    void Pulse(INode node, float scale, float duration)
    {
        if (!Theatre.IsWatched) return;
        node.StopMotions(Channel.Size);
        node.Object.Scale = Vector2.One;
        node.ScaleTo(scale, duration).Loop(2, Repeat.BackAndForth);
    }
}
