namespace Tavrik;

/// <summary>The player's battles: whom he has attacked, and who has come to his stall.</summary>
public sealed class Gui_Group_BattleStateBehavior : BattleList<Gui_Item_BattleBehavior>
{
    protected override void Place(Gui_Item_BattleBehavior item, int index) => item.Index = index;
}
