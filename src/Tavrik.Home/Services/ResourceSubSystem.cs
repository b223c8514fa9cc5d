namespace Tavrik.SubSystems;

/// <summary>
/// Makes the items that fill lists and slots. Their name begins the ids by which scripts find their buttons: the card "CardPage_PetGroup_0"
/// is pressed at "CardPage_PetGroup_0_Select".
/// </summary>
public sealed class ResourceSubSystem : VuzModule, IVuzProducer<Gui_CardItemBehavior>, IVuzProducer<ICardItemView>
{
    protected override void OnStart()
    {
        ProvideProducer<Gui_CardItemBehavior>(this);
        ProvideProducer<ICardItemView>(this);
    }

    public Gui_CardItemBehavior Produce(string? name)
    {
        var card = Widgets.Make<Gui_CardItemBehavior>();
        if (!string.IsNullOrEmpty(name)) card.MenuBtn.Id(name + "_Select");
        return card;
    }

    ICardItemView IVuzProducer<ICardItemView>.Produce(string? name) => Produce(name);

    // Whoever asked for an item destroys it.
    bool IVuzProducer<Gui_CardItemBehavior>.Recycle(string? name, Gui_CardItemBehavior product) => false;
    bool IVuzProducer<ICardItemView>.Recycle(string? name, ICardItemView product) => false;
}
