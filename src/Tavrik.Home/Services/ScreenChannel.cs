namespace Tavrik;

/// <summary>The channel on which screens ask the server. It takes one request at a time and refuses others meanwhile.</summary>
static class ScreenChannel
{
    const int Number = 1;

    public static bool IsBusy => TavrikClientGlobal.GameClient?.IsChannelBusy(Number) == true;

    /// <summary>For what mustn't be lost, such as the start and the end of a game: an earlier request is answered first.</summary>
    public static void WhenIdle(Action send)
    {
        if (IsBusy) QueuedAction.Do(() => WhenIdle(send));
        else send();
    }
}
