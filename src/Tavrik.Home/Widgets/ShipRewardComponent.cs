namespace Tavrik;

/// <summary>Icons for what a ship can bring. Put them beside a <see cref="ShipComponent"/>, and hide those that don't apply.</summary>
public sealed class ShipRewardComponent : VuzBehaviour
{
    public Image VitalityIcon { get; private set; } = null!;
    public Image GoldIcon { get; private set; } = null!;
    public Image DiamondIcon { get; private set; } = null!;
    public Image ExperienceIcon { get; private set; } = null!;
    public Image RankIcon { get; private set; } = null!;
    public Image StarIcon { get; private set; } = null!;

    protected override void Build() => Frame(98, 64, null, Grid(3, 4,
        VitalityIcon = Icon("Vitality"), GoldIcon = Icon("Gold"), DiamondIcon = Icon("Diamond"),
        ExperienceIcon = Icon("Experience"), RankIcon = Icon("Rank"), StarIcon = Icon("Star")));

    static Image Icon(string name) => Image("Icons/" + name, 30, 30);
}
