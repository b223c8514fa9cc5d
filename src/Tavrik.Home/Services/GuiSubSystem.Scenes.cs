namespace Tavrik.SubSystems;

// Changes between the main screen and the board. The gate closes, the scene changes, and the new scene opens the gate.
partial class GuiSubSystem
{
    static void ListenToScenes()
    {
        Rexes.PerformGuiDisplay.AddActionListener(static () =>
            VuzMapper.Global.Get<Gui_MainUIBehavior>()?.PerformDisplay(DataCache.Data));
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
            RaiseEvent(GuiTypes.MainUIStarted);
            Rexes.OpenDoor.Invoke(static () =>
            {
                // Shows the tip about a reward again if a press on the gate has closed it.
                if (ToolTipComponent.Instance?.IsActive != true) VuzMapper.Global.Get<Gui_NaviBarBehavior>()?.Refresh();
                RaiseEvent(GuiTypes.MainUIEntered);
            });
        });
    }

    static void ReturnToMainScreen(PageId page)
    {
        GamePlays.UnsetLevel();
        Rexes.CloseDoor.Invoke(() =>
        {
            Rexes.OpenDoorTargetPage.Value = page;
            // Trial games and their replays start without a login, so the player has to log in first.
            Rexes.LoadScene.Invoke(DataCache.Data == null ? AppSubSystem.BeginScene : AppSubSystem.MainScene);
        });
    }
}
