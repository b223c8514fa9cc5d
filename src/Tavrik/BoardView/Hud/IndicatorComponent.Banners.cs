using static Stage.Widgets;

namespace Tavrik.Game;

// Banners that cheer or notify. A new banner replaces the current one.
partial class IndicatorComponent
{
    const int LvOneRank = 0, LvTwoRank = 1, LvThreeRank = 2;

    SceneObject? _currentRankObj;
    int _combo;
    bool _isNoticeLasting;

    /// <param name="rest">The time for which the banner keeps its full size, in seconds.</param>
    public void ShowScaleUp(SceneObject obj, float scale, float duration, Action? onComplete, float rest = 0.75f)
    {
        StopBanner();
        _currentRankObj = obj;
        obj.Active = true;
        obj.Scale = default;
        obj.ScaleTo(scale, duration, Ease.OutBack).Then(() => obj.ScaleTo(0, 0.35f, Ease.InQuad).Delay(rest).Then(() =>
        {
            obj.Active = false;
            onComplete?.Invoke();
        }));
    }

    /// <summary>Removes the current banner or notice.</summary>
    public void StopBanner()
    {
        if (_currentRankObj is not { } banner) return;
        banner.StopMotions(MotionKinds.All);
        banner.Active = false;
    }

    /// <summary>Praises a good round according to its rating.</summary>
    public void ShowRank(int nowRank, float rest)
    {
        if (nowRank <= LvOneRank) return;
        var (banner, voice) = nowRank <= LvTwoRank
            ? (RankLvOne, "Voice_Rank1") : nowRank > LvThreeRank ? (RankLvThree, "Voice_Rank3") : (RankLvTwo, "Voice_Rank2");
        ShowScaleUp(banner, 1, 0.5f, null, rest);
        // The banner appears in the same place as the combo.
        HideOneStepCombo();
        Rexes.PlaySound.Invoke(voice);
    }

    public void ShowLevelClear()
    {
        Rexes.PlaySound.Invoke(Sounds.Voice_BonusTime);
        Rexes.PlaySound.Invoke(Sounds.Game_Act_Bonus);
        ShowScaleUp(LevelClear, 1, 0.4f, ShowFaster);
        if (Theatre.IsWatched) Celebrate();
    }

    public void ShowReduceOneStep() => ShowScaleUp(ReduceOneStep, 1, 0.5f, null);
    public void ShowDefendEditStart() => ShowBigNotifyText(ClientText.Game_Notice_DefendEditStart);

    public void ShowBigNotifyText(string text) => ShowBigNotifyText(text, Palette.Night, null);

    /// <param name="color">The colour of the ribbon behind the text.</param>
    public void ShowBigNotifyText(string text, Color color, Action? onComplete)
    {
        SetNotice(BigNotice, BigNotifyText, text);
        BigRibbon.Color = color.Fade(0.85f);
        ShowScaleUp(BigNotice, 1, 0.3f, onComplete);
    }

    /// <summary>Shows why the game is lost. The notice stays until the player leaves or gets more steps.</summary>
    public void ShowLossReason(string reason)
    {
        SetNotice(BigNotice, BigNotifyText, reason);
        BigRibbon.Color = Palette.Night.Fade(0.85f);
        ShowScaleUp(BigNotice, 1, 0.3f, null, rest: float.PositiveInfinity);
        // Nobody wants to be praised for a last step that wasn't enough.
        HideOneStepCombo();
    }

    /// <summary>Shows a notice below the board, so that the player sees all pieces.</summary>
    /// <param name="stays">
    /// Whether the notice stays until <see cref="HideLastingNotice"/> is called. It is then above the board, because the player
    /// also needs the stick.
    /// </param>
    public void ShowSmallNotifyText(string text, bool stays = false)
    {
        // Above the board, there can be a clock on either side. The left one is wider in overtime.
        SmallNotifyText.Object.Width = stays ? 270 : 480;
        SetNotice(SmallNotice, SmallNotifyText, text);
        SmallNotice.Center(down: BoardTop - PageHeight / 2 + (stays ? -SmallNotice.Height / 2 : BoardHeight + SmallNotice.Height / 2));
        _isNoticeLasting = stays;
        // Long enough to read a sentence.
        ShowScaleUp(SmallNotice, 1, 0.3f, null, rest: stays ? float.PositiveInfinity : 1.8f);
    }

    public void HideLastingNotice()
    {
        if (_isNoticeLasting) SmallNotice.Active = _isNoticeLasting = false;
    }

    /// <summary>Sets the text of a notice. The ribbon behind it is as high as its lines.</summary>
    static void SetNotice(SceneObject notice, Label label, string text)
    {
        label.Text = text;
        notice.Height = label.TextSize.Y + 16;
    }

    public void ShowNotifyText(string text, bool big)
    {
        if (big) ShowBigNotifyText(text);
        else ShowSmallNotifyText(text);
    }

    /// <summary>Briefly shows how many pieces of the goal this round has collected.</summary>
    public void ShowCombo(int combo)
    {
        Combo.Active = combo > 0;
        if (combo < 1) return;
        Combo.Text = ClientText.GetGame_Collected.GetTextFormat(combo);
        Pulse(Combo, 1.2f, 0.15f);
        if (Theatre.IsWatched) Combo.ScaleTo(0, 0.15f, Ease.InQuad).Delay(1.8f).Then(HideCombo);
    }

    public void HideCombo() => Combo.Active = false;

    /// <summary>Sets the number for the next combo banner.</summary>
    public void SetComboNumber(int combo)
    {
        _combo = combo;
        if (ComboIndicator.Active) WriteCombo();
    }

    public void ShowOneStepCombo()
    {
        ShowPopping();
        if (!Theatre.IsWatched) return;
        WriteCombo();
        ComboIndicator.StopMotions();
        ComboIndicator.Active = true;
        // A banner that is still visible pulses instead of appearing again.
        if (ComboIndicator.ScaleX < 0.7f) ComboIndicator.Scale = new(0.4f);
        var size = 0.8f + 0.015f * Math.Min(_combo, 8);
        ComboIndicator.ScaleTo(size * 1.15f, 0.12f).Then(() => ComboIndicator.ScaleTo(size, 0.15f, Ease.OutBack)
            .Then(() => ComboIndicator.ScaleTo(0, 0.15f, Ease.InQuad).Delay(1).Then(() => ComboIndicator.Active = false)));
    }

    void HideOneStepCombo()
    {
        ComboIndicator.StopMotions();
        ComboIndicator.Active = false;
    }

    /// <summary>Shows a light around the stick when it pops.</summary>
    public void ShowPopping()
    {
        if (!Theatre.IsWatched) return;
        PoppingIndicator.Active = true;
        foreach (var ray in PoppingIndicator.Children)
        {
            if (ray.Get<Sprite>() is not { } image) continue;
            image.StopMotions(MotionKinds.Material);
            image.Material = Color.White;
            image.MaterialTo(Color.Transparent, 0.8f).Then(() => PoppingIndicator.Active = false);
        }
    }

    // A single pop is no combo yet.
    void WriteCombo()
    {
        ComboNumber.Text = _combo > 1 ? $"x{_combo}" : "";
        ComboWord.Text = _combo > 1 ? ClientText.Game_Combo : ClientText.Game_FirstPop;
        ComboWord.FontSize = _combo > 1 ? 22 : 30;
        ComboWord.Center(down: _combo > 1 ? 20 : -2);
    }
}
