namespace Tavrik;

/// <summary>A level in the list. Pressing it starts the level, and a small button opens a window about the level.</summary>
public sealed partial class Gui_LevelSelectItemBehavior() : ViewBehaviour<PlayerLevelItem>(provideMe: false)
{
    const float StarsSize = 1.1f;

    bool _highlight;

    public string? LevelKey { get; private set; }

    /// <summary>Highlights the level with shrinking rings until <see cref="CancelHighlightLevel"/> is called.</summary>
    public void HighlightLevel()
    {
        if (_highlight) return;
        _highlight = true;
        SendRing();
    }

    public void CancelHighlightLevel() => _highlight = false;

    /// <summary>Fades the level in when the list opens, and out when it closes.</summary>
    public void SetState(bool open, bool animation, float duration)
    {
        _lantern.StopMotions(MotionKinds.All);
        _starBox.StopMotions();
        _starBox.Object.Scale = new(open && !animation ? StarsSize : 0);
        var alpha = open ? 1 : 0;
        if (!animation)
        {
            _lantern.Alpha = alpha;
            return;
        }
        _lantern.Alpha = 1 - alpha;
        _lantern.FadeTo(alpha, duration);
        if (open) _starBox.ScaleTo(StarsSize, 0.3f, Ease.OutBack).Delay(duration);
    }

    protected override void UpdateDisplay()
    {
        LevelKey = Data.Level;
        var isNext = Data.State != LevelPlayState.Cleared;
        _levelName.Text = GetName(LevelKey);
        _card.Skin = new(isNext ? "Home/LanternNew" : "Home/Lantern") { Sound = Sounds.UI_Button2 };
        _card.Id("LevelSelect_" + LevelKey, "NormalButton");
        _mark.Id("LevelSelect_Details_" + LevelKey, "NormalButton");
        _lantern.Scale = new(isNext ? NextSize : 1);
        // The lantern of the next level is larger. It is moved down, so that it doesn't cover the stars above it.
        _lantern.Center(down: isNext ? 10 : 0);
        _mark.Center(right: isNext ? 44 : 42, down: isNext ? 62 : 26);
        _rays.Active = isNext;
        _newLevelSprite.Active = Data.State == LevelPlayState.New;
        _starBox.Active = !isNext;
        _starBox.Show(Data.Star);
        _devText.Active = Rexes.ShowLevelKeyText.Value;
        _devText.Text = LevelInfoManager.Global.GetInfo(LevelKey)?.Remark ?? "";
    }

    /// <summary>Returns the number of a main level, or the position of a side level in its series.</summary>
    string GetName(string level)
    {
        if (Get<IDataService>() is not { } data) return "";
        if (DataStorage.GetObject<LevelBasicInfo>(level)?.LevelType != LevelTypes.Side) return $"{data.GetMainLevelIndex(level) + 1}";
        var index = data.GetLevelIndexInSeries(level);
        return index < 0 ? "---" : $"{index + 1}/{data.GetLevelSeries(level)!.LevelCaches.Count}";
    }

    void Gui_ClickLevelHandle()
    {
        if (LevelKey == null) return;
        if (Data.State == LevelPlayState.Cleared) Rexes.StartLevel.Invoke(LevelKey);
        else LevelStarter.StartOrShowCondition(LevelKey);
    }

    /// <summary>Opens the window about the level, or about its condition if the player can't start it yet.</summary>
    void ShowDetails()
    {
        if (LevelKey == null || Get<GameBeginWindowComponent>() is not { } window) return;
        if (DataStorage.GetObject<LevelConditionInfo>(LevelKey)?.IsMet(DataCache) == false)
        {
            LevelStarter.StartOrShowCondition(LevelKey);
            return;
        }
        window.SetupWindow(LevelKey);
        window.PopUp(forceClearOthers: true);
    }

    void SendRing()
    {
        var ring = Image("Effects/Ring", 200, 200).Center();
        Object.With(ring);
        ring.Object.Alpha = 0;
        ring.FadeTo(1, 0.3f);
        ring.ScaleTo(0.5f, 0.7f).Then(() => ring.FadeTo(0, 0.3f).Then(() =>
        {
            ring.Object.Destroy();
            if (_highlight) SendRing();
        }));
    }
}
