namespace Tavrik.Model;

/// <summary>A side of the board.</summary>
[Record]
public enum PlayerSides
{
    MySide, DefenderSide,
}

/// <summary>Whether a deck attacks or defends.</summary>
[Record]
public enum BattleSides
{
    Attack, Defend,
}
