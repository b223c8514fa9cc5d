/// <summary>A progress bar. When it is full, it can glow, and an arrow can bounce over it.</summary>
public sealed partial class ProgressBarComponent : Component
{
    static readonly Color _unlit = Color.Transparent;

    Vector3 _arrowOrigin;
    Motion? _tween;
    Motion? _bounce;

    /// <summary>Whether the bar keeps its normal look when it is full.</summary>
    public bool DisableLightOnFull { get; set; }

    /// <summary>Shows a progress from 0 to 1 immediately.</summary>
    public void UpdateProgress(float rate, bool hasArrow = false)
    {
        _tween?.Stop();
        Slider.Amount = rate;
        UpdateProgressWithState(rate, hasArrow);
    }

    /// <summary>Fills or empties the bar from one progress to another. The whole width takes 0.4 s.</summary>
    public void UpdateProgress(float from, float to, bool hasArrow = false)
    {
        _tween?.Stop();
        Slider.Amount = from;
        if (from != to)
            _tween = this.Animate(from, to, MathF.Abs(to - from) * 0.4f, amount => Slider.Amount = amount, Ease.Linear);
        UpdateProgressWithState(to, hasArrow);
    }

    /// <summary>Shows or hides the look of a full bar, without changing the progress itself.</summary>
    public void UpdateProgressWithState(float rate, bool hasArrow)
    {
        if (rate >= 1)
        {
            if (hasArrow) StartArrow();
            StartFull(animate: hasArrow);
            return;
        }
        if (hasArrow) StopArrow();
        StopFull();
    }

    public void Reset()
    {
        _tween?.Stop();
        Slider.Amount = 0;
        SetText("");
        StopFull();
        StopArrow();
    }

    public void SetText(string? text)
    {
        PercentTxt?.Text = text ?? "";
        PercentDigi?.Text = text ?? "";
    }

    /// <summary>Sets the text and colour of <see cref="PercentTxt"/>, or of <see cref="PercentDigi"/> if there is no label.</summary>
    public void SetText(string? text, Color color)
    {
        if (PercentTxt != null) PercentTxt.Text = text ?? "";
        else PercentDigi?.Text = text ?? "";
        SetTextColor(color);
    }

    public void SetTextColor(Color color)
    {
        if (PercentTxt != null) PercentTxt.Color = color;
        else PercentDigi?.Color = color;
    }

    public void StartFull(bool animate)
    {
        if (DisableLightOnFull) return;
        ShowFull(true);
        LightImg.Color = animate ? Color.White : _unlit;
        if (animate) LightImg.ColorTo(_unlit, 0.5f).Loop(repeat: Repeat.BackAndForth);
    }

    public void StopFull() => ShowFull(false);

    public void StartArrow()
    {
        if (Arrow == null || _bounce is { IsRunning: true }) return;
        _arrowOrigin = Arrow.Position;
        Arrow.Active = true;
        _bounce = Arrow.MoveBy(0, 6, 0.3f).Loop(repeat: Repeat.BackAndForth);
    }

    public void StopArrow()
    {
        if (Arrow == null) return;
        Arrow.Active = false;
        if (_bounce is not { IsRunning: true }) return;
        _bounce.Stop();
        Arrow.Position = _arrowOrigin;
    }

    void ShowFull(bool isFull)
    {
        LightImg.StopMotions(MotionKinds.Color);
        FullSlider.Active = isFull;
        Slider.Active = !isFull;
        BackGround?.Active = !isFull;
    }
}
