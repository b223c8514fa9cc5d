/*
 * Starts the adventure of the player's guild if their title, the start time and the difficulty
 * permit it.
 */
using Tavrik.GuildModel;

namespace Tavrik.Server;

sealed class StartGuildAdventureCommand : PlayerCommand<StartGuildAdventure, StartGuildAdventureResult>
{
    protected override StartGuildAdventureResult Execute(Player player, StartGuildAdventure request)
    {
        var guild = Context.Guilds.GetOf(player.PlayerId);
        // GetOf finds the guild by its member list, so GetMember has an entry to return.
        Require(GuildMemberHelper.CanStartGuildAdventure(guild.GetMember(player.PlayerId)!.Title), TavrikStatusCode.InsufficientGuildTitle);
        Require(guild.GuildAdventure.CanGuildAdventureStart(Now), TavrikStatusCode.TimeIsNotUp);
        // There are settings for harder adventures, but players can't choose them.
        Require(request.Difficulty <= LevelDifficulty.Hard, TavrikStatusCode.RequestIsInvalid);
        GuildAdventures.Start(guild, request.Difficulty, player.Random.Next(), Now);
        // Marks the guild for Store and sends the started adventure to members who are online.
        Context.Guilds.Announce(guild);
        return new();
    }
}
