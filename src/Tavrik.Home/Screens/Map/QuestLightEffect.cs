namespace Tavrik;

/// <summary>Lets a light grow and fade repeatedly, to mark important quests and goods.</summary>
public sealed class QuestLightEffect : Component
{
    double _startedAt;

    /// <summary>How much is added to the light's scale while it grows.</summary>
    public float EndScale { get; init; } = 2;

    public float ScaleDuration { get; init; } = 0.5f;

    /// <summary>The time from one light to the next, in seconds.</summary>
    public float EffectTimeSpan { get; init; } = 1;

    public bool LightEnabled { get; private set; }

    public void SetLightEnable(bool enable)
    {
        LightEnabled = Active = enable;
        _startedAt = Theatre.Time;
    }

    protected override void OnUpdate()
    {
        var progress = MathF.Min(1, (float)((Theatre.Time - _startedAt) % EffectTimeSpan) / ScaleDuration);
        Object.Scale = new(1 + EndScale * progress);
        Object.Alpha = 1 - progress;
    }
}
