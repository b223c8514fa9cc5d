namespace Tavrik;

/// <summary>From the board back to the home page.</summary>
static class WayHome
{
    public static void Go() => Rexes.CloseDoorToMainScene.Invoke(PageId.Home);

    /// <summary>The server refuses the game: the player reads why, and goes home.</summary>
    public static void Tell(ErrorResult error) =>
        VuzMapper.Global.Handle(new ErrorResultVo { Message = error.Message, StatusCode = error.StatusCode, CallBack = Go });
}
