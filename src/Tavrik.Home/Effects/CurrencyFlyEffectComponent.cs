namespace Tavrik;

/// <summary>
/// Lets icons fly from a reward to the place where the player's currencies are shown. The page with this place creates
/// the component; other views get it by its type. Each method returns the delay for the next flight, in seconds.
/// </summary>
public sealed partial class CurrencyFlyEffectComponent : VuzBehaviour
{
    const int MaxIcons = 30;
    const float Interval = 0.05f;
    const float IconSize = 44;

    /// <summary>The cat from which the produced gold flies.</summary>
    public INode? GoldCat { get; set; }

    public INode? ExperienceTarget { get; set; }
    public INode? VitalityTarget { get; set; }
    public INode? GoldTarget { get; set; }
    public INode? DiamondTarget { get; set; }
    public INode? StarTarget { get; set; }
    public INode? RankTarget { get; set; }

    /// <summary>The target for rings and for all ingredients.</summary>
    public INode? RingTarget { get; set; }

    public float StartGoldCatFly(int value, float delay) => StartGoldFly(value, GoldCat, delay);
    public float StartGoldFly(int value, INode? source, float delay) => Start(value, source, GoldTarget, "Gold", delay, 10);
    public float StartExperienceFly(int value, INode? source, float delay) =>
        Start(value, source, ExperienceTarget, "Experience", delay, 10);
    public float StartVitalityFly(int value, INode? source, float delay) => Start(value, source, VitalityTarget, "Vitality", delay, 10);
    public float StartDiamondFly(int value, INode? source, float delay) => Start(value, source, DiamondTarget, "Diamond", delay, 1);
    public float StartStarFly(int value, INode? source, float delay) => Start(value, source, StarTarget, "Star", delay, 1);
    public float StartRingFly(int value, INode? source, float delay) => Start(value, source, RingTarget, "Ring", delay, 10);
    public float StartRankFly(int value, INode? source, float delay) => Start(value, source, RankTarget, "Rank", delay, 1);

    float Start(int value, INode? source, INode? target, string currency, float delay, int valueOfIcon) =>
        StartCurrencyFly(value, source, target, "Icons/" + currency, "Currency_" + currency, delay, valueOfIcon);

    float StartCurrencyFly(int value, INode? source, INode? target, string icon, string sound, float delay, int valueOfIcon)
    {
        if (value <= 0 || !source.Exists() || !target.Exists()) return delay;
        var count = Math.Clamp(value / valueOfIcon, 1, MaxIcons);
        var start = source.Object.WorldPosition;
        for (var i = 0; i < count; i++) this.After(delay + Interval * i, () => FlyAnimation(start, target, icon, sound));
        return delay + Interval * count;
    }

    /// <summary>Shows an icon near the start. Then the icon flies to the target.</summary>
    void FlyAnimation(Vector3 start, INode target, string key, string sound)
    {
        if (!target.Exists()) return;
        var icon = Image(key, IconSize, IconSize);
        icon.Object.Parent = Object;
        icon.Object.WorldPosition = start + new Vector3(Theatre.Random.NextSingle() * 2 - 1, Theatre.Random.NextSingle() * 2 - 1, 0);
        icon.Object.Scale = default;
        icon.ScaleTo(1, 0.5f, Ease.OutBack).Then(() => icon.MoveTo(target, 1, Ease.InBack).Then(() =>
        {
            icon.Object.Destroy();
            if (target.Exists()) Land(target, sound);
        }));
    }

    static void Land(INode target, string sound)
    {
        target.StopMotions(MotionKinds.Size);
        target.Object.Scale = Vector2.One;
        target.ScaleTo(1.5f, 0.2f).Loop(2, Repeat.BackAndForth);
        Rexes.PlaySound.Invoke(sound);
    }
}
