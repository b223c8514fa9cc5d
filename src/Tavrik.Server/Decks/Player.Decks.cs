namespace Tavrik.Server;

partial class Player
{
    /// <summary>Whether the player's level has room for the deck.</summary>
    public bool HasCardDeck(CardDeckTypes deck) =>
        deck >= 0 && (int)deck < PlayerConfig.Default!.GetCharLevelConfigMinMax(Data.CharacterLevel)?.CardDeckCount
            && GetCardDeck(deck) != null;

    /// <summary>The client tells a choice when it is used at the latest.</summary>
    public void ChooseAttackDeck(CardDeckTypes deck)
    {
        if (!HasCardDeck(deck)) throw new TavrikException(TavrikStatusCode.NotAllowed);
        ChangeCardDeck(deck, Data.SelectedDefendCardDeck);
    }
}
