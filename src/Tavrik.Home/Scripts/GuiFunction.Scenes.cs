using Tavrik;

namespace TavrikScripts.Functions;

// Scenes, pages and the start of levels.
partial class GuiFunction
{
    /// <summary>Changes from the loading screen to the main screen.</summary>
    public static void LoadMainUI(FunctionContext? ctx) => Rexes.LoadMainUI.Invoke();

    /// <summary>Returns to the home page from any scene.</summary>
    public static void StartMainUI(FunctionContext? ctx) => Rexes.CloseDoorToMainScene.Invoke(PageId.Home);

    /// <summary>Starts a level, as if the player had tapped it.</summary>
    public static void StartLevel(FunctionContext? ctx, [Key<LevelInfo>] string levelKey) => Rexes.StartLevel.Invoke(levelKey);

    /// <summary>
    /// Starts any level, even if the player hasn't reached it. The game is free, and its result doesn't count. Nothing
    /// happens before the login, or if there is no such level.
    /// </summary>
    public static void StartCustomLevel(FunctionContext? ctx, [Key<LevelInfo>] string level)
    {
        if (IsLoggedIn && DataStorage.GetObject<LevelBasicInfo>(level) != null) LevelStarter.StartCustomLevel(level);
    }

    /// <summary>Presses the start button in the window of a level.</summary>
    public static void StartGame(FunctionContext? ctx) => View<GameBeginWindowComponent>()?.Gui_HandleBeginLevel();

    /// <summary>Does nothing. It only exists so that scripts can still call it.</summary>
    public static void PressBattle(FunctionContext? ctx) { }

    public static void TweenToPage(FunctionContext? ctx, PageId page)
    {
        // The map covers the home page. It isn't beside the other pages.
        if (page == PageId.Level) OpenIsland(ctx);
        else Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(page));
    }

    /// <summary>Whether this page is open. If the map is open, this is also true for the page behind it.</summary>
    public static bool CheckPageId(FunctionContext? ctx, PageId page) =>
        page == PageId.Level && Rexes.SubPageShowing.Value || page == View<Gui_MainUIBehavior>()?.CurrentPage;

    /// <summary>Lets the current page scroll with this initial speed.</summary>
    public static void TweenPageVert(FunctionContext? ctx, float speed) => View<ScreenDragComponent>()?.MovePageVertSpeed(speed);

    public static void TweenToHotpot(FunctionContext? ctx) => Rexes.GuiTweenToHotpotSlow.Invoke();
    public static void BackHomePage(FunctionContext? ctx) => Rexes.GuiBackHomePage.Invoke();
    public static void OpenIsland(FunctionContext? ctx) => Rexes.GuiOpenIsland.Invoke();

    public static void BlackScreenFadeIn(FunctionContext? ctx, float duration) => View<BlackFadeScreen>()?.FadeIn(duration);
    public static void BlackScreenFadeOut(FunctionContext? ctx, float duration) => View<BlackFadeScreen>()?.FadeOut(duration);
}
