namespace Tavrik;

/// <summary>What a won game has brought the player, as the server tells it.</summary>
public sealed record WonGame
{
    /// <summary>Stars of this game.</summary>
    public int Star { get; init; }

    /// <summary>What they add to the player's best.</summary>
    public int StarAdd { get; init; }

    public int RankAdd { get; init; }

    /// <summary>In the order in which they are unpacked; without empty ones.</summary>
    public IReadOnlyList<RewardInfo> Rewards { get; init; } = [];

    public ChestQuality ChestQuality { get; init; }

    /// <summary>The player's own towers before and after a battle.</summary>
    public (int Old, int New)? Towers { get; init; }

    /// <summary>Offers more with the last reward.</summary>
    public Action? AdditionalReward { get; init; }

    public float AdditionalRate { get; init; }

    /// <summary>The servers will go down soon.</summary>
    public bool ServerStopping { get; init; }
}
