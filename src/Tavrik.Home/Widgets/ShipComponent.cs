namespace Tavrik;

/// <summary>A player's ship, which rocks gently. Its sail shows the player's rank. It is 100 x 90 units large.</summary>
public sealed class ShipComponent : VuzBehaviour
{
    const float RockingWay = 2, RockingSpeed = 1.5f;
    const int SailCount = 12;

    SceneObject _boat = null!;

    public IndexedImage Sail { get; private set; } = null!;

    /// <summary>Whether the sail always shows the rank of the player who is logged in.</summary>
    public bool FixNowShipSail { get; set; }

    /// <summary>Whether the ship lies still instead of rocking.</summary>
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
        // Only the boat inside rocks, because the ship itself can be moved across the map.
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

    void ShowOwnSail() => Sail.UpdateIndex(Math.Max(0, DataCache.GetRankLevel() - 1));
}
