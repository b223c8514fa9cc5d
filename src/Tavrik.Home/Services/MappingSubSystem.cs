using TavrikScripts.GuiComponent;

namespace Tavrik.SubSystems;

/// <summary>Registers all views that have a mediator or that occur several times in a scene. Add a line for each new one.</summary>
public sealed class MappingSubSystem : VuzModule
{
    protected override void OnStart()
    {
        // A scene contains many of these, so nobody can get one by its type.
        Mapper.DoNotProvide<Gui_CardItemBehavior>();
        Mapper.DoNotProvide<GamePetComponent>();
        Mapper.DoNotProvide<GameBuffComponent>();
        Mapper.DoNotProvide<ScreenDragPageComponent>();

        // Each view has its own mediator.
        Listeners += Mapper.ProvideMediator<Gui_HeaderBehavior, Gui_HeaderMediator>();
        Listeners += Mapper.ProvideMediator<Gui_MainUIBehavior, Gui_MainUIMediator>();
        Listeners += Mapper.ProvideMediator<Gui_PageHomeBehavior, Gui_PageHomeMediator>();
        Listeners += Mapper.ProvideMediator<Gui_Slot_CookingBehavior, Gui_Slot_CookingMediator>();
        Listeners += Mapper.ProvideMediator<Gui_Slot_HotpotBehavior, Gui_Slot_HotpotMediator>();
        Listeners += Mapper.ProvideMediator<Gui_Item_HotpotBehavior, Gui_Item_HotpotMediator>();
        Listeners += Mapper.ProvideMediator<Gui_PageCardBehavior, Gui_PageCardMediator>();
        Listeners += Mapper.ProvideMediator<Gui_Slot_EquipBehavior, Gui_Slot_EquipMediator>();
        Listeners += Mapper.ProvideMediator<Gui_CardItemBehavior, Gui_CardItemMediator>();
    }
}
