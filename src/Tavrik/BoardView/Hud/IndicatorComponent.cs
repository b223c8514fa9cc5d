namespace Tavrik.Game;

/// <summary>
/// The texts, counters and hints around the board. They only show what the board tells them. Without a window, there
/// are no animations.
/// </summary>
public sealed partial class IndicatorComponent : VuzBehaviour
{
    const float ReadingTime = 0.7f;

    bool _init;
    int _replaySpeed = 1;

    public void Initialize()
    {
        if (_init) return;
        _init = true;
        UpdateProfession(GamePlays.Setup.GetCardDeckProfession(PlayerSides.MySide));
        StepShieldDisplay.Active = _stepShieldCache > 0;
    }

    /// <summary>Resets everything for a new game.</summary>
    public void Reset()
    {
        StopBanner();
        HideStickIndicators();
        HideUndo();
        HideCombo();
        HideStepTime();
        ResetStartValues();
        BlackScreen.StopMotions(MotionKinds.Color);
        BlackScreen.Active = false;
        SettingButton.Active = true;
    }

    /// <summary>Shows a background scene in its colours by day, at dawn or at night.</summary>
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

    /// <summary>Shows the profession of the player's deck below the steps.</summary>
    public void UpdateProfession(CardProfession profession) => StepImageDisplay.UpdateIndex((int)profession);

    /// <summary>Shows whether the level gets no new pieces from above.</summary>
    public void SetAutoFillClosed(bool closed) => AutoFillClosedIndicator.Active = closed;
    public void SetSettingButtonVisible(bool visible) => SettingButton.Active = visible;
    public void SetStepIndicatorVisible(bool visible) => StepDisplay.Active = visible;
    public void SetReplaySpeedButtonEnabled(bool enabled) => ReplaySpeedButton.Active = enabled;

    /// <summary>Switches the speed of a replay between 1x, 2x and 4x.</summary>
    public void HandleReplaySpeedChanged()
    {
        _replaySpeed = _replaySpeed switch { 1 => 2, 2 => 4, 4 => 1, _ => _replaySpeed };
        ReplaySpeedButton.Text = $"{_replaySpeed}x";
        Rexes.TimeScale.Value = _replaySpeed;
    }

    /// <summary>Shows the name of the skill that a side casts.</summary>
    public void ShowSkillText(PlayerSides side, string text)
    {
        var isMine = side == PlayerSides.MySide;
        (isMine ? MySkillName : DefenderSkillName).Text = text;
        var (shown, hidden) = isMine ? (MySkillName, DefenderSkillName) : (DefenderSkillName, MySkillName);
        hidden.Object.Parent!.Active = false;
        var plate = shown.Object.Parent!;
        plate.StopMotions(MotionKinds.All);
        plate.Active = true;
        plate.Alpha = 1;
        plate.Scale = new(0.6f);
        plate.ScaleTo(1, 0.2f, Ease.OutBack);
    }

    /// <summary>Hides the name of the skill when the skill starts to act. It stays for a moment, so that the player can read it.</summary>
    public void HideSkillText()
    {
        foreach (var plate in (ReadOnlySpan<SceneObject>)[MySkillName.Object.Parent!, DefenderSkillName.Object.Parent!])
            if (plate.Active) plate.FadeTo(0, 0.25f).Delay(ReadingTime).Then(() => plate.Active = false);
    }

    public void ShowBlackScreen(float alpha, float duration)
    {
        BlackScreen.StopMotions(MotionKinds.Color);
        // If the darkness is still fading out, it continues from its current colour.
        if (!BlackScreen.Active) BlackScreen.Color = Palette.Night with { A = 0 };
        BlackScreen.Active = true;
        BlackScreen.AlphaTo(alpha, duration, Ease.Linear);
    }

    public void HideBlackScreen(float duration)
    {
        BlackScreen.StopMotions(MotionKinds.Color);
        BlackScreen.AlphaTo(0, duration, Ease.Linear).Then(() => BlackScreen.Active = false);
    }

    public void ShakeMainBody(float strength) => Shake(MainBody, strength * 0.25f);
    public void ShakeStep(float strength) => Shake(StepDisplay, strength);
    public void ShakeProgressBody() => Shake(ProgressBody, 4);

    void Shake(SceneObject obj, float strength)
    {
        Rexes.PlaySound.Invoke(Sounds.Game_GarbageTouch);
        if (!Theatre.IsWatched) return;
        obj.StopMotions(MotionKinds.Place, complete: true);
        obj.Shake(strength, 0.5f, 14);
    }

    /// <summary>Scales an object up and back.</summary>
    void Pulse(INode node, float scale, float duration)
    {
        if (!Theatre.IsWatched) return;
        node.StopMotions(MotionKinds.Size);
        node.Object.Scale = Vector2.One;
        node.ScaleTo(scale, duration).Loop(2, Repeat.BackAndForth);
    }
}
