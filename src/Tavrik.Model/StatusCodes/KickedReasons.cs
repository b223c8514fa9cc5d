namespace Tavrik.Model;

/// <summary>Why the server ended the connection.</summary>
[Record]
public enum KickedReasons
{
    None, LoginInAnotherPlace, ServerShutdown, Unknown, BlackList, NoInteraction,
}
