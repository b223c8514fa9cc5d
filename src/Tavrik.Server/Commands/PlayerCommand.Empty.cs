namespace Tavrik.Server;

/// <summary>A command for a logged-in player whose reply contains no data.</summary>
abstract class PlayerCommand<TRequest> : PlayerCommand<TRequest, EmptyResult> where TRequest : class
{
    protected abstract void Change(Player player, TRequest request);

    protected sealed override EmptyResult Execute(Player player, TRequest request)
    {
        Change(player, request);
        return EmptyResult.Empty;
    }
}
