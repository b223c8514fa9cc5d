namespace Tavrik.Model;

/// <summary>A visual effect, which appears in one place or flies to its target.</summary>
[Record("dcf692d7-226e-4498-8f50-7468556fead4")]
public partial class EffectActorInfo
{
    public int OrderInLayer;
    public bool SoundEnabled;
    public EffectEmitterInfo Main;
    public EffectEmitterInfo ExtraImpact;
}

/// <summary>The template of a visual effect, with the number, duration and size of its copies.</summary>
[Record("2ab9e816-b652-4022-88f5-5c7c3a338d34")]
public partial class EffectEmitterInfo
{
    public string Effect;
    public float LifeSpan;
    public float DelayTimeSpan;
    public float Scale;
    public int Count;
    public float AreaRange;
    public float CurvePower;
}
