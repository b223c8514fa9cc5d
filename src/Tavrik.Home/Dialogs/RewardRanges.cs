namespace Tavrik;

/// <summary>Shows the possible content of a hotpot or a chest: an icon for each kind, with the smallest and the largest amount.</summary>
public sealed class RewardRanges : Component
{
    readonly List<(SceneObject Row, Label Text)> _rows = [];

    /// <summary>Returns whether there is anything to show.</summary>
    public bool Show(RewardAssessmentVo ranges)
    {
        ReadOnlySpan<(int Min, int Max)> all =
        [
            (ranges.HotpotMin, ranges.HotpotMax), (ranges.CardMin, ranges.CardMax), (ranges.GoldMin, ranges.GoldMax),
            (ranges.RingMin, ranges.RingMax), (ranges.VitalityMin, ranges.VitalityMax), (ranges.ExperienceMin, ranges.ExperienceMax),
            (ranges.DiamondMin, ranges.DiamondMax), (ranges.RCardMin, ranges.RCardMax), (ranges.SRCardMin, ranges.SRCardMax),
            (ranges.SSRCardMin, ranges.SSRCardMax),
        ];
        var hasAny = false;
        for (var i = 0; i < all.Length; i++)
        {
            var (row, text) = _rows[i];
            row.Active = all[i] != (0, 0);
            text.Text = TextOf(all[i].Min, all[i].Max);
            hasAny |= row.Active;
        }
        return hasAny;
    }

    /// <summary>Returns the text for a range, such as "3-8". It is a single number if the other one is 0 or the same.</summary>
    public static string TextOf(int min, int max) => min == 0 || max == 0 || min == max
        ? $"{Math.Max(min, max):#,0}" : $"{min:#,0}-{max:#,0}";

    /// <summary>Returns the icon for a part of a reward. The plate of a rarity gets a paw, because it stands for pets of that rarity.</summary>
    public static Image Icon(string key, float size)
    {
        var icon = Image(key, size, size);
        if (key.StartsWith("Cards/Plate", StringComparison.Ordinal))
            icon.Object.With(Image("Nav/Pets", size * 2 / 3, size * 2 / 3).Center(down: -2));
        return icon;
    }

    protected override void Build()
    {
        var flow = Object.Add<Flow>();
        (flow.Columns, flow.Spacing) = (2, new(10, 4));
        foreach (var icon in (ReadOnlySpan<string>)["Home/Hotpot", "HotpotTypes/Card", "Icons/Gold", "Icons/Ring", "Icons/Vitality",
            "Icons/Experience", "Icons/Diamond", "Cards/PlateRare", "Cards/PlateEpic", "Cards/PlateLegend"])
        {
            var picture = Icon(icon, 30).Left();
            var text = Label("", 22, Palette.Ink, 76, 28, Align.Left).Left(36);
            _rows.Add((Box(112, 32, picture, text), text));
            Object.With(_rows[^1].Row);
        }
    }
}
