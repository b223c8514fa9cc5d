using static Stage.Widgets;

namespace Tavrik;

/// <summary>A player's ship, 100 x 90 units large: its sail shows his rank, and it rocks gently wherever it lies or sails.</summary>
public sealed class ShipComponent : VuzBehaviour
{
    const float RockingWay = 2, RockingSpeed = 1.5f;
    const int SailCount = 12;

    SceneObject _boat = null!;

    public IndexedImage Sail { get; private set; } = null!;

    /// <summary>The sail follows the rank of the player himself.</summary>
    public bool FixNowShipSail { get; set; }

    /// <summary>Lies still.</summary>
    public bool FixShipPos { get; set; }

    /// <param name="index">The rank, from 0.</param>
    public void SetShipSailTransfrom(int index) => Sail.UpdateIndex(index);

    protected override void Build()
    {
        Object.Size = new(100, 90);
        var sail = Image("Ship/Sail1").Fill();
        string[] sails = [.. Enumerable.Range(1, SailCount).Select(static rank => $"Ship/Sail{rank}")];
        Sail = sail.Object.Add(new IndexedImage { Sprites = sails });
        ShowOwnSail();
        // What travels is the ship itself, so only the boat in it rocks.
        Object.With(_boat = Box(0, 0, Image("Ship/Hull").Fill(), sail, Image("Ship/Wake").Fill()).Fill());
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            if (FixNowShipSail) ShowOwnSail();
        });
    }

    protected override void OnUpdate()
    {
        if (!FixShipPos) _boat.Y = MathF.Cos((float)Theatre.Time * RockingSpeed) * -RockingWay;
    }

    void ShowOwnSail() => Sail.UpdateIndex(Math.Max(0, TavrikClientGlobal.DataCache.GetRankLevel() - 1));
}
