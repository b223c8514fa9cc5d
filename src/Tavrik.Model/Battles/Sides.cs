namespace Tavrik.Model;

/// <summary>A side of the board.</summary>
[Record]
public enum PlayerSides
{
    MySide, DefenderSide,
}

/// <summary>A half of a player's set-up.</summary>
[Record]
public enum BattleSides
{
    Attack, Defend,
}
