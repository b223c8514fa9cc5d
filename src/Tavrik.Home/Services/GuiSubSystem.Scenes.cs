namespace Tavrik.SubSystems;

// The ways between the main screen and the board: the door closes, the scene changes, and the new scene opens the door.
partial class GuiSubSystem
{
    static void ListenToScenes()
    {
        Rexes.PerformGuiDisplay.AddActionListener(static () =>
            VuzMapper.Global.Get<Gui_MainUIBehavior>()?.PerformDisplay(TavrikClientGlobal.DataCache.Data));
        Rexes.OpenDoorTargetPage.Value = PageId.Home;
        Rexes.OpenDoorEnterMainUI.AddActionListener(EnterMainScreen);
        Rexes.CloseDoorToMainScene.AddActionListener(ReturnToMainScreen);
        Rexes.CloseDoorToGameScene.AddActionListener(static () =>
            Rexes.CloseDoor.Invoke(static () => Rexes.LoadScene.Invoke(AppSubSystem.GameScene)));
    }

    static void EnterMainScreen()
    {
        if (VuzMapper.Global.Get<Gui_MainUIBehavior>() == null) return;
        QueuedAction.Do(static () =>
        {
            Tell(GuiTypes.MainUIStarted);
            Rexes.OpenDoor.Invoke(static () => Tell(GuiTypes.MainUIEntered));
        });
    }

    static void ReturnToMainScreen(PageId page)
    {
        GamePlays.UnsetLevel();
        Rexes.CloseDoor.Invoke(() =>
        {
            Rexes.OpenDoorTargetPage.Value = page;
            // Trial games and their replays begin without a login, which comes first then.
            Rexes.LoadScene.Invoke(TavrikClientGlobal.DataCache.Data == null ? AppSubSystem.BeginScene : AppSubSystem.MainScene);
        });
    }
}
