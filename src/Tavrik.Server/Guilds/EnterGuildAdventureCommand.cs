using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>
/// Starts the player's turn in the guild's adventure. Diamonds pay for missing vitality: the request has no field for
/// this, but the client has already asked the player.
/// </summary>
sealed class EnterGuildAdventureCommand : PlayerCommand<EnterGuildAdventure, EnterGuildAdventureResult>
{
    protected override EnterGuildAdventureResult Execute(Player player, EnterGuildAdventure request)
    {
        var guild = Context.Guilds.GetOf(player.PlayerId);
        var adventure = guild.GuildAdventure;
        Require(adventure.IsGuildAdventureStarted(Now) && !adventure.Record.Win, TavrikStatusCode.OutOfTime);
        Require(!adventure.IsPlayerPlaying(Now), TavrikStatusCode.GuildMemberInAction);
        Require(!adventure.IsPlayerPlayed(player.PlayerId), TavrikStatusCode.MaxTimesReached);

        player.StartGame(GameModeEnum.GuildAdventure, adventure.Level, consumeDiamond: true);
        player.Saved.Game.Match = new() { TowerCount = adventure.Record.TowerRest };
        player.Saved.NextGuildAdventure = adventure.NextStartTime;
        var (member, config) = (guild.GetMember(player.PlayerId)!, GuildAdventureConfig.Default!);
        GuildAdventures.Enter(adventure, member);
        (adventure.CurrentPlayerId, adventure.CurrentPlayerName) = (member.Id, member.PlayerName);
        adventure.CurrentEndTime = Now.AddSeconds(config.OneActionDurationS + config.OneActionEndDurationS);
        Context.Guilds.Announce(guild);
        return new() { CurrentEndTime = adventure.CurrentEndTime };
    }
}
