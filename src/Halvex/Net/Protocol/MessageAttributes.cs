namespace Halvex;

/// <summary>
/// Marks a record as a request with a reply of type <typeparamref name="TReply"/>. The generator creates two classes
/// from the messages of a record family. For the formatter KitchenFormatter they are called KitchenSender, with a
/// method for each request and an event for each incoming message, and KitchenUpdaterFamily, in which a client
/// overrides a method for each incoming message that it handles. Servers answer the request with a
/// <see cref="Networking.NetworkCommand{TRequest, TResult}"/>.
/// </summary>
/// <param name="channel">The channel of the request. It can't be used for another one until the reply arrives.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class RequestAttribute<TReply>(int channel = 1) : Attribute where TReply : class
{
    public int Channel { get; } = channel;
}

/// <summary>Marks a record as a message that the server sends without a request.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class NotificationAttribute : Attribute;
