/*
 * Gives one of the player's decks another profession.
 */
namespace Tavrik.Server;

sealed class ChangeProfessionCommand : PlayerCommand<ChangeProfession>
{
    protected override void Change(Player player, ChangeProfession request)
    {
        Require(player.HasCardDeck(request.CardDeck), TavrikStatusCode.NotAllowed);
        // The profession must be in the game's configuration for decks and also among those that
        // this player has unlocked.
        var isUnlocked = PlayerConfig.Default!.CardDeckProfessions.Contains(request.Profession)
            && player.Data.CharacterAbility.Professions.Contains(request.Profession);
        Require(isUnlocked, TavrikStatusCode.ProfessionNotUnLocked);
        player.ChangeProfession(request.CardDeck, request.Profession);
    }
}
