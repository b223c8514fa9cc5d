namespace Tavrik.Model;

[Record("d9f51f3c-4b42-4b2e-aa12-9fa3ce8926b7")]
public enum ChestTypes
{
    None, Timer, Challenge, GoldBuying, Ring, Level, Guild, GuildAdventure,
}

/// <summary>The appearance of a chest.</summary>
[Record("65c68b50-9d5b-4796-8341-54c1322da051")]
public enum ChestQuality
{
    Quality1, Quality2, Quality3, Quality4, Quality5, Ring, Gold, Vitality, Diamond,
}

/// <summary>The progress of one of the player's own chests.</summary>
[Record("67ba5b7d-088b-4012-b45e-e4ec826a8b3f")]
public partial class ChestState
{
    public int Value;
    public DateTime StartTime;
    public int Price;
    public int Times;
}
