namespace Halvex.Networking;

/// <summary>Takes messages that somebody else delivers.</summary>
public abstract class MessageQueue : Object
{
    public abstract void Send<T>(T message);
}
