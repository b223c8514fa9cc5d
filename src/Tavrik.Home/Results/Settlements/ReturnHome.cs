namespace Tavrik;

/// <summary>Returns from the board to the home page.</summary>
static class ReturnHome
{
    public static void Start() => Rexes.CloseDoorToMainScene.Invoke(PageId.Home);

    /// <summary>Shows why the server has rejected the game, and then returns to the home page.</summary>
    public static void AfterError(ErrorResult error) =>
        VuzMapper.Global.Handle(new ErrorResultVo { Message = error.Message, StatusCode = error.StatusCode, CallBack = Start });
}
