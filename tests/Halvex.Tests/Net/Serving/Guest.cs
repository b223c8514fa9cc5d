namespace Halvex.Tests.Serving;

/// <summary>A client that does something with one kind of message; the others pass by.</summary>
sealed class Guest(Action<DishReady> onReady) : ServingUpdaterFamily
{
    protected override void Update(DishReady message) => onReady(message);
}
