namespace Tavrik;

/// <summary>From the board back to the home page.</summary>
static class WayHome
{
    const int Channel = 1;

    /// <summary>
    /// Reports how a game has ended. A battle may just be asking for more time: that answer comes first, since both share a channel.
    /// </summary>
    public static void Report(Action send)
    {
        if (TavrikClientGlobal.GameClient?.IsChannelBusy(Channel) == true) QueuedAction.Do(() => Report(send));
        else send();
    }

    public static void Go() => Rexes.CloseDoorToMainScene.Invoke(PageId.Home);

    /// <summary>The server refuses the game: the player reads why, and goes home.</summary>
    public static void Tell(ErrorResult error) =>
        VuzMapper.Global.Handle(new ErrorResultVo { Message = error.Message, StatusCode = error.StatusCode, CallBack = Go });
}
