using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Founds a guild with the player as its captain. Names are unique.</summary>
sealed class CreateGuildCommand : PlayerCommand<CreateGuild, GuildLocationResult>
{
    protected override GuildLocationResult Execute(Player player, CreateGuild request)
    {
        var name = NameHelper.Clean(request.Name);
        Require(Context.Guilds.FindOf(player.PlayerId) == null, TavrikStatusCode.NotAllowed);
        Require(NameHelper.IsNameValid(name), TavrikStatusCode.GuildNameLengthInvalid);
        Require(!Context.Guilds.IsNameTaken(name), TavrikStatusCode.GuildExist);

        var guild = new GuildData { Id = Guid.NewGuid().ToString("N")[..8], Name = name, GuildLevel = 1 };
        EditGuildCommand.Edit(guild, request.Description, request.MinRankIndex, request.FlagKey);
        GuildTime.Begin(guild, Now);
        // Otherwise, players could found one guild after the other to skip the time between adventures.
        if (player.Saved.NextGuildAdventure > Now) guild.GuildAdventure.NextStartTime = player.Saved.NextGuildAdventure;
        JoinGuildCommand.Join(guild, player, GuildMemberTitle.Captain);
        Context.Guilds.Add(guild);
        return new();
    }
}
