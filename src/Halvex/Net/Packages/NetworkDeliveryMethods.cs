namespace Halvex.Networking;

/// <summary>
/// How a message travels. <see cref="ReliableOrdered"/>, which is also the default, asks for a reply or is one; every
/// other method marks a notification.
/// </summary>
public enum NetworkDeliveryMethods { Default, Unreliable, UnreliableSequenced, ReliableUnordered, ReliableSequenced, ReliableOrdered }
