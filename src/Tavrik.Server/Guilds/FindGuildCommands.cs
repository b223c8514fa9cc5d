/*
 * Finds guilds for players who look for one: recommendations, a search and the details of a single
 * guild. The two lists hold at most 20 brief entries, while the details return the guild itself.
 */
namespace Tavrik.Server;

/// <summary>Lists guilds that the player can join.</summary>
sealed class GetRecommendedGuildsCommand : PlayerCommand<GetRecommendedGuilds, GetRecommendedGuildsResult>
{
    /// <summary>
    /// The guilds with the highest minimum rank come first, so those that the player only just
    /// qualifies for aren't cut off by the limit.
    /// </summary>
    protected override GetRecommendedGuildsResult Execute(Player player, GetRecommendedGuilds request) => new()
    {
        Guilds = [.. Context.Guilds.All.Where(guild => !guild.IsFull && guild.MinRank <= player.Data.BattleRank)
            .OrderByDescending(guild => guild.MinRank).Take(20).Select(guild => guild.MakeBriefInfo())],
    };
}

/// <summary>Searches for guilds by a part of the name, in the language of this machine, or by the complete id.</summary>
sealed class SearchGuildCommand : PlayerCommand<SearchGuild, GetRecommendedGuildsResult>
{
    protected override GetRecommendedGuildsResult Execute(Player player, SearchGuild request)
    {
        // A missing or blank keyword finds nothing. Without that case, it would match all guilds,
        // because every name contains the empty text.
        var keyword = request.Keyword?.Trim() ?? "";
        return new()
        {
            Guilds = keyword == "" ? [] : [.. Context.Guilds.All
                .Where(guild => guild.Id == keyword || NameHelper.GetGuildName(guild.Id, guild.Name)
                    .Contains(keyword, StringComparison.OrdinalIgnoreCase))
                .Take(20).Select(guild => guild.MakeBriefInfo())],
        };
    }
}

sealed class GetGuildDataCommand : PlayerCommand<GetGuildData, GetGuildDataResult>
{
    protected override GetGuildDataResult Execute(Player player, GetGuildData request)
    {
        // An unknown id is refused with an error instead of an empty result.
        var guild = Context.Guilds.Find(request.GuildId);
        Require(guild != null, TavrikStatusCode.GuildNotFound);
        return new() { Guild = guild };
    }
}
