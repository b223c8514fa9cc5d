namespace Tavrik.Tests;

/// <summary>What the game has asked of its server.</summary>
static class Requests
{
    const int Channels = 16;

    /// <summary>Nothing is on its way any more; without a connection nothing can be.</summary>
    public static bool AreAnswered => TavrikClientGlobal.GameClient is not { IsConnected: true } client
        || !Enumerable.Range(0, Channels).Any(client.IsChannelBusy);
}
