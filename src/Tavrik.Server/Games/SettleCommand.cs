namespace Tavrik.Server;

/// <summary>Settles a game, won or lost.</summary>
abstract class SettleCommand<TRequest, TResult> : PlayerCommand<TRequest, TResult> where TRequest : class where TResult : class
{
    protected abstract GameModeEnum Mode { get; }
    protected abstract (FinishLevelInfo? Info, int Index) Of(TRequest request);
    protected abstract TResult Settle(Player player, FinishLevelInfo info, int index);

    protected sealed override TResult Execute(Player player, TRequest request)
    {
        var (info, index) = Of(request);
        Require(info?.IsDebugging != true || World.Options.Developer, TavrikStatusCode.NotAllowed);
        return player.Settle(Mode, info, index, game => Settle(player, game, index));
    }
}
