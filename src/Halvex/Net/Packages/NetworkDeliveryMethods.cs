namespace Halvex.Networking;

/// <summary>
/// How a message is delivered. Requests and replies use <see cref="ReliableOrdered"/>, which is also the default. All
/// other methods are for notifications.
/// </summary>
public enum NetworkDeliveryMethods { Default, Unreliable, UnreliableSequenced, ReliableUnordered, ReliableSequenced, ReliableOrdered }
