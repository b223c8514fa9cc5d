/*
 * Counts down to the next opening. ShowTime runs every second and after each change of the timer
 * chest, and the base class switches to the open chest once IsReady is true.
 */
namespace Tavrik;

/// <summary>The chest that can be opened every few hours.</summary>
public sealed class Gui_Chest_TimerBehavior() : ChestBehavior(ChestTypes.Timer, ChestQuality.Quality1)
{
    protected override bool IsReady => DataCache.CanGetTimerChestReward(DataCache.Now);
    protected override string NotReadyMessage => ClientText.OpenTimeChestError;

    protected override void OnStart()
    {
        Listeners += Rexes.SecondAction.AddActionListener(ShowTime);
        Listeners += DataCache.ChestUpdated.AsVuzListener().Subscribe(change =>
        {
            Logs.LogDebug($"DataCache_ChestUpdated: {change.Type}");
            if (change.Type == ChestTypes.Timer) PerformDisplay(change.Chest);
        });
        base.OnStart();
    }

    protected override void UpdateDisplay() => ShowTime();

    void ShowTime()
    {
        // The timer can tick before there is data to show.
        if (DisplayedData == null) return;
        var (rest, hours) = (DataCache.GetTimerChestRestTime(), QuorlGameConfig.Default!.TimerChestHours);
        // With a wait of 4 hours and 1 hour left, the bar stands at 0.75. Once the time is up, the
        // text stays at zero and Show limits the bar to 1.
        Show(rest > TimeSpan.Zero ? DateTimeHelper.GetFormatString(rest) : "00:00:00", hours > 0 ? 1 - (float)rest.TotalHours / hours : 0);
    }
}
