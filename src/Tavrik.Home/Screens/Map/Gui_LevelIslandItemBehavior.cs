namespace Tavrik;

/// <summary>
/// An island on the map with a level of the main line. Only the newest one can be played here, unless it is already
/// cleared. Cleared levels show their stars.
/// </summary>
public sealed partial class Gui_LevelIslandItemBehavior() : ViewBehaviour<PlayerLevelItem>(provideMe: false)
{
    Vector2 _originScale;

    public string? LevelKey { get; private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _originScale = Object.Scale;
        LevelButton.Interactable = false;
    }

    protected override void UpdateDisplay()
    {
        LevelKey = Data.Level;
        LevelButton.Skin = new(CardPictures.OfLevel(LevelKey)) { Sound = Sounds.UI_Button2 };
        LevelButton.Id("Dialog_Level_MainLevel_" + LevelKey.Replace('.', '_'), "NormalButton");
        _starBox.Show(Data.Star);
    }

    protected override void ClearDisplay()
    {
        LevelButton.Interactable = _starBox.Active = _cleared.Active = false;
        SetHighlight(false);
    }

    /// <summary>Shows the stars of a cleared level, and highlights the newest level if it isn't cleared.</summary>
    public void UpdateState(LevelPlayState state, bool isCurrent)
    {
        var isNext = isCurrent && state != LevelPlayState.Cleared;
        LevelButton.Interactable = isNext;
        _starBox.Active = _cleared.Active = state == LevelPlayState.Cleared;
        _next.Active = _rays.Active = isNext;
        _island.Scale = new(isNext ? NextSize : 1);
        SetHighlight(isNext);
    }

    /// <summary>Shows how much vitality a game costs, because a press on the island starts it. If it is free, there is no price.</summary>
    public void ShowPrice(int vitality)
    {
        _price.Active = vitality > 0;
        // Beside the island, but not outside of the map.
        _price.Center(Math.Min(76, PageWidth - 44 - Object.X), 64);
        _vitality.Text = $"{vitality}";
    }

    /// <summary>Shows a lock. The island can still be pressed to read the level's condition.</summary>
    public void SetLocked(bool locked)
    {
        _lock.Active = locked;
        if (locked) SetHighlight(false);
    }

    /// <summary>
    /// Shows the reward for the first win above the newest island, and how close the player is to the level's condition.
    /// The reward can be pressed like the island.
    /// </summary>
    public void SetRewardIsland(CurrencyTypes currency, int value, float rate, bool isCleared, bool showTip)
    {
        _tips?.Object.Destroy();
        _tips = null;
        if (isCleared || !showTip) return;
        _tips = Make<ValueProgressComponent>();
        _tips.Icons = ["", $"Icons/{currency}"];
        _tips.SetIcon(currency == CurrencyTypes.None ? 0 : 1);
        _tips.SetText($"{value}");
        if (rate >= 1) _tips.SetProgressFull();
        else _tips.SetProgress(rate);
        _tips.Object.With(PressArea(HandleLevelButton));
        Object.With(_tips.Center(down: -108));
    }

    /// <summary>Lets a light around the island fade in and out. A locked island stays dark.</summary>
    public void SetHighlight(bool on)
    {
        _light.StopMotions(MotionKinds.Color);
        _light.Active = on && !_lock.Active;
        _light.Object.Alpha = 1;
        if (_light.Active) _light.FadeTo(0, 0.5f, Ease.Linear).Loop(repeat: Repeat.BackAndForth);
    }

    /// <summary>
    /// Animates a level that has just been unlocked: the fog lifts, the island rises, and rings of light spread over the water.
    /// </summary>
    public void DoUnlockAnimation(float delay)
    {
        LiftFog(delay, -1);
        LiftFog(delay, 1);
        LevelButton.Interactable = true;
        this.StopMotions();
        Object.Scale = default;
        this.ScaleTo(_originScale, 1.5f, Ease.OutBack).Delay(delay).OnBegin(() =>
        {
            Rexes.PlaySound.Invoke(Sounds.UI_LevelUnlock);
            for (var i = 0; i < 3; i++) SendWave(i * 0.2f);
        });
    }

    void LiftFog(float delay, int side)
    {
        var fog = Image("Map/Fog", 190, 112);
        Object.Parent!.With(fog);
        fog.Object.Position = Object.Position + new Vector3(0, -22, 0);
        fog.MoveBy(side * 120, 16, 0.9f).Delay(delay);
        fog.FadeTo(0, 0.9f, Ease.InQuad).Delay(delay).Then(fog.Object.Destroy);
    }

    void SendWave(float delay)
    {
        var wave = Image("Map/Light", Width, Width * 0.43f).Center(down: Ground);
        Object.With(wave);
        wave.ScaleTo(5, 1, Ease.Linear).Delay(delay);
        wave.FadeTo(0, 1, Ease.Linear).Delay(delay).Then(wave.Object.Destroy);
    }

    void HandleLevelButton()
    {
        if (LevelKey != null) LevelStarter.StartOrShowCondition(LevelKey);
    }
}
