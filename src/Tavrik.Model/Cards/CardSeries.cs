namespace Tavrik.Model;

/// <summary>The series that a pet card belongs to.</summary>
[Record]
public enum CardSeries
{
    None, BlackIron, Forest,
}

/// <summary>How a pet card becomes obtainable.</summary>
[Record]
public enum CardUnlockMode
{
    None, UnlockInCommonChest, UnlockInSpecificChest, UnlockInQuest,
}
