using TavrikScripts.GuiComponent;

namespace Tavrik.SubSystems;

/// <summary>Tells the service mapper what is special about views. A new one that needs it gets a line here.</summary>
public sealed class MappingSubSystem : VuzModule
{
    protected override void OnStart()
    {
        // A scene has many of these: nobody who asks for one is handed any.
        Mapper.DoNotProvide<Gui_CardItemBehavior>();
        Mapper.DoNotProvide<GamePetComponent>();
        Mapper.DoNotProvide<GameBuffComponent>();
        Mapper.DoNotProvide<ScreenDragPageComponent>();

        // Each view gets a mediator of its own.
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
