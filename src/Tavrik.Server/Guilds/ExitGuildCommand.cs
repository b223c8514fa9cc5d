namespace Tavrik.Server;

/// <summary>Leaves the guild. The player loses all rewards that they haven't claimed.</summary>
sealed class ExitGuildCommand : PlayerCommand<ExitGuild>
{
    protected override void Change(Player player, ExitGuild request)
    {
        var guild = Context.Guilds.GetOf(player.PlayerId);
        Require(guild.GuildAdventure.GetPlayingPlayerId(Now) != player.PlayerId, TavrikStatusCode.GuildMemberInAction);
        Context.Guilds.RemoveMember(guild, player.PlayerId);
    }
}
