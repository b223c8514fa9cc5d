namespace Tavrik;

/// <summary>The results and the rewards of a won game, from the server's reply.</summary>
public sealed record WinResult
{
    /// <summary>The stars for this game.</summary>
    public int Star { get; init; }

    /// <summary>The stars that are added to the player's total.</summary>
    public int StarAdd { get; init; }

    public int RankAdd { get; init; }

    /// <summary>The rewards in the order in which they are unpacked. None of them is empty.</summary>
    public IReadOnlyList<RewardInfo> Rewards { get; init; } = [];

    public ChestQuality ChestQuality { get; init; }

    /// <summary>The number of towers in the player's own defence, before and after a battle.</summary>
    public (int Old, int New)? Towers { get; init; }

    /// <summary>Called if the player wants the additional reward that is offered with the last one. Null if there is no offer.</summary>
    public Action? AdditionalReward { get; init; }

    public float AdditionalRate { get; init; }

    /// <summary>Whether the servers will stop soon.</summary>
    public bool ServerStopping { get; init; }
}
