namespace Tavrik.SubSystems;

/// <summary>
/// Creates the items of lists and slots. Scripts find an item by its name, and its buttons by ids that begin with this name: the stove
/// "HomePage_CookingSlot_1" has the button "HomePage_CookingSlot_1_Open".
/// </summary>
public sealed class ResourceSubSystem : VuzModule
{
    protected override void OnStart()
    {
        ProvideItem<Gui_CardItemBehavior>();
        ProvideProducer(new ItemProducer<ICardItemView, Gui_CardItemBehavior>());
        ProvideItem<Gui_Slot_CookingBehavior>();
        ProvideItem<Gui_Slot_HotpotBehavior>();
        ProvideItem<Gui_Item_BattleBehavior>();
        ProvideItem<Gui_Item_TVBattleBehavior>();
        ProvideItem<Gui_Item_TVCardBehavior>();
        ProvideItem<Gui_Item_CastleBehavior>();
        ProvideItem<Gui_Item_HotpotBehavior>();
        ProvideItem<AdditionBoxComponent>();
        ProvideItem<Gui_Item_MailBehavior>();
    }

    void ProvideItem<T>() where T : Component, new() => ProvideProducer(new ItemProducer<T, T>());

    sealed class ItemProducer<T, TView> : IVuzProducer<T> where T : class where TView : Component, T, new()
    {
        public T Produce(string? name)
        {
            var item = Make<TView>();
            if (string.IsNullOrEmpty(name)) return item;
            foreach (var part in item.Object.FindAll<VuzComponent>(alsoInactive: true)) part.Id = $"{name}_{part.Id}";
            return item.Id(name);
        }

        // Items aren't reused, so those who have requested one have to destroy it.
        public bool Recycle(string? name, T product) => false;
    }
}
