namespace Tavrik.Server;

/// <summary>The same for a request whose reply tells nothing but that it was done.</summary>
abstract class PlayerCommand<TRequest> : PlayerCommand<TRequest, EmptyResult> where TRequest : class
{
    protected abstract void Change(Player player, TRequest request);

    protected sealed override EmptyResult Execute(Player player, TRequest request)
    {
        Change(player, request);
        return EmptyResult.Empty;
    }
}
