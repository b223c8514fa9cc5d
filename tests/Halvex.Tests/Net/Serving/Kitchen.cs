namespace Halvex.Tests.Serving;

/// <summary>A server that takes orders.</summary>
sealed class Kitchen : ServingServer
{
    protected override OrderResult Answer(Order request) => new() { Note = $"one {request.Dish}" };
}
