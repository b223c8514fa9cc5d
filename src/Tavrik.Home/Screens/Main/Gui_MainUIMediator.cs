namespace Tavrik;

/// <summary>
/// Opens the gate when the main screen is ready. Checks once a second whether a new day has started, and whether the
/// player's protection has ended.
/// </summary>
public sealed class Gui_MainUIMediator : VuzMediator<Gui_MainUIBehavior>
{
    protected override void OnInitialize()
    {
        // If the screen was opened without the boot, this happens after the login.
        if (DataCache.Data != null)
        {
            Rexes.UpdateControllerFromMainLine.Invoke();
            Rexes.PerformGuiDisplay.Invoke();
            Rexes.OpenDoorEnterMainUI.Invoke();
        }
        Rexes.PlayBGM_MainUI.Invoke();
        Rexes.SceneEntered.Invoke();
        Rexes.MainSceneEntered.Invoke();
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            if (DataCache is not { Data: { } data, ServerTime: { } clock }) return;
            OnCheckProtectEndTime(data, clock.RemoteNow);
            OnCheckDayRest(data, clock.RemoteNow);
        });
    }

    void OnCheckProtectEndTime(GameData data, DateTime now)
    {
        if (!Rexes.IsInProtectTime.Value || Target?.HomePage is not { } home) return;
        var rest = data.BattleProtectEndTime - now;
        if (rest <= TimeSpan.Zero) Rexes.IsInProtectTime.Value = false;
        home.ShowProtection(rest);
    }

    static void OnCheckDayRest(GameData data, DateTime now)
    {
        if ((now.Date - data.DailyResetTime.Date).Days < 1) return;
        QueuedAction.Do(static () => Sender.SendDailyResetTime(new())
            .OnResult(static result =>
            {
                if (result.Success && DataCache.Data is { } data) data.DailyResetTime = result.Time;
            })
            .OnError(static error => Logs.LogError(error)));
    }
}
