namespace Tavrik.Server;

partial class Player
{
    /// <summary>Whether the player's level has room for the deck.</summary>
    public bool HasCardDeck(CardDeckTypes deck) =>
        deck >= 0 && (int)deck < PlayerConfig.Default!.GetCharLevelConfigMinMax(Data.CharacterLevel)?.CardDeckCount
            && GetCardDeck(deck) != null;
}
