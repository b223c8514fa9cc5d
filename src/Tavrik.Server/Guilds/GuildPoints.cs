/*
 * Turns a player's event into points, which count three times: for the player's weekly counter of
 * that type, for their contribution as a member and, scaled by a rate, for the guild's experience.
 * That experience can raise the guild's level.
 */
using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Gives guilds points for what their members do.</summary>
static class GuildPoints
{
    /// <summary>
    /// Does nothing if the event earns no points or the player has no guild.
    /// </summary>
    public static void Add(Guilds guilds, Player player, PlayerEvent playerEvent)
    {
        if (GuildConfig.Default is not { } config || GetPoints(playerEvent, config) is not (var type, > 0 and var points)) return;
        if (guilds.FindOf(player.PlayerId) is not { } guild) return;
        // The old week has to end first, or these points would be mixed with those of the week
        // before.
        player.EndGuildWeekIfOver(guild);
        player.AddGuildPoints(type, points);
        guild.GetMember(player.PlayerId)!.Contribution += points;
        // The cast drops fractions: 5 points at a rate of 0.5 add 2.
        guild.Experience += (int)(points * config.GuildExpRate);
        // Experience is counted from the start of the current level.
        while (guild.GetExperienceMax() is > 0 and var needed && guild.Experience >= needed)
        {
            // The surplus carries over, and one event can raise several levels. With 120
            // experience and 100 needed, 20 remain.
            guild.Experience -= needed;
            guild.GuildLevel++;
        }
        guilds.MarkChanged(guild);
    }

    /// <summary>
    /// Lost games and modes not listed return the default with 0 points, which the caller's pattern
    /// rejects.
    /// </summary>
    static (PlayerGuildRewardTypes Type, int Points) GetPoints(PlayerEvent playerEvent, GuildConfig config) => playerEvent switch
    {
        OfferClaimed offer => (PlayerGuildRewardTypes.OfferQuest, offer.IsWeekly ? config.PointWeeklyOffer : config.PointDailyOffer),
        GamePlayed { Info.IsWon: true } game => game.Mode switch
        {
            GameModeEnum.ChallengeBattle =>
                (PlayerGuildRewardTypes.Challenge, game.Star == 3 ? config.PointChallengeStar3 : config.PointChallenge),
            GameModeEnum.ResourceIsland => (PlayerGuildRewardTypes.ResIsland, config.PointResIsland),
            GameModeEnum.Level => (PlayerGuildRewardTypes.Adventure, config.PointNormalLevel),
            GameModeEnum.SoloAdventure => (PlayerGuildRewardTypes.Adventure, config.PointSoloAdventure),
            GameModeEnum.BlackIronActivity => (PlayerGuildRewardTypes.Adventure, config.PointBlackIronDefense),
            _ => default,
        },
        _ => default,
    };
}
