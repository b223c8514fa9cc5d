/*
 * Lets a captain edit their guild and announces the result. The checks and assignments are in a
 * static method that founding a guild uses too, so both accept the same values.
 */
using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Changes the guild's description, flag and minimum rank. Only the captain can do this.</summary>
sealed class EditGuildCommand : PlayerCommand<EditGuild>
{
    protected override void Change(Player player, EditGuild request)
    {
        var guild = Context.Guilds.GetOf(player.PlayerId);
        Require(guild.GetMember(player.PlayerId)!.Title == GuildMemberTitle.Captain, TavrikStatusCode.InsufficientGuildTitle);
        Edit(guild, request.Description, request.MinRankIndex, request.FlagKey);
        Context.Guilds.Announce(guild);
    }

    /// <summary>
    /// Doesn't check titles or announce anything; that is up to the caller. All checks precede the
    /// assignment, so a refused edit changes no field.
    /// </summary>
    public static void Edit(GuildData guild, string? description, int minRankIndex, string? flag)
    {
        var config = GuildConfig.Default!;
        description = NameHelper.Clean(description);
        Require(NameHelper.IsTextWidthValid(description, 0, config.GuildDescLengthMax), TavrikStatusCode.GuildDescLengthInvalid);
        // The index comes from the client; if it finds no rank, the request is refused below.
        var rank = BattleConfig.Default!.RankConfigs.GetListItemSafe(minRankIndex);
        Require(rank != null && config.GuildFlags.Contains(flag!), TavrikStatusCode.RequestIsInvalid);
        (guild.Description, guild.IconKey, guild.MinRankIndex, guild.MinRank) = (description, flag!, minRankIndex, rank.Rank);
    }
}
