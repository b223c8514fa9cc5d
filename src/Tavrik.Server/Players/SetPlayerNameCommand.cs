using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Sets the player's name. Names are unique and have the same length limits as the names of guilds.</summary>
sealed class SetPlayerNameCommand : PlayerCommand<SetPlayerName, SetPlayerNameResult>
{
    protected override SetPlayerNameResult Execute(Player player, SetPlayerName request)
    {
        var name = request.Name?.Trim() ?? "";
        var limits = GuildConfig.Default!;
        Require(NameHelper.IsTextWidthValid(name, limits.GuildNameLengthMin, limits.GuildNameLengthMax),
            TavrikStatusCode.PlayerNameLengthInvalid);
        Require(!Context.Players.IsNameTaken(name, player.PlayerId), TavrikStatusCode.PlayerNameHadBeenUsed);

        player.Data.PlayerNameCreated = true;
        player.UpdatePlayerName(name, player.PlayerPubId!, isForce: false);
        return new() { IsSuccessed = true };
    }
}
