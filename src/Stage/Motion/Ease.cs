namespace Stage;

/// <summary>How the speed of a motion changes between start and end.</summary>
public enum Ease
{
    Linear,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuint, OutQuint, InOutQuint,
    InBack, OutBack,
    OutCirc,
    OutElastic,
    InBounce,
}

public static class Eases
{
    const float Overshoot = 1.70158f;

    /// <summary>
    /// Returns the progress of a motion after the fraction <paramref name="t"/> of its time. It begins at 0 and ends at
    /// 1, but can leave this range in between.
    /// </summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.InQuad => t * t,
        Ease.OutQuad => 1 - Power(1 - t, 2),
        Ease.InOutQuad => InOut(t, 2),
        Ease.InCubic => Power(t, 3),
        Ease.OutCubic => 1 - Power(1 - t, 3),
        Ease.InOutCubic => InOut(t, 3),
        Ease.InQuint => Power(t, 5),
        Ease.OutQuint => 1 - Power(1 - t, 5),
        Ease.InOutQuint => InOut(t, 5),
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        Ease.OutBack => 1 + (t - 1) * (t - 1) * ((Overshoot + 1) * (t - 1) + Overshoot),
        Ease.OutCirc => MathF.Sqrt(1 - (t - 1) * (t - 1)),
        Ease.OutElastic => t is 0 or 1 ? t : MathF.Pow(2, -10 * t) * MathF.Sin((t - 0.075f) * MathF.Tau / 0.3f) + 1,
        Ease.InBounce => 1 - OutBounce(1 - t),
        _ => t,
    };

    static float InOut(float t, int power) => t < 0.5f ? Power(2 * t, power) / 2 : 1 - Power(2 - 2 * t, power) / 2;

    static float Power(float x, int power)
    {
        var result = x;
        while (--power > 0)
            result *= x;
        return result;
    }

    static float OutBounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t - 1.5f / 2.75f) * (t - 1.5f / 2.75f) + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t - 2.25f / 2.75f) * (t - 2.25f / 2.75f) + 0.9375f,
        _ => 7.5625f * (t - 2.625f / 2.75f) * (t - 2.625f / 2.75f) + 0.984375f,
    };
}
