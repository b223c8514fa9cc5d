using Halvex.Networking;

namespace Halvex.Tests.Serving;

// Written by hand, for a message that changes something; the other updaters stay as they are.
partial class DishReadyUpdater
{
    public static readonly ProcessValue<Action<DishReady>> OnDishReady = new();

    public override void Execute(NetworkClient client, object? request, DishReady result, INetworkInfo info) =>
        OnDishReady.Value?.Invoke(result);
}
