namespace Tavrik;

/// <summary>The channel for the requests of screens. It takes one request at a time; others fail until the reply arrives.</summary>
static class ScreenChannel
{
    public const int Number = 1;

    public static bool IsBusy => GameClient?.IsChannelBusy(Number) == true;

    /// <summary>
    /// Sends a request when the reply to the previous one has arrived. Use this for requests that mustn't get lost,
    /// such as the start and the end of a game. It also waits for the reply to a change of decks. Until then, the next
    /// change can't be sent, and the game would start with the old deck.
    /// </summary>
    public static void WhenIdle(Action send)
    {
        if (IsBusy || GameClient?.IsChannelBusy(CardDeckService.Channel) == true) QueuedAction.Do(() => WhenIdle(send));
        else send();
    }
}
