namespace Tavrik;

/// <summary>Battles of others that are worth watching.</summary>
public sealed class Gui_Group_TVBattleBehavior : BattleList<Gui_Item_TVBattleBehavior>
{
    /// <summary>Whether anything is shown already.</summary>
    public bool IsFresh => ItemCount > 0;
}
