/*
 * Checks whether a player may enter a guild, adds them to its member list and announces the guild;
 * the overload that takes a GuildData only adds, so its callers must check and announce
 * themselves.
 */
using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Joins a guild immediately if the player has the required rank and the guild isn't full.</summary>
sealed class JoinGuildCommand : PlayerCommand<JoinGuild, GuildLocationResult>
{
    protected override GuildLocationResult Execute(Player player, JoinGuild request)
    {
        Join(Context.Guilds, player, request.GuildId);
        return new();
    }

    public static void Join(Guilds guilds, Player player, string? id)
    {
        Require(guilds.FindOf(player.PlayerId) == null, TavrikStatusCode.NotAllowed);
        var guild = guilds.Find(id);
        Require(guild != null, TavrikStatusCode.GuildNotFound);
        Require(!guild.IsFull, TavrikStatusCode.GuildIsFull);
        // With MinRank 500, a player at 500 gets in and one at 499 doesn't.
        Require(player.Data.BattleRank >= guild.MinRank, TavrikStatusCode.NotEnoughRank);
        Join(guild, player, GuildMemberTitle.Member);
        // Comes after the member is added, because Announce only reaches players on the guild's
        // list.
        guilds.Announce(guild);
    }

    public static void Join(GuildData guild, Player player, GuildMemberTitle title)
    {
        var member = new GuildMemberInfo { Title = title, JoinTime = Now };
        player.FillGuildMemberInfo(member);
        guild.Members.Add(member);
    }
}
