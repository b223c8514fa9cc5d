namespace Halvex.Networking;

/// <summary>Accepts messages that are delivered later.</summary>
public abstract class MessageQueue : Object
{
    public abstract void Send<T>(T message);
}
