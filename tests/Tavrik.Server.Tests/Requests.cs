namespace Tavrik.Tests;

/// <summary>The requests that the game's client has sent.</summary>
static class Requests
{
    const int Channels = 16;

    /// <summary>Whether no request is waiting for its reply. Without a connection, none can be.</summary>
    public static bool AreAnswered => TavrikClientGlobal.GameClient is not { IsConnected: true } client
        || !Enumerable.Range(0, Channels).Any(client.IsChannelBusy);
}
