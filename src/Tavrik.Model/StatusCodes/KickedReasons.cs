namespace Tavrik.Model;

/// <summary>The reasons why the server closes a connection.</summary>
[Record]
public enum KickedReasons
{
    None, LoginInAnotherPlace, ServerShutdown, Unknown, BlackList, NoInteraction,
}
