namespace Halvex.Tests.Serving;

/// <summary>Updaters for a client that only handles one kind of message.</summary>
sealed class DishReadyUpdater(Action<DishReady> onReady) : ServingUpdaterFamily
{
    protected override void Update(DishReady message) => onReady(message);
}
