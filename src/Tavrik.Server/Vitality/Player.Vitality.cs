namespace Tavrik.Server;

partial class Player
{
    /// <summary>
    /// Adds the vitality that has recovered since the last call. The time towards the next point isn't lost, unless
    /// vitality is full.
    /// </summary>
    public void RecoverVitality()
    {
        var span = QuorlGameConfig.Default!.GetTimeSpan(TimeSpan.FromSeconds(PlayerConfig.Default!.VitalityRecoverTime));
        var isFull = Data.Vitality >= GetMaxVitality();
        // If the clock was set back, the time is reset as well. Otherwise recovery would stop until the old time is reached again.
        if (isFull || span <= TimeSpan.Zero || Data.LastVitalityRecoverTime > Now)
        {
            Data.LastVitalityRecoverTime = Now;
            return;
        }
        var due = (long)((Now - Data.LastVitalityRecoverTime) / span);
        if (due == 0) return;
        Earn(CurrencyTypes.Vitality, int.CreateSaturating(due * PlayerConfig.Default.VitalityRecoverNum));
        Data.LastVitalityRecoverTime += due * span;
    }
}
