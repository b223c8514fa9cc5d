/*
 * Works out on each tick how much time is left, from the last recovery, the interval and the
 * server's clock, and publishes it as progress. When the time has run out and vitality isn't full,
 * it asks the server. The answer sets a new recovery time, from which the next interval counts.
 */
namespace Tavrik;

/// <summary>Shows once a second how close the next recovery of vitality is, and requests the recovery when it is due.</summary>
public sealed class Gui_HeaderMediator : VuzMediator<Gui_HeaderBehavior>
{
    protected override void OnInitialize() => Listeners += Rexes.SecondAction.AddActionListener(OnCheckVitality);

    public static void OnCheckVitality()
    {
        if (DataCache is not { Data: { } data, ServerTime: { } clock } || PlayerConfig.Default is not { } config) return;
        float seconds = config.VitalityRecoverTime;
        var interval = TimeSpan.FromSeconds((int)(QuorlGameConfig.Default?.GetTimeSpan(seconds) ?? seconds));
        var rest = data.LastVitalityRecoverTime + interval - clock.RemoteNow;
        var isRested = data.Vitality >= DataCache.GetMaxVitality();
        // With an interval of 300 seconds and 75 left, this gives 0.75. Full vitality counts as 1,
        // and so does an interval of zero, by which the rest couldn't be divided.
        Rexes.UpdateVitalityRecoverProgress.Invoke(isRested || interval <= TimeSpan.Zero ? 1 : 1 - (float)(rest / interval));
        if (rest < TimeSpan.Zero && !isRested) OnVitalityRecover();
    }

    static void OnVitalityRecover() => Sender.SendVitalityRecover(new())
        .OnResult(static result =>
        {
            if (!result.Success || DataCache.Data is not { } data) return;
            data.LastVitalityRecoverTime = result.RecoverTime;
            Rexes.UpdateVitality.Invoke();
        })
        .OnError(static error => Logs.LogError(error));
}
