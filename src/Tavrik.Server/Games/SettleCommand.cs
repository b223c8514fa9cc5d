namespace Tavrik.Server;

/// <summary>Answers the request that reports the end of a game, won or lost.</summary>
abstract class SettleCommand<TRequest, TResult> : PlayerCommand<TRequest, TResult> where TRequest : class where TResult : class
{
    protected abstract GameModeEnum Mode { get; }
    protected abstract (FinishLevelInfo? Info, int Index) GetResult(Player player, TRequest request);
    protected abstract TResult Settle(Player player, FinishLevelInfo info, int index);

    protected sealed override TResult Execute(Player player, TRequest request)
    {
        var (info, index) = GetResult(player, request);
        Require(info?.IsDebugging != true || Context.Options.Developer, TavrikStatusCode.NotAllowed);
        return player.Settle(Mode, info, index, game =>
        {
            var result = Settle(player, game, index);
            if (game.Cancelled) return result;
            var played = new GamePlayed(Mode, game, GetStar(result), player.Saved.Game.Player);
            player.Count(played);
            GuildPoints.Add(Context.Guilds, player, played);
            return result;
        });
    }

    /// <summary>The stars won in a battle, which count for quests and guild points. Other games return 0.</summary>
    protected virtual int GetStar(TResult result) => 0;
}
