namespace Tavrik.Server;

partial class Player
{
    /// <summary>Whether the player's level has unlocked the deck.</summary>
    public bool HasCardDeck(CardDeckTypes deck) =>
        deck >= 0 && (int)deck < PlayerConfig.Default!.GetCharLevelConfigMinMax(Data.CharacterLevel)?.CardDeckCount
            && GetCardDeck(deck) != null;

    /// <summary>Selects the deck that a battle request names. The client may not have reported the player's choice before.</summary>
    public void ChooseAttackDeck(CardDeckTypes deck)
    {
        if (!HasCardDeck(deck)) throw new TavrikException(TavrikStatusCode.NotAllowed);
        ChangeCardDeck(deck, Data.SelectedDefendCardDeck);
    }
}
