namespace Tavrik.Helpers;

/// <summary>A reward in the form that views need.</summary>
public sealed class RewardVo
{
    public string? Key;
    public ResourceType Type;

    /// <summary>A currency, card, hotpot or key, depending on the type.</summary>
    public object? Data;

    /// <summary>The number that the player has.</summary>
    public int TotalCount;

    /// <summary>The number that the player receives.</summary>
    public int Count;
}

public enum ResourceType
{
    None, Currency, Pet, Stick, Skill, InventoryItem, Level, Hotpot, Food, GameSystem, Piece, Profession, Custom,
}
