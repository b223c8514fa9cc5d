namespace Halvex;

/// <summary>
/// Makes a record a request, answered by a <typeparamref name="TReply"/>. From the requests and notifications of a
/// family (its formatter be KitchenFormatter) follow KitchenSender, with an operation for each request and an event for
/// each message that arrives, and KitchenUpdaterFamily, where a client overrides what arriving messages change. A
/// server answers each by a <see cref="Networking.NetworkCommand{TRequest, TResult}"/>.
/// </summary>
/// <param name="channel">Holds the request until its reply comes; others on it are refused meanwhile.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class RequestAttribute<TReply>(int channel = 1) : Attribute where TReply : class
{
    public int Channel { get; } = channel;
}

/// <summary>Makes a record a message that the server sends by itself.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class NotificationAttribute : Attribute;
