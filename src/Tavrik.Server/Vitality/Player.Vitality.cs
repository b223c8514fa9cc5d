namespace Tavrik.Server;

partial class Player
{
    void GiveVitality(int amount)
    {
        Saved.WaitingVitality = int.CreateSaturating((long)Saved.WaitingVitality + amount);
        AddWaitingVitality();
    }

    /// <summary>
    /// Adds as much of the vitality that the player has won as there is room for. The rest waits until the player has
    /// spent some or has reached a higher level.
    /// </summary>
    void AddWaitingVitality() => Saved.WaitingVitality -= Earn(CurrencyTypes.Vitality, Saved.WaitingVitality);

    /// <summary>
    /// Adds the vitality that has recovered since the last call. The time towards the next point isn't lost, unless
    /// vitality is full.
    /// </summary>
    public void RecoverVitality()
    {
        var span = QuorlGameConfig.Default!.GetTimeSpan(TimeSpan.FromSeconds(PlayerConfig.Default!.VitalityRecoverTime));
        var isFull = Data.Vitality >= GetMaxVitality();
        // If the clock was set back, the time is reset as well. Otherwise, recovery would stop until the old time is reached again.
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
