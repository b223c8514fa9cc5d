using Tavrik;

namespace TavrikScripts.Functions;

// The player's pets and their page.
public static partial class GuiFunction
{
    /// <summary>Opens all about a pet, from its card.</summary>
    public static void CardPetPressed(FunctionContext? ctx, string card) => Find(card)?.Get<Gui_CardItemBehavior>()?.OpenCardInfoWindow();

    /// <summary>Puts a pet into the first place of the deck, whatever the index says.</summary>
    public static void CardEquipPetPressed(FunctionContext? ctx, string card, int index)
    {
        Rexes.ClosePopupWindows.Invoke();
        View<Gui_PageCardBehavior>()?.EquipCardAction?.Invoke(card, 0);
    }

    /// <summary>Opens the first place of the deck, for a player who has none yet.</summary>
    public static void EquipSlotOpenPressed(FunctionContext? ctx, int index)
    {
        if (Cache.GetEquipPetSlotCount() == 0)
            View<Gui_PageCardBehavior>()?.Slots.GetListItemSafe(index)?.RequestOpenEquipSlot?.Invoke(false);
    }

    public static void DefendEquipOpenPressed(FunctionContext? ctx, int index) => EquipSlotOpenPressed(ctx, index);

    /// <summary>Nothing; scripts that call the next three still run.</summary>
    public static void EquipSlotOpenPressed1(FunctionContext? ctx, int index) { }

    public static void CardIntroPressed(FunctionContext? ctx, string card) { }
    public static void DefendCardDeckPressed(FunctionContext? ctx) { }

    /// <summary>Whether the player reads all about the pet of a card.</summary>
    public static bool CheckItemIsOpen(FunctionContext? ctx, string card) =>
        Find(card)?.Get<Gui_CardItemBehavior>()?.DisplayedData is { } pet && View<CardInfoWindowComponent>()?.ShownPet == pet.Pet;

    public static void ClosePetInfoWindow(FunctionContext? ctx) => View<CardInfoWindowComponent>()?.Close();

    /// <summary>Players hold no cards of sticks, so none has a level.</summary>
    public static bool CheckStickCardLevel(FunctionContext? ctx, string card, int level) => Cache.GetStickItem(card)?.Level == level;

    public static bool CheckPetCardLevel(FunctionContext? ctx, string card, int level) => Cache.GetPetItem(card)?.Level == level;

    /// <summary>Whether a pet is in the player's first deck.</summary>
    public static bool CheckEquipPetCard(FunctionContext? ctx, string card) =>
        Cache.GetPetItem(card) != null && Cache.GetCardDeck(CardDeckTypes.A)?.Cards.Contains(card) == true;
}
