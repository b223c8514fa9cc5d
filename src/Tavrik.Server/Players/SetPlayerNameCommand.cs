/*
 * Renames a player after the cleaned name has passed the validity check and no other stored player
 * has it. The name column itself is written later, by Players.Store.
 */
namespace Tavrik.Server;

/// <summary>Sets the player's name. Names are unique.</summary>
sealed class SetPlayerNameCommand : PlayerCommand<SetPlayerName, SetPlayerNameResult>
{
    protected override SetPlayerNameResult Execute(Player player, SetPlayerName request)
    {
        var name = NameHelper.Clean(request.Name);
        Require(NameHelper.IsNameValid(name), TavrikStatusCode.PlayerNameLengthInvalid);
        // The player's own id is excluded, so setting the current name again passes.
        Require(!Context.Players.IsNameTaken(name, player.PlayerId), TavrikStatusCode.PlayerNameHadBeenUsed);

        player.Data.PlayerNameCreated = true;
        player.UpdatePlayerName(name, player.PlayerPubId!, isForce: false);
        return new() { IsSuccessed = true };
    }
}
