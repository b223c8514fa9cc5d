using Tavrik;

namespace TavrikScripts.Functions;

// Scenes, pages and the start of levels.
public static partial class GuiFunction
{
    /// <summary>Leads from the loading screen to the main screen, behind the door.</summary>
    public static void LoadMainUI(FunctionContext? ctx) => Rexes.LoadMainUI.Invoke();

    /// <summary>Leads back to the home page from anywhere.</summary>
    public static void StartMainUI(FunctionContext? ctx) => Rexes.CloseDoorToMainScene.Invoke(PageId.Home);

    /// <summary>Starts a level as a tap on it does.</summary>
    public static void StartLevel(FunctionContext? ctx, [Key<LevelInfo>] string levelKey) => Rexes.StartLevel.Invoke(levelKey);

    /// <summary>Starts a level by itself: the server hears nothing of it, and it costs nothing.</summary>
    public static void StartCustomLevel(FunctionContext? ctx, [Key<LevelInfo>] string level)
    {
        GamePlays.SetupLevel(level, LevelHeroMode.Normal, 0);
        Rexes.CloseDoorToGameScene.Invoke();
    }

    /// <summary>Presses the start button of the window that a level has opened.</summary>
    public static void StartGame(FunctionContext? ctx) => View<GameBeginWindowComponent>()?.Gui_HandleBeginLevel();

    /// <summary>Nothing; scripts that call it still run.</summary>
    public static void PressBattle(FunctionContext? ctx) { }

    public static void TweenToPage(FunctionContext? ctx, PageId page)
    {
        // The map lies over the home page instead of beside the others.
        if (page == PageId.Level) OpenIsland(ctx);
        else Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(page));
    }

    /// <summary>Whether the player sees this page, or the map over it.</summary>
    public static bool CheckPageId(FunctionContext? ctx, PageId page) =>
        page == PageId.Level && Rexes.SubPageShowing.Value || page == View<Gui_MainUIBehavior>()?.CurrentPage;

    /// <summary>Lets the page that is shown scroll.</summary>
    public static void TweenPageVert(FunctionContext? ctx, float speed) => View<ScreenDragComponent>()?.MovePageVertSpeed(speed);

    public static void TweenToHotpot(FunctionContext? ctx) => Rexes.GuiTweenToHotpotSlow.Invoke();
    public static void BackHomePage(FunctionContext? ctx) => Rexes.GuiBackHomePage.Invoke();
    public static void OpenIsland(FunctionContext? ctx) => Rexes.GuiOpenIsland.Invoke();

    public static void BlackScreenFadeIn(FunctionContext? ctx, float duration) => View<BlackFadeScreen>()?.FadeIn(duration);
    public static void BlackScreenFadeOut(FunctionContext? ctx, float duration) => View<BlackFadeScreen>()?.FadeOut(duration);
}
