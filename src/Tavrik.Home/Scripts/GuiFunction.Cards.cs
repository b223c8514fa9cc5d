using Tavrik;

namespace TavrikScripts.Functions;

// The page with the player's pets.
partial class GuiFunction
{
    /// <summary>Opens the details of a pet, as if the player had pressed its card.</summary>
    public static void CardPetPressed(FunctionContext? ctx, string card) => Find(card)?.Get<Gui_CardItemBehavior>()?.OpenCardInfoWindow();

    /// <summary>Puts a pet into the first slot of the deck. The index is ignored.</summary>
    public static void CardEquipPetPressed(FunctionContext? ctx, string card, int index)
    {
        Rexes.ClosePopupWindows.Invoke();
        View<Gui_PageCardBehavior>()?.EquipCardAction?.Invoke(card, 0);
    }

    /// <summary>Unlocks the first slot of the deck. If the player already has one, nothing happens.</summary>
    public static void EquipSlotOpenPressed(FunctionContext? ctx, int index)
    {
        if (DataCache.GetEquipPetSlotCount() == 0)
            View<Gui_PageCardBehavior>()?.Slots.GetListItemSafe(index)?.RequestOpenEquipSlot?.Invoke(false);
    }

    /// <summary>Whether the player's level allows one more slot in the deck than they have.</summary>
    public static bool CanOpenEquipSlot(FunctionContext? ctx) =>
        DataCache.GetEquipPetSlotCount() is var count && count < GameDataCache.MaxEquipPetSlot && DataCache.CanPetSlotOpen(count);

    public static void DefendEquipOpenPressed(FunctionContext? ctx, int index) => EquipSlotOpenPressed(ctx, index);

    /// <summary>Does nothing, like the next two functions. They only exist so that scripts can still call them.</summary>
    public static void EquipSlotOpenPressed1(FunctionContext? ctx, int index) { }

    public static void CardIntroPressed(FunctionContext? ctx, string card) { }
    public static void DefendCardDeckPressed(FunctionContext? ctx) { }

    /// <summary>Whether the details of this card's pet are open.</summary>
    public static bool CheckItemIsOpen(FunctionContext? ctx, string card) =>
        Find(card)?.Get<Gui_CardItemBehavior>()?.DisplayedData is { } pet && View<CardInfoWindowComponent>()?.ShownPet == pet.Pet;

    public static void ClosePetInfoWindow(FunctionContext? ctx) => View<CardInfoWindowComponent>()?.Close();

    /// <summary>Always false, because players have no cards of sticks.</summary>
    public static bool CheckStickCardLevel(FunctionContext? ctx, string card, int level) => DataCache.GetStickItem(card)?.Level == level;

    public static bool CheckPetCardLevel(FunctionContext? ctx, string card, int level) => DataCache.GetPetItem(card)?.Level == level;

    /// <summary>Whether a pet is in the player's first deck.</summary>
    public static bool CheckEquipPetCard(FunctionContext? ctx, string card) =>
        DataCache.GetPetItem(card) != null && DataCache.GetCardDeck(CardDeckTypes.A)?.Cards.Contains(card) == true;
}
