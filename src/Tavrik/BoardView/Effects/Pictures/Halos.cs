/*
 * Plays short effects on pictures that their creator supplies. HaloEffect3 runs once from its
 * start and then destroys its object, while the other two wait for a call and can be played again.
 * HighlightEfect leaves the blinking to EffectHelper, and StickSiblingPopEffect returns its sparks
 * to remembered positions before each run.
 */
namespace Tavrik.Game;

/// <summary>Shows three growing rings, one after the other, then destroys itself.</summary>
public sealed class HaloEffect3 : Component
{
    public required SceneObject Halo1 { get; init; }
    public required SceneObject Halo2 { get; init; }
    public required SceneObject Halo3 { get; init; }
    public float BeginScale { get; set; }
    public float TargetScale { get; set; } = 3;
    public float ScaleDuration { get; set; } = 0.5f;
    /// <summary>
    /// The delay from the start of one ring to the start of the next. It is shorter than
    /// ScaleDuration, so the rings overlap: they start at 0, 0.3 and 0.6 seconds and end at 0.5,
    /// 0.8 and 1.1.
    /// </summary>
    public float SpanDuration { get; set; } = 0.3f;

    public void DoEffect1() => Grow(Halo1, DoEffect2);
    public void DoEffect2() => Grow(Halo2, DoEffect3);
    public void DoEffect3() => Grow(Halo3, null);

    protected override void OnStart()
    {
        // Hides the rings until Grow shows each in its turn.
        Halo1.Active = Halo2.Active = Halo3.Active = false;
        DoEffect1();
    }

    void Grow(SceneObject halo, Action? next)
    {
        halo.Active = true;
        halo.Position = default;
        halo.Scale = new(BeginScale);
        halo.ScaleTo(TargetScale, ScaleDuration, Ease.Linear).Then(() =>
        {
            halo.Active = false;
            // Only the last ring has no successor. All take equally long, so the others are done
            // by then.
            if (next == null) Object.Destroy();
        });
        if (next != null) this.After(SpanDuration, next);
    }
}

/// <summary>A blinking picture that draws attention.</summary>
public sealed class HighlightEfect : Component
{
    public required Image Img { get; init; }

    public void Play()
    {
        Active = true;
        EffectHelper.LightEffect(Img, true);
    }

    public void Stop()
    {
        Active = false;
        EffectHelper.LightEffect(Img, false);
    }
}

/// <summary>Four sparks that fly out of a cell to its sides.</summary>
public sealed class StickSiblingPopEffect : Component
{
    const float Way = 0.6f;

    Vector3 _up, _down, _left, _right;

    public required Sprite SiblingEffectUp { get; init; }
    public required Sprite SiblingEffectDown { get; init; }
    public required Sprite SiblingEffectLeft { get; init; }
    public required Sprite SiblingEffectRight { get; init; }

    public void SiblingPopEffect()
    {
        Active = true;
        Fly(SiblingEffectUp, _up, 0, Way);
        Fly(SiblingEffectDown, _down, 0, -Way);
        Fly(SiblingEffectLeft, _left, -Way, 0);
        // All sparks take equally long, so the end of this one is the end of all.
        Fly(SiblingEffectRight, _right, Way, 0).Then(() => Active = false);
    }

    protected override void OnCreate()
    {
        // MoveBy shifts the sparks, so without these positions each run would start 0.6 further
        // out.
        _up = SiblingEffectUp.Object.Position;
        _down = SiblingEffectDown.Object.Position;
        _left = SiblingEffectLeft.Object.Position;
        _right = SiblingEffectRight.Object.Position;
        Active = false;
    }

    static Motion Fly(Sprite spark, Vector3 from, float x, float y)
    {
        spark.StopMotions(MotionKinds.Placement | MotionKinds.Color);
        spark.Object.Position = from;
        spark.Color = Color.White;
        spark.MoveBy(x, y, 0.3f);
        // Fades from 0.2 to 0.8 seconds, while the movement ends at 0.3.
        return spark.AlphaTo(0, 0.6f, Ease.Linear).Delay(0.2f);
    }
}
