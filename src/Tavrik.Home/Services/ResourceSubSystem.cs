namespace Tavrik.SubSystems;

/// <summary>
/// Creates the cards for lists and slots. Scripts find the button of a card by the card's name: the card
/// "CardPage_PetGroup_0" has the button "CardPage_PetGroup_0_Select".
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
        var card = Make<Gui_CardItemBehavior>();
        if (!string.IsNullOrEmpty(name)) card.MenuBtn.Id(name + "_Select");
        return card;
    }

    ICardItemView IVuzProducer<ICardItemView>.Produce(string? name) => Produce(name);

    // Cards aren't reused, so those who have requested one have to destroy it.
    bool IVuzProducer<Gui_CardItemBehavior>.Recycle(string? name, Gui_CardItemBehavior product) => false;
    bool IVuzProducer<ICardItemView>.Recycle(string? name, ICardItemView product) => false;
}
