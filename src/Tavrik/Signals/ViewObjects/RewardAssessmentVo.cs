namespace Tavrik.ClientModel;

/// <summary>
/// The lowest and highest amounts that a chest or a hotpot can contain, for the tip that shows them. Both are 0 if
/// there can't be any.
/// </summary>
[Record("881fcaa7-2248-409e-9761-b7167cafb63e")]
public partial class RewardAssessmentVo
{
    public int HotpotMin, HotpotMax;

    /// <summary>Cards of any rarity.</summary>
    public int CardMin, CardMax;

    public int GoldMin, GoldMax;
    public int RingMin, RingMax;
    public int VitalityMin, VitalityMax;
    public int ExperienceMin, ExperienceMax;
    public int DiamondMin, DiamondMax;

    /// <summary>Rare, epic and legendary cards.</summary>
    public int RCardMin, RCardMax, SRCardMin, SRCardMax, SSRCardMin, SSRCardMax;

    public void Add(RewardAssessmentVo other)
    {
        HotpotMin += other.HotpotMin;
        HotpotMax += other.HotpotMax;
        CardMin += other.CardMin;
        CardMax += other.CardMax;
        GoldMin += other.GoldMin;
        GoldMax += other.GoldMax;
        RingMin += other.RingMin;
        RingMax += other.RingMax;
        VitalityMin += other.VitalityMin;
        VitalityMax += other.VitalityMax;
        ExperienceMin += other.ExperienceMin;
        ExperienceMax += other.ExperienceMax;
        DiamondMin += other.DiamondMin;
        DiamondMax += other.DiamondMax;
        RCardMin += other.RCardMin;
        RCardMax += other.RCardMax;
        SRCardMin += other.SRCardMin;
        SRCardMax += other.SRCardMax;
        SSRCardMin += other.SSRCardMin;
        SSRCardMax += other.SSRCardMax;
    }
}
