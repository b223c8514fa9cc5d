namespace Tavrik.Server;

/// <summary>Settles the player's turn in the guild's adventure. A late report still counts until the next adventure starts.</summary>
sealed class FinishGuildAdventureCommand : SettleCommand<FinishGuildAdventure, FinishGuildAdventureResult>
{
    protected override GameModeEnum Mode => GameModeEnum.GuildAdventure;
    protected override (FinishLevelInfo?, int) GetResult(Player player, FinishGuildAdventure request) => (request.Info, 0);

    protected override FinishGuildAdventureResult Settle(Player player, FinishLevelInfo info, int index)
    {
        var result = new FinishGuildAdventureResult { Star = info.IsWon ? 3 : 0, GameResVersion = Context.Versions.Resources };
        player.ReduceStrengthening(player.Saved.Game.Player.Cards);
        var guild = Context.Guilds.FindOf(player.PlayerId);
        // If the next adventure has started, the player's turn isn't in it.
        if (guild?.GuildAdventure is not { } adventure || adventure.GetPlayer(player.PlayerId) is not { IsFinished: false } turn)
            return result;

        // No more towers can count than stood when the turn began. Turns from earlier versions of the game don't know this number.
        var standing = player.Saved.Game.Match?.TowerCount ?? adventure.Record.TowerTotal;
        var towers = Math.Min(info.TowerCount - info.TargetRests, standing);
        GuildAdventures.Report(adventure, turn, towers, BattleConfig.Default!.LimitScore(info.Score));
        if (adventure.CurrentPlayerId == player.PlayerId) (adventure.CurrentPlayerId, adventure.CurrentPlayerName) = (0, "");
        Context.Guilds.Announce(guild);
        return result;
    }
}
