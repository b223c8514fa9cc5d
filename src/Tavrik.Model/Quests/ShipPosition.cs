namespace Tavrik.QuestModel;

[Record("1fb1e55b-c013-437d-a504-9e6196897259")]
public partial class ShipPositionItem
{
    public ShipPositionTypes Type;
    public string Key;
}

/// <summary>The kinds of places where the player's ship can be.</summary>
[Record("082d999b-e2ec-4097-a2e9-bf5a77de8a44")]
public enum ShipPositionTypes
{
    Homeland, MainLineLevel, Site,
}
