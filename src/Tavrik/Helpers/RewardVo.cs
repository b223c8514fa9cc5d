namespace Tavrik.Helpers;

/// <summary>A reward as a view shows it.</summary>
public sealed class RewardVo
{
    public string? Key;
    public ResourceType Type;

    /// <summary>A currency, card, hotpot or key, as the type says.</summary>
    public object? Data;

    /// <summary>What the player has of it.</summary>
    public int TotalCount;

    /// <summary>What he gets.</summary>
    public int Count;
}

public enum ResourceType
{
    None, Currency, Pet, Stick, Skill, InventoryItem, Level, Hotpot, Food, GameSystem, Piece, Profession, Custom,
}
