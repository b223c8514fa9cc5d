namespace Tavrik.Game;

// Counters for steps, pieces on the stick, and times.
partial class IndicatorComponent
{
    public static readonly TimeSpan RestTimeHurry = TimeSpan.FromSeconds(30);

    int _stepCache, _stepShieldCache, _lastStepTime;

    // The values at the start of the game.
    int? _dishLength;
    float? _scoreRate;

    public void UpdateStepText(int step, bool red)
    {
        if (step == _stepCache) return;
        var isMore = step > _stepCache;
        _stepCache = step;
        StepTextDisplay.UpdateText($"{step}");
        StepWord.Text = step == 1 ? ClientText.Game_LastStep : ClientText.Step;
        StepTextDisplay.UpdateColor(red ? Color.Rgb(0xFFE45A) : Color.White);
        StepDisplay.StopMotions(MotionKinds.Size);
        StepDisplay.Scale = Vector2.One;
        if (isMore) Pulse(StepDisplay, 1.3f, 0.2f);
        else Pulse(StepTextDisplay, red ? 1.4f : 1.2f, 0.1f);
        // The lantern pulses during the last steps.
        if (red && !isMore && step > 0 && Theatre.IsWatched)
            StepDisplay.ScaleTo(1.07f, 0.45f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
    }

    public void UpdateStepShieldText(int shield, bool ani)
    {
        if (shield == _stepShieldCache) return;
        _stepShieldCache = shield;
        StepShieldDisplay.Active = shield > 0;
        StepShieldTextDisplay.Text = $"{shield}";
        if (!ani || shield <= 0) return;
        Pulse(StepShieldDisplay, 1.8f, 0.3f);
        Rexes.PlaySound.Invoke(Sounds.Game_BuffPlace);
    }

    /// <summary>Shows the total number of storeys in the lantern. The defence editor uses this, because it has no steps to count.</summary>
    public void UpdateTowerText(int tower)
    {
        StepTextDisplay.UpdateText($"{tower}");
        StepWord.Text = ClientText.Label_TowerCount;
        StepImageDisplay.Active = false;
    }

    public void UpdateStickNumText(int current, int max)
    {
        StickNumTextDisplay.Active = true;
        StickNumTextDisplay.Text = $"{current}/{max}";
        StickNumTextDisplay.Color = current < max ? Palette.Paper : Palette.Lantern;
    }

    public void HideStickNumText() => StickNumTextDisplay.Active = false;

    public void UpdateStickNumVisible(bool visible)
    {
        StickNumGroup.StopMotions();
        StickNumGroup.Active = visible;
        if (!visible || !Theatre.IsWatched) return;
        StickNumGroup.Scale = default;
        StickNumGroup.ScaleTo(1, 0.5f, Ease.OutBack);
    }

    /// <summary>Forgets the values from the start of the last game. The next ones take their place.</summary>
    public void ResetStartValues() => (_dishLength, _scoreRate) = (null, null);

    /// <summary>Shows how far blasts of dishes reach, if this has changed since the start of the game.</summary>
    public void UpdateDishLenText(int dishLen) =>
        ShowGain(DishLenTextDisplay, dishLen != (_dishLength ??= dishLen), $"{dishLen}");

    /// <summary>Shows the factor for points, if it has changed since the start of the game.</summary>
    public void UpdateScoreRate(float scoreRate) =>
        ShowGain(ScoreRateDisplay, scoreRate != (_scoreRate ??= scoreRate), $"{scoreRate * 100:0}%");

    static void ShowGain(Label label, bool hasChanged, string text)
    {
        label.Text = text;
        label.Object.Parent!.Active = hasChanged;
    }

    /// <summary>Shows the remaining time of a battle, or its overtime.</summary>
    public void UpdateRestTime(TimeSpan span, bool exTime)
    {
        if (!_restClock.Active)
        {
            SetRestTimeEnabled(true);
            // The time doesn't stop while a window is open, so the button mustn't promise a pause.
            SettingButton.Skin = SettingButton.Skin with { Picture = "Ui/ButtonSettings" };
        }
        RestTime.Text = TimeText(span);
        OvertimeWord.Active = exTime;
        ShowUrgency(_restClock, exTime || span <= RestTimeHurry);
    }

    public void HideRestTime() => SetRestTimeEnabled(false);
    public void SetRestTimeEnabled(bool enabled) => _restClock.Active = enabled;

    /// <summary>
    /// Shows the remaining seconds of this step. Below ten, they are large, but soon fade, because there are foods behind them.
    /// </summary>
    public void UpdateStepTime(int seconds)
    {
        var hurries = seconds < 10;
        _stepClock.Active = true;
        StepTimeBig.Active = hurries;
        if (seconds == _lastStepTime) return;
        _lastStepTime = seconds;
        StepTime.Text = StepTimeBig.Text = $"-{seconds}-";
        ShowUrgency(_stepClock, hurries);
        if (!hurries) return;
        Pulse(StepTimeBig, 1.5f, 0.2f);
        StepTimeBig.Object.Alpha = 1;
        StepTimeBig.FadeTo(0.25f, 0.4f);
    }

    public void HideStepTime() => _stepClock.Active = StepTimeBig.Active = false;

    // The pill becomes red, because red letters are hard to read in front of the night.
    static void ShowUrgency(SceneObject clock, bool isUrgent) => clock.Get<Image>()!.Key = isUrgent ? "Ui/Badge" : "Ui/Pill";

    static string TimeText(TimeSpan span) => span < TimeSpan.Zero ? "0:00"
        : span.TotalHours >= 1 ? $"{(int)span.TotalHours}:{span.Minutes:00}:{span.Seconds:00}"
        : $"{span.Minutes}:{span.Seconds:00}";
}
