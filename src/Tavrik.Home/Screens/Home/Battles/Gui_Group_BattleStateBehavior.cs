namespace Tavrik;

/// <summary>The player's own battles, both attacks and defences.</summary>
public sealed class Gui_Group_BattleStateBehavior : BattleList<Gui_Item_BattleBehavior>
{
    protected override void SetIndex(Gui_Item_BattleBehavior item, int index) => item.Index = index;
}
