namespace Tavrik.Server;

partial class Player
{
    /// <summary>Adds all that is due, and keeps the interval that has begun. Whoever has all of it has begun none.</summary>
    public void RecoverVitality()
    {
        var span = QuorlGameConfig.Default!.GetTimeSpan(TimeSpan.FromSeconds(PlayerConfig.Default!.VitalityRecoverTime));
        var isFull = Data.Vitality >= GetMaxVitality();
        // A clock that was set back stops nobody's recovery either.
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
