namespace Tavrik;

/// <summary>Battles between other players that are worth watching.</summary>
public sealed class Gui_Group_TVBattleBehavior : BattleList<Gui_Item_TVBattleBehavior>
{
    /// <summary>Whether the list contains any battles.</summary>
    public bool IsFresh => ItemCount > 0;
}
