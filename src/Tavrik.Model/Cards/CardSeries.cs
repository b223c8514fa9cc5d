namespace Tavrik.Model;

[Record]
public enum CardSeries
{
    None, BlackIron, Forest,
}

/// <summary>How players can get the cards of a pet.</summary>
[Record]
public enum CardUnlockMode
{
    None, UnlockInCommonChest, UnlockInSpecificChest, UnlockInQuest,
}
